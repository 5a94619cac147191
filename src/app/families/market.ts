/** The Christmas market, from its street to the last present. */
import '../../assets/lists/market';

export { ChristmasEatingScreen as ChristmasEating } from '../../screens/ChristmasMarket/eating/ChristmasEatingScreen';
export { ChristmasResultScreen as ChristmasResult } from '../../screens/ChristmasMarket/result/ChristmasResultScreen';
export { ChristmasStandScreen as ChristmasStand } from '../../screens/ChristmasMarket/stand/ChristmasStandScreen';
export { ChristmasPackageScreen as ChristmasPackage } from '../../screens/ChristmasMarket/wrapping/ChristmasPackageScreen';

export { games } from '../steps/market';
