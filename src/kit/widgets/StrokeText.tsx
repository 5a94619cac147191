import type { TextStyle } from 'react-native';
import { Translator } from '../../i18n/Translator';
import { OutlinedText } from '../../platform/OutlinedText';
import { NUMERALS, needsOwnFont } from './LocalizedText';

interface StrokeTextProps {
  text: string;
  fontSize: number;
  fontFamily: string;
  color: string;
  strokeColor: string;
  strokeWidth: number;
  align?: TextStyle['textAlign'];
  width?: number;
  numberOfLines?: number;
}

/** A text with an outline. Words that the numerals' font lacks are drawn in the language's. */
export const StrokeText = ({
  fontSize,
  fontFamily: family,
  color,
  align,
  width,
  ...lines
}: StrokeTextProps) => {
  const fontFamily =
    family === NUMERALS && needsOwnFont(lines.text) ? Translator.t('font') : family;
  return (
    <OutlinedText
      {...lines}
      style={{ fontSize, fontFamily, color, width, textAlign: align ?? 'left' }}
    />
  );
};
