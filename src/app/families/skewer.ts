/** From the first fruit to the last bite. */
import '../../assets/lists/skewer';

export { CollabEatingScreen as CollabEating } from '../../screens/Collab/eating/CollabEatingScreen';
export { CollabEnteringScreen as CollabEntering } from '../../screens/Collab/entering/CollabEnteringScreen';
export { CollabKitchenScreen as CollabKitchen } from '../../screens/Collab/kitchen/CollabKitchenScreen';
export { CollabResultScreen as CollabResult } from '../../screens/Collab/result/CollabResultScreen';
export { CollabSugarScreen as CollabSugar } from '../../screens/Collab/sugar/CollabSugarScreen';
export { GlacetteEatingScreen as GlacetteEating } from '../../screens/GlacetteEating/GlacetteEatingScreen';
export { KitchenScreen as Kitchen } from '../../screens/Kitchen/KitchenScreen';
export { SugarScreen as Sugar } from '../../screens/Sugar/SugarScreen';

export { games } from '../steps/skewer';
