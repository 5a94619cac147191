import { ticketPictures } from '../../screens/GemDraw/ticketPictures';
import { purchasePictures } from '../../screens/InappPurchase/purchasePictures';
import { inquiryPictures } from '../../screens/Inquiry/inquiryPictures';
import { settingsPictures } from '../../screens/Settings/settingsPictures';
import { shopPictures } from '../../screens/Shop/shopPictures';
import { type Game, menu } from './Step';

/** No games, but as near to Home as those. */
export const games: readonly Game[] = [
  [menu('Setting', settingsPictures), menu('Inquiry', inquiryPictures)],
  [menu('Shop', shopPictures)],
  [menu('InappPurchase', purchasePictures), menu('GemDraw', ticketPictures)],
];
