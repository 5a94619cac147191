import type { ViewStyle } from 'react-native';

/** A background as CSS writes it: "linear-gradient(#fff, #eee)". */
export const gradient = (css: string) => ({ backgroundImage: css }) as ViewStyle;
