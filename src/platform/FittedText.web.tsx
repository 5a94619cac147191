import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import type * as Contract from './contract';

/** Smaller texts can't be read. */
const SMALLEST = 0.4;

/** Of our highest font, in font sizes. */
const HIGHEST_LINE = 1.45;

/** False on a hidden screen, where nothing has a size. */
const shrink = (element: HTMLElement, { fontSize = 14, lineHeight }: TextStyle): boolean => {
  // Letters stand out of lines that are lower than their font's, which hides none of the text.
  const standOut = lineHeight ? Math.max(0, HIGHEST_LINE * fontSize - lineHeight) / 2 : 0;
  const isCut = () =>
    element.scrollWidth > element.clientWidth ||
    element.scrollHeight > element.clientHeight + standOut + 1;
  const write = (scale: number) => {
    element.style.fontSize = `${scale * fontSize}px`;
    if (lineHeight) element.style.lineHeight = `${scale * lineHeight}px`;
  };
  write(1);
  if (element.clientWidth === 0) return false;
  // Nearly right at once for a single line; wrapped lines need the small steps.
  let scale = Math.min(1, element.clientWidth / element.scrollWidth || 1);
  while (isCut() && scale > SMALLEST) {
    write(scale);
    scale *= 0.95;
  }
  // What is left is less than the pixel that browsers round to, and no reason for an ellipsis.
  element.style.textOverflow = isCut() ? '' : 'clip';
  return true;
};

/** The feet of Korean syllables reach below their line, where a text of one line is cut off. */
const roomForFeet = { overflowX: 'clip', overflowY: 'visible' } as unknown as TextStyle;

/** Else a single word is left over for the last one. */
const evenLines = { textWrap: 'balance' } as unknown as TextStyle;

/** Browsers don't fit a text to its box by themselves. */
export const FittedText = ({ ref, ...props }: Contract.FittedTextProps) => {
  const own = useRef<Text>(null);
  useImperativeHandle<Text | null, Text | null>(ref, () => own.current, []);
  const style = StyleSheet.flatten(props.style) ?? {};
  const fit = () => {
    const element = own.current as unknown as HTMLElement | null;
    if (!element || shrink(element, style) || !window.ResizeObserver) return;
    const shown = new ResizeObserver(() => {
      if (shrink(element, style)) shown.disconnect();
    });
    shown.observe(element);
    return () => shown.disconnect();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: measuring costs a layout, so only when the text is another
  useLayoutEffect(fit, [props.children, style.fontSize]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the letters are there
  useEffect(() => {
    if (document.fonts?.status === 'loading') document.fonts.ready.then(fit);
  }, []);

  const isOneLine = props.numberOfLines === 1;
  return <Text {...props} ref={own} style={[props.style, isOneLine ? roomForFeet : evenLines]} />;
};
