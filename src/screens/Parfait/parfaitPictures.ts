import { ParfaitContainerType } from '../../api/enums';
import type { ParfaitInfo, ParfaitInMaking } from '../../api/ParfaitInfo';
import type { Auth } from '../../contexts/AuthContext';
import { ImageAssets } from '../../kit/ImageAssets';
import { cfImage } from '../../kit/utils/cfImage';
import { picturesOn } from '../../play/counter/picturesOn';
import { photoPictures } from '../../play/result/resultPictures';
import { onAirPictures } from '../../play/show/onAirPictures';
import { levelsToFill } from './eating/parfaitProgress';
import { STACKED } from './glass/geometry';
import { CREAM } from './glass/ParfaitGlass';
import { pictureOf } from './glass/pictureOf';
import { standsOf } from './parfaitStands';

type Known = Partial<ParfaitInMaking>;

/** The rink that is seen while the café opens. */
export const rinkPictures = (
  _: object,
  { homeButtonInfo: { parfait } }: Pick<Auth, 'homeButtonInfo'>,
) => [parfait?.loadingScreenImagePath];

/** What a parfait has so far. */
const glassPictures = (foods: ParfaitInMaking['parfaitFoods'] = []) => [
  ImageAssets.parfaitCupBack,
  ImageAssets.parfaitCupFront,
  ...foods.map((food) => cfImage(pictureOf(food), STACKED)),
];

const counterPictures = (info: ParfaitInfo | undefined, type: ParfaitContainerType) => [
  info?.parfaitTheme.parfaitCreateBgImage ?? ImageAssets.parfaitBg,
  ImageAssets.lockedContainer,
  ...(info ? standsOf(info, type).slice(0, 2).flatMap(picturesOn) : []),
];

export const creamPictures = ({ parfaitInfo, parfaitFoods }: Known) => [
  parfaitInfo?.parfaitTheme.whippedCreamBgImage ?? ImageAssets.whippedCreamBg,
  parfaitInfo?.parfaitTheme.whippedCreamCanImage ?? ImageAssets.parfaitCreamSpray,
  ImageAssets.parfaitCreamBack,
  ImageAssets.parfaitCreamCupFront,
  ...glassPictures(parfaitFoods),
];

export const scoopPictures = ({ parfaitInfo, parfaitFoods }: Known) => [
  ...counterPictures(parfaitInfo, ParfaitContainerType.Icecream),
  CREAM[0],
  ImageAssets.redArrowButtonLeft,
  ...glassPictures(parfaitFoods),
];

export const crownPictures = ({ parfaitInfo, parfaitFoods }: Known) => [
  ...counterPictures(parfaitInfo, ParfaitContainerType.Decorator),
  ImageAssets.convenienceNextButtonDisabled,
  ImageAssets.convenienceNextButton,
  ...glassPictures(parfaitFoods),
];

/** Once it has its crown. */
export const finishedPictures = ({ parfaitInfo }: Known) => [
  parfaitInfo?.parfaitTheme.parfaitCreateCompleteBgImage ?? ImageAssets.parfaitCompleteBg,
  parfaitInfo?.parfaitTheme.parfaitCreateCompleteBoardImage ?? ImageAssets.parfaitStackFrame,
  parfaitInfo?.parfaitTheme.parfaitCreateCompleteTitleImage ?? ImageAssets.parfaitCompleteTitle,
  ImageAssets.confettiMore,
];

export const showPictures = ({ parfaitInfo, parfaitFoods }: Known) => [
  parfaitInfo?.parfaitTheme.eatingBgImage ?? ImageAssets.parfaitEatingBg,
  parfaitInfo?.parfaitTheme.eatingDeskImage ?? ImageAssets.parfaitEatingDesk,
  parfaitInfo && levelsToFill(parfaitInfo).levels[0]?.iconImage,
  ...onAirPictures(),
  ...glassPictures(parfaitFoods),
];

export const resultPictures = ({ parfaitInfo }: Known) => [
  parfaitInfo?.parfaitTheme.eatingResultScreenBgImage ?? ImageAssets.parfaitResultBg,
  ...photoPictures(),
];
