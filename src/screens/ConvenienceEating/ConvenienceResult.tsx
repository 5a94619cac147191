import type { ConvenienceFood, ConvenienceUiResources } from '../../api/ConvenienceAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { FoodsPhoto } from '../../play/result/FoodsPhoto';
import { ShowResult } from '../../play/result/ShowResult';
import type { Reward } from '../../play/result/useReward';
import { ViewerBadge } from '../../play/show/live/ViewerBadge';
import { deskFor } from '../../play/store/deskFor';

interface Props extends Reward {
  foods: readonly ConvenienceFood[];
  uiResources: ConvenienceUiResources;
  /** How many watched the end of the show. */
  viewers: number;
}

/** The show as a photo, on a viewer's phone. */
export const ConvenienceResult = ({ foods, uiResources, viewers, ...reward }: Props) => (
  <ShowResult
    {...reward}
    name="convenience"
    ad="storeResult"
    background={ImageAssets.convenienceResultBackground}
    skipDelayMs={3000}
    stopBgmForAdRemovalUser={false}
    photo={(times) => (
      <FoodsPhoto
        foods={foods}
        background={uiResources.eatingBackground}
        desk={deskFor(foods, uiResources)}
        petChair={uiResources.petChair}
        badge={<ViewerBadge count={viewers * times} size={0.015 * SCREEN_HEIGHT} />}
      />
    )}
  />
);
