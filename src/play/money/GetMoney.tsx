import { ImageAssets } from '../../kit/ImageAssets';
import { GainEffect, type GainEffectProps } from './GainEffect';

export const GetMoney = (props: GainEffectProps) => (
  <GainEffect
    {...props}
    icon={ImageAssets.moneyIcon}
    count={15}
    stagger={100}
    drawSize={() => 70}
    drawOffset={() => Math.floor(Math.random() * 50)}
  />
);
