import { StyleSheet, View } from 'react-native';
import { StampEventRewardType } from '../../api/enums';
import type { StampEvent, StampEventReward } from '../../api/StampEventAPI';
import { Translator } from '../../i18n/Translator';
import { addCommas } from '../../kit/utils/addCommas';
import { type DrawLook, LuckyDraw } from '../../play/reward/lottery/LuckyDraw';
import { prizeText } from '../../play/reward/lottery/prizeText';

const LOOK: DrawLook = {
  boxes: [0.13, 0.12, 0.1, 0.105, 0.087, 0.095, 0.08],
  fontSizes: [0.018, 0.016],
  lastPulled: 0.004,
  ticketRatio: 0.625,
  prize: { width: 70, height: 70, lowered: 0 },
  colors: {
    ground: '#ffeee6',
    title: '#4CC587',
    text: '#E09793',
    amounts: '#E09793',
    note: '#23B76B',
  },
};

const describe = (best: StampEventReward | undefined): string => {
  if (!best) return '';
  if (best.type !== StampEventRewardType.MONEY) {
    return Translator.t('GemLuckyDraw', { rewardAmount: addCommas(best.amount) });
  }
  return `${Translator.t('LotteryDescription', { winnerRewardText: prizeText(best) })}💰`;
};

interface Props {
  stampEvent: StampEvent;
  prize: StampEventReward;
  onEnd: () => void;
}

/** A full stamp card is a ticket to scratch. */
export const DeliveryDraw = ({ stampEvent, prize, onEnd }: Props) => (
  <View style={styles.page}>
    <LuckyDraw
      draw={{ stampEvent, stampEventReward: prize }}
      prizes={stampEvent.stampEventRewards}
      description={describe(stampEvent.stampEventRewards[0])}
      look={LOOK}
      onEnd={onEnd}
    />
  </View>
);

const styles = StyleSheet.create({ page: { ...StyleSheet.absoluteFill, zIndex: 150 } });
