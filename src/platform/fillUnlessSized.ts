import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const FILL = { width: '100%', height: '100%' } as const;

/** A picture without a size fills its parent. Insets alone stretch no picture in a browser. */
export const fillUnlessSized = (style: StyleProp<ViewStyle>) => {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return width === undefined && height === undefined && FILL;
};
