/** What only developers open. Players' builds have none of it. */
export { GrillFireScreen as GrillFire } from '../../screens/Grill/oldFire/GrillFireScreen';
