import { type Ref, useImperativeHandle } from 'react';
import type { BackgroundEffectHandle } from './BackgroundEffectEntity';
import { type Haunts, USUAL_HAUNTS } from './createHaunting';
import { Haunting } from './Haunting';
import { useEffectShow } from './useEffectShow';

interface Props {
  haunts?: Haunts;
  ref: Ref<BackgroundEffectHandle>;
}

/** Lies right above a show's background picture, and darkens it. */
export const BackgroundEffectCmp = ({ haunts = USUAL_HAUNTS, ref }: Props) => {
  const [shown, showBackgroundEffect] = useEffectShow();
  useImperativeHandle(ref, () => ({ containerRef: null, showBackgroundEffect }));
  if (!shown) return null;
  return <Haunting key={shown.id} effect={shown.effect} haunts={haunts} onEnd={shown.end} />;
};
