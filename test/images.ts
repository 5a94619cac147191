// In tests a picture is its key, so that they need nothing built: `[src*="gemIcon"]`.
import { IMAGE_INDEX } from '../art/pictures/image-index';

const keys = IMAGE_INDEX.flatMap((folder) => folder.keys);
export const images = Object.fromEntries(keys.map((key) => [key, `${key}.png`]));
