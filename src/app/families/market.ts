/** The Christmas market, from its street to the last present. */
export { ChristmasStandScreen as ChristmasStand } from '../../screens/ChristmasMarket/stand/ChristmasStandScreen';
