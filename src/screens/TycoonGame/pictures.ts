import type { TycoonGameInfo } from '../../api/TycoonGameAPI';
import { ASSET_HOST } from '../../platform/settings';
import { moodPictures } from '../../play/arcade/Visitor';

/** What is in a present, and in the boxes at pay day. */
export const MONEY_REWARD = `${ASSET_HOST}/glacette/tycoonGame/money_reward.png`;

export const lobbyPictures = ({ imageResources: resources, ...info }: TycoonGameInfo) => [
  info.backgroundImage,
  info.tableImage,
  resources.tableDecorator,
  resources.lobbyCharacter,
  resources.lobbyCharacterDeco,
  resources.mainTitleImage,
  resources.startButton,
  resources.closeButtonImage,
];

/** What a game needs beside them, up to pay day. What shows first comes first. */
export const playPictures = ({ imageResources: resources, ...info }: TycoonGameInfo) => {
  const customers = info.tycoonGameCustomers.map(moodPictures);
  return [
    resources.readyDisplay,
    resources.goDisplay,
    ...info.tycoonGameFoods.map(({ imagePath }) => imagePath),
    ...customers.map(({ waiting }) => waiting),
    resources.customerCountImage,
    resources.counterIconImage,
    ...info.tycoonGameFoods.map(({ tycoonGameFoodIcon }) => tycoonGameFoodIcon.imagePath),
    ...resources.speechBubbles,
    resources.currentArrowImage,
    resources.checkMarkImage,
    resources.wrongMarkImage,
    ...resources.timerImages,
    ...customers.flatMap(({ good, bad }) => [good, bad]),
    resources.specialCustomerShowTitle,
    ...resources.specialRewardBox.flatMap(({ small, bigClosed, bigOpen }) => [
      small,
      bigClosed,
      bigOpen,
    ]),
    resources.specialRewardTitle,
    resources.touchBoxText,
    MONEY_REWARD,
    resources.confirmButton,
    resources.gameEndDisplay,
    resources.rewardBackground,
    resources.rewardCharacter,
    ...resources.rewardSpeechBubbles,
    ...resources.rewardBox.flatMap(({ closed, open }) => [closed, open]),
  ];
};
