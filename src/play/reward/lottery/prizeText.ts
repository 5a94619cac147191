import { StampEventRewardType } from '../../../api/enums';
import type { StampEventReward } from '../../../api/StampEventAPI';
import { Translator } from '../../../i18n/Translator';
import { addCommas } from '../../../kit/utils/addCommas';

const UNITS: { [type in StampEventRewardType]?: 'Money' | 'Gem' } = {
  [StampEventRewardType.MONEY]: 'Money',
  [StampEventRewardType.GEM]: 'Gem',
};

/** "5,000 Money". A prize of a kind that this version doesn't know is a bare number. */
export const prizeText = ({ type, amount }: StampEventReward): string => {
  const unit = UNITS[type];
  return unit ? `${addCommas(amount)} ${Translator.t(unit)}` : addCommas(amount);
};
