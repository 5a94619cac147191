/** From the first fruit to the last bite. */
export { GlacetteEatingScreen as GlacetteEating } from '../../screens/GlacetteEating/GlacetteEatingScreen';
export { EatingScreen as Eating } from '../../screens/GlacetteEating/older/EatingScreen';
export { KitchenScreen as Kitchen } from '../../screens/Kitchen/KitchenScreen';
export { SugarScreen as Sugar } from '../../screens/Sugar/SugarScreen';
