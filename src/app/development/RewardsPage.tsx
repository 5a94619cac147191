import { type ReactNode, useEffect, useState } from 'react';
import { RewardType } from '../../api/enums';
import type { UserRedeem } from '../../api/PromoCodeAPI';
import { ROULETTE_PAYS } from '../../api/pay';
import { useAuth } from '../../contexts/AuthContext';
import { useQuest } from '../../contexts/QuestContext';
import { Overlay } from '../../kit/widgets/Overlay';
import { ASSET_HOST } from '../../platform/settings';
import { GlobalBoard } from '../../play/result/roulette/GlobalBoard';
import { HorizontalMoneyRoulette } from '../../play/result/roulette/HorizontalMoneyRoulette';
import { MissionStampComponent } from '../../play/result/roulette/MissionStampComponent';
import { AdoptionModal } from '../../play/reward/adoption/AdoptionModal';
import { SubscribeModal } from '../../play/reward/SubscribeModal';
import { StepUpComponent } from '../../play/show/badge/StepUpComponent';
import { FiveMinAdModal } from '../../screens/Home/gift/FiveMinAdModal';
import { QuestRewardsAnimation } from '../../screens/Home/quest/QuestRewardsAnimation';
import { QuestRewardsPopUp } from '../../screens/Home/quest/QuestRewardsPopUp';
import { RedeemRewardEffect } from '../../screens/Home/redeem/RedeemRewardEffect';
import { RouletteModal } from '../../screens/Home/wheel/RouletteModal';
import { pet, skewer } from '../samples';
import { LiveResult } from './LiveResult';
import { Showcase } from './Showcase';

const missionOf = (playCount: number, targetCount: number, rewardType: RewardType) => ({
  playCount,
  personalMission: { targetCount, rewardAmount: 1000, rewardType },
});

const present: UserRedeem = {
  id: 0,
  redeemItem: {
    type: 'Background',
    amount: 1,
    name: 'Mint room',
    imagePath: `${ASSET_HOST}/content/places/streamer-room-mint.webp`,
    redeemItemTranslations: [],
  },
};

/** What games and Home pay with, without the games. Nothing is paid but by the wheel and the gift. */
export const RewardsPage = () => {
  const { floatingAdInfo, userInfo } = useAuth();
  const quest = useQuest();
  const { currentQuest } = quest;
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  const [show, setShow] = useState<Awaited<ReturnType<typeof skewer>>>();
  const isLoggedIn = userInfo.uid > 0;
  useEffect(() => {
    if (isLoggedIn) skewer().then(setShow, console.warn);
  }, [isLoggedIn]);
  const over = (content: ReactNode) => (
    <Overlay isVisible setIsVisible={close}>
      {content}
    </Overlay>
  );

  const pieces: Record<string, ReactNode> = {
    Roulette: (
      <HorizontalMoneyRoulette
        baseReward={ROULETTE_PAYS.show}
        size={0.038}
        ad="storeResult"
        onAdEnd={close}
        showSkipButton
        onPressSkip={close}
      />
    ),
    'Live result': show && <LiveResult {...show} isGift={false} onEnd={close} />,
    'Gift result': show && <LiveResult {...show} isGift onEnd={close} />,
    Stamps: (
      <MissionStampComponent
        currentUserPersonalMission={missionOf(2, 3, RewardType.MONEY)}
        onEnd={close}
      />
    ),
    'Many stamps': (
      <MissionStampComponent
        currentUserPersonalMission={missionOf(7, 7, RewardType.LUCKY_DRAW)}
        onEnd={close}
      />
    ),
    World: <GlobalBoard onEnd={close} />,
    'Quest reward': currentQuest && (
      <QuestRewardsAnimation
        currentQuest={currentQuest}
        refresh={() => Promise.resolve()}
        onConfirm={close}
      />
    ),
    'Quest card': <QuestRewardsPopUp quest={quest} infoMode onClose={close} />,
    'Quest stamp': <QuestRewardsPopUp quest={quest} infoMode={false} onClose={close} />,
    Adoption: over(<AdoptionModal adoptionInfo={pet} onPressConfirm={close} />),
    Present: over(<RedeemRewardEffect userRedeem={present} onComplete={close} />),
    Wheel: floatingAdInfo && <RouletteModal wheel={floatingAdInfo} onClose={close} />,
    'New day': <StepUpComponent onTouch={close} />,
    Gift: <FiveMinAdModal onClose={close} onGone={close} onLate={async () => {}} />,
    Subscribe: over(<SubscribeModal onClose={close} />),
  };

  return <Showcase pieces={pieces} shown={shown} setShown={setShown} />;
};
