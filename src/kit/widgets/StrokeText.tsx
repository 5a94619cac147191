import { Text, type TextStyle } from 'react-native';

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
export const StrokeText = (props: StrokeTextProps) => {
  const { text, fontSize, fontFamily, color, align = 'center', width, numberOfLines } = props;
  return (
    <Text
      numberOfLines={numberOfLines}
      style={{ fontSize, fontFamily, color, textAlign: align, width }}
    >
      {text}
    </Text>
  );
};
