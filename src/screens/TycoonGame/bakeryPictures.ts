import type { TycoonGameInfo } from '../../api/TycoonGameAPI';
import { ImageAssets } from '../../kit/ImageAssets';
import { ASSET_HOST } from '../../platform/settings';
import { JOY_PICTURES } from '../../play/arcade/Joy';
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

/** Nobody can be served without them. */
export const servingPictures = ({ imageResources: resources, ...info }: TycoonGameInfo) => [
  resources.readyDisplay,
  resources.goDisplay,
  ...info.tycoonGameFoods.flatMap((food) => [food.imagePath, food.tycoonGameFoodIcon.imagePath]),
  ...info.tycoonGameCustomers.map((customer) => moodPictures(customer).waiting),
  resources.customerCountImage,
  resources.counterIconImage,
  ...resources.speechBubbles,
  resources.currentArrowImage,
];

/** What a game shows after that, up to the pay. */
export const laterPictures = ({ imageResources: resources, ...info }: TycoonGameInfo) => {
  const customers = info.tycoonGameCustomers.map(moodPictures);
  return [
    ...resources.timerImages,
    resources.checkMarkImage,
    resources.wrongMarkImage,
    ...JOY_PICTURES,
    ...customers.flatMap(({ good, bad }) => [good, bad]),
    resources.specialCustomerShowTitle,
    ...resources.specialRewardBox.flatMap(({ small, bigClosed, bigOpen }) => [
      small,
      bigClosed,
      bigOpen,
    ]),
    resources.specialRewardTitle,
    resources.touchBoxText,
    ImageAssets.rewardEffect,
    MONEY_REWARD,
    resources.confirmButton,
    resources.gameEndDisplay,
    resources.rewardBackground,
    resources.rewardCharacter,
    ...resources.rewardSpeechBubbles,
    ...resources.rewardBox.flatMap(({ closed, open }) => [closed, open]),
  ];
};
