import { fireEvent, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { CfImage } from './CfImage';

it('falls back to the plain address once, anew for each picture', () => {
  const onError = vi.fn();
  const [first, second] = ['https://a.example/1.png', 'https://a.example/2.png'];
  const view = render(<CfImage uri={first} width={50} height={50} onError={onError} />);
  const shown = () => view.container.querySelector('img')?.getAttribute('src');
  const fail = () => fireEvent.error(view.container.querySelector('img') ?? view.container);

  expect(shown()).toContain('/cdn-cgi/image/width=192');
  fail();
  expect([shown(), onError.mock.calls.length]).toEqual([first, 0]);
  fail();
  expect([shown(), onError.mock.calls.length]).toEqual([first, 1]);

  view.rerender(<CfImage uri={second} width={50} height={50} onError={onError} />);
  expect(shown()).toContain('/cdn-cgi/image/width=192');
});

it('is fetched in the size in which its style draws it', () => {
  const uri = 'https://a.example/1.png';
  const sources = [
    <CfImage key="given" uri={uri} width={50} height={50} />,
    <CfImage key="styled" uri={uri} style={[{ left: 1 }, { width: 50, height: 50 }]} />,
  ].map((picture) => render(picture).container.querySelector('img')?.src);
  expect(sources[1]).toBe(sources[0]);
  expect(sources[0]).toContain('width=192');
});
