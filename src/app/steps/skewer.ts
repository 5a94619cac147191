import * as together from '../../screens/Collab/collabPictures';
import { postPictures, showPictures } from '../../screens/GlacetteEating/showPictures';
import { openPictures } from '../../screens/Kitchen/openPictures';
import { sugarPictures, syrupPictures } from '../../screens/Sugar/sugarPictures';
import { type Game, result, step } from './Step';

const skewer: Game = [
  step('Kitchen', openPictures),
  step('Sugar', sugarPictures, syrupPictures),
  step('GlacetteEating', showPictures, postPictures),
];

const collab: Game = [
  step('CollabEntering', together.enteringPictures),
  step('CollabKitchen', together.kitchenPictures, together.threadedPictures),
  step('CollabSugar', together.sugarPictures, together.syrupPictures),
  step('CollabEating', together.eatingPictures, together.farewellPictures),
  result('CollabResult', together.resultPictures),
];

export const games: readonly Game[] = [skewer, collab];
