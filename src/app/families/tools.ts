/** What only developers open. Players' builds have none of it. */
import '../../assets/lists/tools';

export { BasicEatingScreen as BasicEating } from '../../screens/BasicEating/BasicEatingScreen';
export { ComponentEntityExampleScreen as ComponentEntityExample } from '../../screens/ComponentEntityExample/ComponentEntityExampleScreen';
export { FanArtScreen as FanArt } from '../../screens/FanArt/FanArtScreen';
export { EatingScreen as Eating } from '../../screens/GlacetteEating/older/EatingScreen';
export { FanLetterScreen as GrillFanLetter } from '../../screens/Grill/fanLetter/FanLetterScreen';
export { GrillFireScreen as GrillFire } from '../../screens/Grill/oldFire/GrillFireScreen';
export { CampingTmpScreen as CampingTmp } from '../development/launchers/CampingTmpScreen';
export { MiniMartTmpScreen as MiniMartTmp } from '../development/launchers/MiniMartTmpScreen';
export { PlayGroundScreen as PlayGround } from '../development/launchers/PlayGroundScreen';
export { RecapTmpScreen as RecapTmp } from '../development/launchers/RecapTmpScreen';
