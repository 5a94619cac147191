import { RouletteRewardType } from '../../../api/enums';
import type { WheelPrize } from '../../../api/HomeAPI';
import { Translator } from '../../../i18n/Translator';
import { SCREEN_WIDTH } from '../../../kit/layout';
import { addCommas } from '../../../kit/utils/addCommas';
import { cfImage } from '../../../kit/utils/cfImage';
import { CfImage } from '../../../kit/widgets/CfImage';
import { GetGem } from '../../../play/money/GetGem';
import { GetMoney } from '../../../play/money/GetMoney';
import { RewardReveal } from '../../../play/reward/RewardReveal';

const PICTURE = 0.48 * SCREEN_WIDTH;

/** As it is shown. */
export const pictureOf = ({ imagePath }: WheelPrize) => cfImage(imagePath, { width: PICTURE });

interface Props {
  prize: WheelPrize;
  onConfirm: () => void;
}

export const RouletteReward = ({ prize, onConfirm }: Props) => {
  const { rewardType, amount, imagePath } = prize;
  const isMoney = rewardType === RouletteRewardType.COIN;
  const rewardAmount = addCommas(amount);
  return (
    <>
      <RewardReveal
        label={
          isMoney
            ? Translator.t('ReceiveRouletteReward', { amount: rewardAmount })
            : Translator.t('ReceiveGemRouletteReward', { count: amount, rewardAmount })
        }
        onConfirm={onConfirm}
      >
        <CfImage uri={imagePath} width={PICTURE} style={{ width: PICTURE, height: PICTURE }} />
      </RewardReveal>
      {isMoney ? <GetMoney /> : <GetGem />}
    </>
  );
};
