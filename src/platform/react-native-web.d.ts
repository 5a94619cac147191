declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** A browser element that takes React Native's styles. */
  export function unstable_createElement(type: string, props: object): ReactElement;
}

declare module 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps' {
  import type { StyleProp, ViewStyle } from 'react-native';

  /** What ties the animated values of a component to its element. One comes with each drawing. */
  export default class AnimatedProps {
    _animatedView: unknown;
    _callback(): void;
    __getValue(): { style?: StyleProp<ViewStyle> };
    __getAnimatedValue(): { style?: object };
    setNativeView(view: unknown): void;
    update(): void;
  }
}

declare module 'react-native-web/dist/exports/StyleSheet/preprocess' {
  export default function preprocess(style: object): object;
}

declare module 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle' {
  export default function createReactDOMStyle(
    style: object,
    isInline: boolean,
  ): Record<string, string | number>;
}
