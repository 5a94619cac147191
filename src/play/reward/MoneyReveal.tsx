import { StyleSheet } from 'react-native';
import { Translator } from '../../i18n/Translator';
import { ImageAssets } from '../../kit/ImageAssets';
import { SCREEN_WIDTH } from '../../kit/layout';
import { addCommas } from '../../kit/utils/addCommas';
import { Picture } from '../../platform/pictures';
import { GetMoney } from '../money/GetMoney';
import { RewardReveal, revealPictures } from './RewardReveal';

export const moneyRevealPictures = () => [...revealPictures(), ImageAssets.redeemRewardMoney];

interface Props {
  amount: number;
  onConfirm: () => void;
}

/** Money that the player has just been given. For an overlay. */
export const MoneyReveal = ({ amount, onConfirm }: Props) => (
  <>
    <RewardReveal
      label={Translator.t('RewardAmountMessage', { rewardAmount: addCommas(amount) })}
      onConfirm={onConfirm}
    >
      <Picture source={ImageAssets.redeemRewardMoney} fit="contain" style={styles.picture} />
    </RewardReveal>
    <GetMoney />
  </>
);

const SIZE = 0.48 * SCREEN_WIDTH;

const styles = StyleSheet.create({ picture: { width: SIZE, height: SIZE } });
