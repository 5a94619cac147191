import { act, render, screen } from '@testing-library/react';
import { Profiler } from 'react';
import { Animated } from 'react-native';
import { expect, it, vi } from 'vitest';
import './animateElements';

it('moves an element without drawing it anew, and React can still change it', () => {
  const [x, height] = [new Animated.Value(0), new Animated.Value(10)];
  const onRender = vi.fn();
  const draw = (style: object) => (
    <Profiler id="fruit" onRender={onRender}>
      <Animated.View testID="fruit" style={style} />
    </Profiler>
  );
  const { rerender } = render(draw({ opacity: 0.5, height, transform: [{ translateX: x }] }));
  const { style } = screen.getByTestId('fruit');
  const look = () => [style.opacity, style.height, style.transform];
  act(() => {
    x.setValue(7);
    height.setValue(20);
  });
  expect(look()).toEqual(['0.5', '20px', 'translateX(7px)']);
  expect(onRender).toHaveBeenCalledOnce();

  // What React itself drew last: it sees nothing to change.
  rerender(draw({ opacity: x, height: 10, transform: [{ translateX: 0 }] }));
  expect(look()).toEqual(['7', '10px', 'translateX(0px)']);
  rerender(draw({ opacity: 1 }));
  expect(look()).toEqual(['1', '', '']);
});
