import type { AfterEffects } from './AfterEffects';
import { BackgroundEffectCmp } from './BackgroundEffectCmp';
import type { Haunts } from './createHaunting';

interface Props {
  effects: AfterEffects;
  /** Where this show is haunted. */
  haunts?: Haunts;
}

/** Right above the background of a show, and behind all that stands before it. */
export const EffectsBehind = ({ effects, haunts }: Props) => (
  <BackgroundEffectCmp haunts={haunts} ref={(layer) => effects.background.setCmp(layer)} />
);
