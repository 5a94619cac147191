/** Quick games for points. */
export { CatchPhotoGameLoadingScreen as CatchPhotoGameLoading } from '../../screens/CatchPhotoGame/CatchPhotoGameLoadingScreen';
export { CatchPhotoGameResultScreen as CatchPhotoGameResult } from '../../screens/CatchPhotoGame/CatchPhotoGameResultScreen';
export { CatchPhotoGameScreen as CatchPhotoGame } from '../../screens/CatchPhotoGame/CatchPhotoGameScreen';
export { CategorizeGameResultScreen as CategorizeGameResult } from '../../screens/CategorizeGame/CategorizeGameResultScreen';
export { CategorizeGameScreen as CategorizeGame } from '../../screens/CategorizeGame/CategorizeGameScreen';
export { ComponentEntityExampleScreen as ComponentEntityExample } from '../../screens/ComponentEntityExample/ComponentEntityExampleScreen';
export { FanArtScreen as FanArt } from '../../screens/FanArt/FanArtScreen';
export { FanSignGameIntroScreen as FanSignGameIntro } from '../../screens/FanSignGame/FanSignGameIntroScreen';
export { FanSignGamePlayScreen as FanSignGamePlay } from '../../screens/FanSignGame/FanSignGamePlayScreen';
export { FanSignGameResultScreen as FanSignGameResult } from '../../screens/FanSignGame/FanSignGameResultScreen';
export { MoleGamePoppingTimeScreen as MoleGamePoppingTime } from '../../screens/MoleGame/MoleGamePoppingTimeScreen';
export { MoleGameResultScreen as MoleGameResult } from '../../screens/MoleGame/MoleGameResultScreen';
export { MoleGameScreen as MoleGame } from '../../screens/MoleGame/MoleGameScreen';
export { TycoonGameRewardScreen as TycoonGameReward } from '../../screens/TycoonGame/TycoonGameRewardScreen';
export { TycoonGameScreen as TycoonGame } from '../../screens/TycoonGame/TycoonGameScreen';
