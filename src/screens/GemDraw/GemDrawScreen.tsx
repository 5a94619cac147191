import { useEffect } from 'react';
import type { GemDrawInfo } from '../../api/StampEventAPI';
import { useAuth } from '../../contexts/AuthContext';
import { Translator } from '../../i18n/Translator';
import { useBackHandler } from '../../kit/hooks/useBackHandler';
import { useGo, useParameters } from '../../kit/navigation';
import { ThemeColors } from '../../kit/ThemeColors';
import { type DrawLook, LuckyDraw } from '../../play/reward/lottery/LuckyDraw';

declare module '../../kit/navigation' {
  interface RouteParameters {
    GemDraw: { gemDraw: GemDrawInfo };
  }
}

const LOOK: DrawLook = {
  boxes: [0.16, 0.13, 0.1, 0.13, 0.1, 0.09, 0.1],
  fontSizes: [0.022, 0.02],
  lastPulled: 0.018,
  ticketRatio: 0.628,
  prize: { width: 50, height: 60, lowered: 0 },
  colors: {
    ground: '#E6DCFF',
    title: ThemeColors.gemBlue,
    text: ThemeColors.coinBrown,
    amounts: ThemeColors.gemBlue,
    note: ThemeColors.gemBlue,
  },
};

/** The free draw of the currency shop. */
export const GemDrawScreen = () => {
  const { gemDraw } = useParameters('GemDraw');
  const { getUserInfo } = useAuth();
  const go = useGo();
  useBackHandler(() => {
    go.back();
    return true;
  });
  // The prize is the player's, also when the ticket was left before it was scratched.
  useEffect(
    () => () => {
      getUserInfo().catch(({ message }: Error) => console.warn(message));
    },
    [getUserInfo],
  );
  const prizes = [...gemDraw.stampEvent.stampEventRewards].sort((a, b) => b.amount - a.amount);
  return (
    <LuckyDraw
      draw={gemDraw}
      prizes={prizes}
      description={Translator.t('GemLuckyDraw', { rewardAmount: prizes[0]?.amount ?? 0 })}
      look={LOOK}
      onEnd={go.back}
    />
  );
};
