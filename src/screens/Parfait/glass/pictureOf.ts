import type { ParfaitFood } from '../../../api/ParfaitFood';
import { listOf } from '../../../play/table/EdibleFood';

/** As long as nothing has been eaten of it. */
export const pictureOf = ({ foodBoxImage }: ParfaitFood): string => listOf(foodBoxImage)[0] ?? '';
