import { user } from './areas/user';
import type { Area } from './core/area';

/** Every server area, by its path. */
export const areas: Area[] = [user];
