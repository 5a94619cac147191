import { FruitStatus, FruitType } from '../api/enums';
import type { KitchenFruit } from '../api/KitchenInfo';
import { StampEventAPI } from '../api/StampEventAPI';
import type { RouteParameters } from '../kit/navigation';
import { ASSET_HOST } from '../platform/settings';

type Sample<Parameters> = Parameters | (() => Promise<Parameters>);

const sampleFruit = (name: string, id: number): KitchenFruit => ({
  id,
  name,
  type: FruitType.COMMON,
  owned: true,
  status: FruitStatus.DEFAULT,
  stageId: 1,
  stage: { displayName: '' },
  price: 0,
  thumbnailImage: `${ASSET_HOST}/content/foods/fruit-${name}.png`,
  normalImage: `${ASSET_HOST}/content/foods/fruit-${name}.png`,
  sugarCoatedImage: `${ASSET_HOST}/content/foods/fruit-${name}-candied.png`,
  size: 110,
  width: 1,
  height: 1,
});

const skewer = {
  fruitList: ['strawberry', 'kiwi', 'grape', 'tangerine', 'strawberry'].map(sampleFruit),
  selectedTheme: null,
};

/**
 * What the development list opens each screen with: ready-made parameters, or a function that
 * asks the server for them. Add yours where it stands in `RouteName`; long ones lie beside their
 * screen.
 */
export const samples: { [Name in keyof RouteParameters]-?: Sample<RouteParameters[Name]> } = {
  Home: undefined,
  Kitchen: undefined,
  Sugar: skewer,
  Setting: undefined,
  Shop: undefined,
  GlacetteEating: skewer,
  Inquiry: { isLogin: false },
  InappPurchase: undefined,
  GemDraw: () => StampEventAPI.getGemDraw(),
  ComponentEntityExample: undefined,
};
