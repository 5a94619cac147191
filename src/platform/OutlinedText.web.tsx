import { Text, type TextStyle } from 'react-native';
import type * as Contract from './contract';
import { FittedText } from './FittedText';

export const OutlinedText = ({
  text,
  strokeColor,
  strokeWidth,
  style,
  ...props
}: Contract.OutlinedTextProps) => {
  const Element = props.numberOfLines ? FittedText : Text;
  // Half of a stroke lies inside the letters, where the fill covers it.
  const outline = {
    WebkitTextStroke: `${2 * strokeWidth}px ${strokeColor}`,
    paintOrder: 'stroke fill',
    overflow: 'visible',
  };
  return (
    <Element {...props} style={[style, outline as TextStyle]}>
      {text}
    </Element>
  );
};
