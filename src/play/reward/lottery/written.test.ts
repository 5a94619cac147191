import { expect, it } from 'vitest';
import { inMarkup, inScript } from './written';

it('writes addresses into a page that cannot do anything there', () => {
  const picture = 'https://game.test/a.png?b=1&c=2';
  expect(inMarkup(picture)).toBe('https://game.test/a.png?b=1&amp;c=2');
  expect(inScript(picture)).toBe(`"${picture}"`);

  const breakOut = 'https://game.test/"><script>alert(1)</script>';
  expect(inMarkup(breakOut)).not.toMatch(/[<>"]/);
  expect(inScript(breakOut)).not.toContain('</script');
  expect(JSON.parse(inScript(breakOut))).toBe(breakOut);

  expect(inMarkup('javascript:alert(1)')).toBe('');
  expect(inScript('file:///etc/passwd')).toBe('""');
});
