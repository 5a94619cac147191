import { Text, type TextProps } from 'react-native';
import { ThemeColors } from '../ThemeColors';

export interface LocalizedTextProps extends TextProps {
  /** In place of the language's font. */
  font?: string;
  /** Draws it in the numerals' font. */
  applyMinini?: boolean;
}

/** Every text of the game, in the font of its language. */
export const LocalizedText = ({ font, applyMinini, style, ...props }: LocalizedTextProps) => (
  <Text
    maxFontSizeMultiplier={1}
    {...props}
    style={[
      { color: ThemeColors.black, textAlign: 'left' },
      style,
      { fontFamily: (!applyMinini && font) || 'Ownglyph_minini-Rg' },
    ]}
  />
);
