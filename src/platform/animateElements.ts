import { StyleSheet } from 'react-native';
import createReactDOMStyle from 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle';
import preprocess from 'react-native-web/dist/exports/StyleSheet/preprocess';
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps';

/**
 * In a browser, React Native's animations let React draw their component anew in each frame. Here they
 * write to its element instead, as they do on phones.
 */
const { setNativeView } = AnimatedProps.prototype;

/** What was written past React, by element. */
const written = new WeakMap<HTMLElement, Set<string>>();

const cssOf = (style: object) => createReactDOMStyle(preprocess(style), true);

AnimatedProps.prototype.update = function () {
  const element = this._animatedView;
  const { style, ...others } = this.__getAnimatedValue();
  const isStyled = style !== undefined && Object.keys(others).length === 0;
  if (!isStyled || !(element instanceof HTMLElement)) return this._callback();
  const css = cssOf(style);
  const names = written.get(element) ?? new Set();
  written.set(element, names);
  for (const name in css) names.add(name);
  Object.assign(element.style, css);
};

/** After each drawing. React compares it with the one before, and knows nothing of what came between. */
AnimatedProps.prototype.setNativeView = function (view) {
  setNativeView.call(this, view);
  const names = view instanceof HTMLElement && written.get(view);
  if (!names) return;
  const css = cssOf(StyleSheet.flatten(this.__getValue().style) ?? {});
  for (const name of names) Object.assign(view.style, { [name]: css[name] ?? '' });
};
