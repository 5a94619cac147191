import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { GainEffect, type GainEffectProps } from './GainEffect';

export const GetGem = (props: GainEffectProps) => (
  <GainEffect
    {...props}
    icon={ImageAssets.gemIconSmall}
    count={24}
    stagger={60}
    drawSize={() => (0.05 + Math.random() * 0.02) * SCREEN_HEIGHT}
    drawOffset={() => Math.floor(Math.random() * 0.09 * SCREEN_WIDTH)}
  />
);
