import type { AfterEffects } from './AfterEffects';
import { DropEffectCmp } from './DropEffectCmp';
import { RisingEffectCmp } from './RisingEffectCmp';
import { WalkingDeadEffectCmp } from './WalkingDeadEffectCmp';

/** Over the whole scene. */
export const EffectsInFront = ({ effects }: { effects: AfterEffects }) => (
  <>
    <DropEffectCmp ref={(layer) => effects.drop.setCmp(layer)} />
    <RisingEffectCmp ref={(layer) => effects.rising.setCmp(layer)} />
    <WalkingDeadEffectCmp ref={(layer) => effects.walkingDead.setCmp(layer)} />
  </>
);
