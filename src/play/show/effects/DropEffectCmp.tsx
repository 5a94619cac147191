import { type Ref, useImperativeHandle } from 'react';
import { SCREEN_WIDTH } from '../../../kit/layout';
import type { DropEffectHandle } from './DropEffectEntity';
import { DropEffectItemEntity } from './DropEffectItemEntity';
import { EffectItems } from './EffectItems';
import { itemSize } from './itemSize';
import type { AfterEatingEffectInfo } from './parseAfterEatingEffect';
import { useEffectShow } from './useEffectShow';

const COUNT = 30;

const createItems = ({ size, effectImages, isRotate }: AfterEatingEffectInfo) =>
  Array.from({ length: COUNT }, (_, i) => {
    const { width, height } = itemSize(size);
    const picture = effectImages[i % effectImages.length] ?? '';
    const x = (SCREEN_WIDTH * i) / COUNT;
    return new DropEffectItemEntity(x, -height / 2, width, height, picture, isRotate);
  });

/** Pictures fall over the whole stage. */
export const DropEffectCmp = ({ ref }: { ref: Ref<DropEffectHandle> }) => {
  const [shown, showDropEffect] = useEffectShow();
  useImperativeHandle(ref, () => ({ containerRef: null, showDropEffect }));
  if (!shown) return null;
  return <EffectItems key={shown.id} create={() => createItems(shown.effect)} onEnd={shown.end} />;
};
