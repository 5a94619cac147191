import { type Ref, useImperativeHandle } from 'react';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import { EffectItems } from './EffectItems';
import { itemSize } from './itemSize';
import type { AfterEatingEffectInfo } from './parseAfterEatingEffect';
import type { RisingEffectHandle } from './RisingEffectEntity';
import { RisingEffectItemEntity } from './RisingEffectItemEntity';
import { useEffectShow } from './useEffectShow';

/** The first half comes from the left, the other from the right. */
const COUNT = 24;

const createItems = ({ size, effectImages, speedMultiplier }: AfterEatingEffectInfo) =>
  Array.from({ length: COUNT }, (_, i) => {
    const { width, height } = itemSize(size);
    const picture = effectImages[i % effectImages.length] ?? '';
    const side = i < COUNT / 2 ? 'left' : 'right';
    const x = side === 'left' ? -width / 2 : SCREEN_WIDTH + width / 2;
    const y = 0.9 * SCREEN_HEIGHT;
    return new RisingEffectItemEntity(x, y, width, height, picture, side, speedMultiplier);
  });

/** Pictures weave upwards from both sides. */
export const RisingEffectCmp = ({ ref }: { ref: Ref<RisingEffectHandle> }) => {
  const [shown, showRisingEffect] = useEffectShow();
  useImperativeHandle(ref, () => ({ containerRef: null, showRisingEffect }));
  if (!shown) return null;
  return <EffectItems key={shown.id} create={() => createItems(shown.effect)} onEnd={shown.end} />;
};
