import { Text, type TextStyle } from 'react-native';
import type * as Contract from './contract';

export const OutlinedText = ({
  text,
  strokeColor,
  strokeWidth,
  style,
  ...props
}: Contract.OutlinedTextProps) => {
  // Half of a stroke lies inside the letters, where the fill covers it.
  const outline = {
    WebkitTextStroke: `${2 * strokeWidth}px ${strokeColor}`,
    paintOrder: 'stroke fill',
  };
  return (
    <Text {...props} style={[style, outline as TextStyle]}>
      {text}
    </Text>
  );
};
