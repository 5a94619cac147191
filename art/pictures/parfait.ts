import { wordPicture } from '../interface/words.ts';
import { panorama } from '../places/panorama.ts';
import { softStage } from '../places/soft-stage.ts';
import * as cafe from '../props/parfait-things.ts';
import { shipped } from './files.ts';

export const parfait = [
  shipped('parfaitBg', 2048, () =>
    panorama({
      width: 2048,
      height: 2145,
      wall: '#ffdbe4',
      accent: '#ff8fab',
      counter: '#ffc9d6',
      edge: 0.62,
      wares: ['shortcake', 'cherries', 'ice-cream', 'strawberry'],
    }),
  ),
  shipped('whippedCreamBg', 1080, () => softStage('sky')),
  shipped('parfaitCompleteBg', 1080, () => softStage('pink')),
  shipped('parfaitStackFrame', 820, () => cafe.showBoard(1048, 1445, '#ffb3c6')),
  shipped('parfaitCompleteTitle', 840, () =>
    wordPicture({ look: 'title', width: 840, height: 270, words: {} }, 'Parfait complete!'),
  ),
  shipped('parfaitCreamSpray', 300, () => cafe.creamCan()),
  shipped('parfaitChristmasWhippedCreamBottle', 300, () => cafe.creamCan('#7fc79a')),
  shipped('iceCreamScooper', 560, cafe.scooper),
  shipped('iceCreamScoopMask', 400, cafe.scoopShape),
  shipped('iceCreamScoopLine', 400, cafe.scoopLine),
  shipped('parfaitSpoonBack', 380, cafe.spoonBack),
  shipped('parfaitSpoonFront', 380, cafe.spoonFront),
  shipped('parfaitEatingDesk', 1675, () => cafe.cafeTable()),
  shipped('parfaitResultBg', 1024, () => cafe.photoWall()),
  shipped('recipeBookPlate', 660, cafe.recipePlate),
];
