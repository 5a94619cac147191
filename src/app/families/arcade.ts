/** Quick games for points. */
export { ComponentEntityExampleScreen as ComponentEntityExample } from '../../screens/ComponentEntityExample/ComponentEntityExampleScreen';
export { MoleGamePoppingTimeScreen as MoleGamePoppingTime } from '../../screens/MoleGame/MoleGamePoppingTimeScreen';
export { MoleGameResultScreen as MoleGameResult } from '../../screens/MoleGame/MoleGameResultScreen';
export { MoleGameScreen as MoleGame } from '../../screens/MoleGame/MoleGameScreen';
