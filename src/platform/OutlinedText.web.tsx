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
  // Nobody sees it, but it makes the browser wipe away a star's long tips with the rest of the text.
  const reach = { textShadow: `0 0 ${2 * strokeWidth}px transparent` };
  return (
    <Element {...props} style={[reach as TextStyle, style, outline as TextStyle]}>
      {text}
    </Element>
  );
};
