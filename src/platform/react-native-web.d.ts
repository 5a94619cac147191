declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** A browser element that takes React Native's styles. */
  export function unstable_createElement(type: string, props: object): ReactElement;
}
