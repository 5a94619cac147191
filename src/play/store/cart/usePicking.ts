import { Translator } from '../../../i18n/Translator';
import { useGo } from '../../../kit/navigation';
import { tell } from '../../../kit/utils/tell';
import { Reports } from '../../../platform/reports';
import type { PickAnswer } from './answerPick';
import type { CartSettings } from './slots';
import { useCart } from './useCart';

/** A cart that says why something doesn't go into it. */
export const usePicking = (settings: CartSettings) => {
  const go = useGo();
  const refuse = (answer: PickAnswer) => {
    if (answer === 'no pet') tell(Translator.t('NoPetEquip'));
    if (answer === 'big inside') tell(Translator.t('BigFoodInCart'));
    if (answer === 'full') {
      tell(Translator.t('ConvenienceCartFull', { numOfLimit: settings.limit }));
    }
    if (answer === 'too dear') {
      const title = Translator.t('NotEnoughMoneyMessage');
      tell(title, Translator.t('InAppPurchaseNavigationMessage'), () => {
        Reports.event('open_inapp_purchase', { place_type: 'convenience_store_stand' });
        go.to('InappPurchase');
      });
    }
  };
  return useCart(settings, refuse);
};
