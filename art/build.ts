/**
 * `npm run art` makes the pictures, sounds and fonts that have changed, in src/assets.
 * `npm run art -- kitchen` makes only the files with "kitchen" in their name.
 */
import { build } from './builder/build.ts';
import { BUILT, FONTS } from './builder/folders.ts';
import { browserFonts, fontStyles, phoneFonts } from './fonts/jobs.ts';
import { gallery } from './gallery.ts';
import { imageModule } from './pictures/image-module.ts';
import { pictures } from './pictures/index.ts';
import { pictureJob } from './render/job.ts';
import { prepareFonts } from './render/words.ts';
import { sounds } from './sounds/index.ts';
import { soundJob } from './sounds/job.ts';

const [only] = process.argv.slice(2);

// Words in pictures are set in the game's own fonts, so these come first. They take no time.
const missing = await build('fonts', phoneFonts, BUILT);
prepareFonts(FONTS);

const jobs = [
  ...pictures.map(pictureJob),
  ...sounds.map(soundJob),
  ...browserFonts,
  fontStyles,
  imageModule,
  gallery,
];
const failed = await build('files', jobs, BUILT, only);
process.exitCode = missing + failed > 0 ? 1 : 0;
