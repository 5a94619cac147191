import { BaseAPI } from '../../api/BaseAPI';
import type { AdCountInfo } from '../../api/records';

class ShopAPIHandler extends BaseAPI {
  constructor() {
    super('/shop');
  }

  /** How often the free gem draw was used today. */
  getGemAdCountInfo(params: { offsetHour: number }) {
    return this.get<{ adCountInfo: AdCountInfo }>({ endPoint: '/gemAdCountInfo', params });
  }
}

export const ShopAPI = new ShopAPIHandler();
