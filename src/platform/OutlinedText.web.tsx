import { Text, type TextStyle } from 'react-native';
import type * as Contract from './contract';
import { FittedText } from './FittedText';

const ARABIC = /[\u0600-\u06ff]/;

/** Browsers draw thorns where a thick stroke turns the small corners of Arabic letters. Shadows all round have none. */
const ringOf = (width: number, color: string) =>
  Array.from({ length: 16 }, (_, i) => {
    const angle = (i * Math.PI) / 8;
    return `${width * Math.cos(angle)}px ${width * Math.sin(angle)}px ${color}`;
  }).join();

export const OutlinedText = ({
  text,
  strokeColor,
  strokeWidth,
  style,
  ...props
}: Contract.OutlinedTextProps) => {
  const Element = props.numberOfLines ? FittedText : Text;
  const outline = ARABIC.test(text)
    ? { textShadow: ringOf(strokeWidth, strokeColor) }
    : {
        // Half of a stroke lies inside the letters, where the fill covers it.
        WebkitTextStroke: `${2 * strokeWidth}px ${strokeColor}`,
        paintOrder: 'stroke fill',
        // Nobody sees it, but it makes the browser wipe away a star's long tips with the text.
        textShadow: `0 0 ${2 * strokeWidth}px transparent`,
      };
  return (
    <Element {...props} style={[style, outline as TextStyle, { overflow: 'visible' }]}>
      {text}
    </Element>
  );
};
