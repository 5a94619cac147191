import { getLangaugeLabel } from '../../i18n/getLangaugeLabel';
import { addEulReul } from '../../i18n/particles';
import { Translator } from '../../i18n/Translator';
import { addCommas } from './addCommas';

const ITEMS = ['background', 'character', 'desk', 'deskItem', 'pet'];

/** "Received 1,000 Money." or "You got the Moon Bear". */
export const rewardMessage = (
  rewardType: string,
  itemName = '',
  amount = 1,
  translations?: Parameters<typeof getLangaugeLabel>[1],
): string => {
  if (rewardType === 'money') {
    return Translator.t('RewardAmountMessage', { rewardAmount: addCommas(amount) });
  }
  const label = ITEMS.includes(rewardType) ? getLangaugeLabel(itemName, translations) : '';
  return Translator.t('AttendanceReceiveText', { itemName: addEulReul(label, true) });
};
