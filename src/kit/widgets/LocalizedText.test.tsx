import { render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Translator } from '../../i18n/Translator';
import { LocalizedText } from './LocalizedText';
import { StrokeText } from './StrokeText';

const NUMERALS = 'Ownglyph_minini-Rg';
const JAPANESE = 'NatsuzemiMaruGothic-Black';

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  { what: 'a number value', content: 12, props: {}, family: NUMERALS },
  { what: 'digits in a text', content: '12', props: {}, family: JAPANESE },
  {
    what: 'a family in the style',
    content: '12',
    props: { style: { fontFamily: 'x' } },
    family: JAPANESE,
  },
  {
    what: 'a font of its own',
    content: '12',
    props: { font: 'Mitr-Medium' },
    family: 'Mitr-Medium',
  },
  {
    what: 'forced numerals',
    content: '12',
    props: { font: 'x', applyMinini: true },
    family: NUMERALS,
  },
  {
    what: 'a name that the numerals lack the letters of',
    content: '12いちご',
    props: { applyMinini: true },
    family: JAPANESE,
  },
])('in Japanese $what is drawn in $family', ({ content, props, family }) => {
  vi.spyOn(Translator, 't').mockReturnValue(JAPANESE);
  render(<LocalizedText {...props}>{content}</LocalizedText>);
  expect(getComputedStyle(screen.getByText(/12/)).fontFamily).toContain(family);
});

it.each([
  ['12', NUMERALS],
  ['スキップ12', JAPANESE],
])('in Japanese an outlined %s in the numerals’ font is drawn in %s', (text, family) => {
  vi.spyOn(Translator, 't').mockReturnValue(JAPANESE);
  const look = { fontSize: 20, color: 'red', strokeColor: 'white', strokeWidth: 1 };
  render(<StrokeText {...look} text={text} fontFamily={NUMERALS} />);
  for (const line of screen.getAllByText(text))
    expect(getComputedStyle(line).fontFamily).toContain(family);
});
