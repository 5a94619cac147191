/** Quick games for points. */
import '../../assets/lists/arcade';

export { CatchPhotoGameLoadingScreen as CatchPhotoGameLoading } from '../../screens/CatchPhotoGame/CatchPhotoGameLoadingScreen';
export { CatchPhotoGameResultScreen as CatchPhotoGameResult } from '../../screens/CatchPhotoGame/CatchPhotoGameResultScreen';
export { CatchPhotoGameScreen as CatchPhotoGame } from '../../screens/CatchPhotoGame/CatchPhotoGameScreen';
export { CategorizeGameResultScreen as CategorizeGameResult } from '../../screens/CategorizeGame/CategorizeGameResultScreen';
export { CategorizeGameScreen as CategorizeGame } from '../../screens/CategorizeGame/CategorizeGameScreen';
export { FanSignGameIntroScreen as FanSignGameIntro } from '../../screens/FanSignGame/FanSignGameIntroScreen';
export { FanSignGamePlayScreen as FanSignGamePlay } from '../../screens/FanSignGame/FanSignGamePlayScreen';
export { FanSignGameResultScreen as FanSignGameResult } from '../../screens/FanSignGame/FanSignGameResultScreen';
export { MoleGamePoppingTimeScreen as MoleGamePoppingTime } from '../../screens/MoleGame/MoleGamePoppingTimeScreen';
export { MoleGameResultScreen as MoleGameResult } from '../../screens/MoleGame/MoleGameResultScreen';
export { MoleGameScreen as MoleGame } from '../../screens/MoleGame/MoleGameScreen';
export { PuzzleEatingScreen as PuzzleEating } from '../../screens/Puzzle/PuzzleEatingScreen';
export { PuzzleResultScreen as PuzzleResult } from '../../screens/Puzzle/PuzzleResultScreen';
export { PuzzleScreen as Puzzle } from '../../screens/Puzzle/PuzzleScreen';
export { TycoonGameRewardScreen as TycoonGameReward } from '../../screens/TycoonGame/TycoonGameRewardScreen';
export { TycoonGameScreen as TycoonGame } from '../../screens/TycoonGame/TycoonGameScreen';

export { games } from '../steps/arcade';
