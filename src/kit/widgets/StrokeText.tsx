import type { TextStyle } from 'react-native';
import { OutlinedText } from '../../platform/OutlinedText';

export interface StrokeTextProps {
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

/** A text with an outline. */
export const StrokeText = ({
  fontSize,
  fontFamily,
  color,
  align,
  width,
  ...text
}: StrokeTextProps) => (
  <OutlinedText
    {...text}
    style={{ fontSize, fontFamily, color, width, textAlign: align ?? 'left' }}
  />
);
