import { type Ref, useImperativeHandle } from 'react';
import type { BackgroundEffectHandle } from './BackgroundEffectEntity';
import { Haunting } from './Haunting';
import { useEffectShow } from './useEffectShow';

/** Lies right above a show's background picture, and darkens it. */
export const BackgroundEffectCmp = ({ ref }: { ref: Ref<BackgroundEffectHandle> }) => {
  const [shown, showBackgroundEffect] = useEffectShow();
  useImperativeHandle(ref, () => ({ containerRef: null, showBackgroundEffect }));
  return shown ? <Haunting key={shown.id} effect={shown.effect} onEnd={shown.end} /> : null;
};
