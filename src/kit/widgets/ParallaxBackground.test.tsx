import { act, render } from '@testing-library/react';
import { Animated } from 'react-native';
import { expect, it } from 'vitest';
import { SCREEN_HEIGHT } from '../layout';
import { ParallaxBackground } from './ParallaxBackground';

it.each([
  { shouldLoop: true, scrolled: 2500, shift: -500 },
  { shouldLoop: true, scrolled: -200, shift: -800 },
  { shouldLoop: false, scrolled: 2500, shift: -2500 },
])(
  'a list at $scrolled moves it to $shift (loop: $shouldLoop)',
  ({ scrolled, shift, ...props }) => {
    const scrollX = new Animated.Value(0);
    const { container } = render(
      <ParallaxBackground
        {...props}
        scrollX={scrollX}
        bgImage="/a.png"
        ratio={1000 / SCREEN_HEIGHT}
      />,
    );
    act(() => scrollX.setValue(scrolled));
    const strip = container.querySelector('img')?.parentElement;
    expect(strip?.style.transform).toBe(`translateX(${shift}px)`);
  },
);
