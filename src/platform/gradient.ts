import type { ViewStyle } from 'react-native';

/** A background as CSS writes it: "linear-gradient(#fff, #eee)". */
export const gradient = (css: string): ViewStyle => ({ experimental_backgroundImage: css });
