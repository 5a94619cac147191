import {
  HotSpringApplyEffectType,
  HotSpringBackgroundEffectType,
  HotSpringCosmeticType,
} from '../../api/enums';
import { HotSpringAPI, type HotSpringCosmetic } from '../../api/HotSpringAPI';
import { ASSET_HOST } from '../../platform/settings';

const file = (name: string) => `${ASSET_HOST}/content/${name}`;

/** It lasts for longer than any other, so that it can be looked at and measured. */
const soap: HotSpringCosmetic = {
  id: 0,
  name: 'Soap',
  type: HotSpringCosmeticType.Default,
  applyEffect: JSON.stringify({
    type: HotSpringApplyEffectType.Soap,
    duration: 15_000,
    effectImage: [file('spring/bubble.webp')],
    faceImage: file('spring/face-soaping.webp'),
  }),
  displayImage: file('spring/soap-paw.webp'),
  displaySize: 84,
  displayWidth: 300,
  displayHeight: 250,
  pickedImage: file('spring/soap-paw.webp'),
  pickedSize: 94,
  pickedWidth: 300,
  pickedHeight: 250,
  rewardAmount: 0,
  emoji: '🧼,🫧,😆',
  beforeApplyImage: file('spring/face-curious.webp'),
  afterApplyImage: file('spring/face-soaped.webp'),
};

/** The first spring as it looks in the snow, with soap before everything else. */
export const sampleSpring = async () => {
  const { hotSpringInfo } = await HotSpringAPI.getHotSpringInfo({ hotSpringId: 1 });
  const { baskets } = await HotSpringAPI.getBaskets({ hotSpringId: 1, isInitial: true });
  return {
    baskets: [soap, ...baskets],
    hotSpringInfo: {
      ...hotSpringInfo,
      characterImage: file('spring/bath-snow.webp'),
      waterImage: file('spring/snow-water.webp'),
      backgroundImage: file('spring/snow-scene.webp'),
      backgroundEffectType: HotSpringBackgroundEffectType.Snowing,
      backgroundEffectImages: [1, 2].map((i) => file(`particles/snow-${i}.webp`)).join(),
    },
  };
};
