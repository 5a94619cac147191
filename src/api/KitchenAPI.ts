/*
 * Fetches the kitchen's fruits and themes and buys single fruits, through one shared handler that
 * gives its base class the '/kitchen' prefix.
 */
import { BaseAPI } from './BaseAPI';
import type { KitchenFruit, KitchenInfo } from './KitchenInfo';

class KitchenAPIHandler extends BaseAPI {
  constructor() {
    super('/kitchen');
  }

  getKitchenInfo(params: { missionId?: number; appVersion?: string }) {
    return this.get<{ kitchenInfo: KitchenInfo }>({ endPoint: '/info', params });
  }

  /** 201: bought. 401: too little money. 402: owned already. Anything else: not bought. */
  buyFruit(body: { fruitId: number }) {
    // Refusals come as a `statusCode` in the answer's body, so callers must read it before they
    // use `purchasedFruit`, which may be absent.
    return this.post<{ statusCode: number; purchasedFruit?: KitchenFruit }>({
      endPoint: '/buyFruit',
      body,
    });
  }
}

export const KitchenAPI = new KitchenAPIHandler();
