import { GrillContainerType, GrillPlacementStatus, GrillStandType } from '../../src/api/enums';
import type { GrillContainerData, GrillLevel, GrillStandData } from '../../src/api/GrillInfo';
import { file, foodOf, pictureOf } from './foods';
import { levelOf, levels } from './levels';

type Box = [foodId: number, level: number, takenFrom: string];

const { NORMAL, DECO } = GrillContainerType;
const { ON, COMING_SOON } = GrillPlacementStatus;

/** The boxes of each stand, from the lower left. Seven are open from the start. */
const BOXES: { [stand: string]: Box[] } = {
  sweet: [
    [14, 0, 'bag'],
    [13, 0, 'bag'],
    [12, 0, 'bag'],
    [16, 1, 'paper'],
    [15, 3, 'paper'],
  ],
  meat: [
    [3, 0, 'wrapper'],
    [1, 0, 'wrapper'],
    [4, 2, 'wrapper'],
    [5, 3, 'wrapper'],
    [2, 4, 'wrapper'],
    [6, 5, 'wrapper'],
  ],
  garden: [
    [7, 0, 'paper'],
    [8, 0, 'paper'],
    [10, 1, 'paper'],
    [9, 2, 'paper'],
    [11, 4, 'paper'],
  ],
};

const box = ([foodId, level, takenFrom]: Box): GrillContainerData => {
  const picture = `box-${pictureOf(foodId)}`;
  return {
    id: foodId,
    type: NORMAL,
    ...(level > 0 && { grillLevel: levelOf(level) }),
    grillFood: foodOf(foodId),
    containerImage: file(picture),
    pickedContainerImage: file(`${picture}-taken`),
    lockedContainerImage: file(`${picture}-shut`),
    comingSoonContainerImage: file(`${picture}-coming`),
    pickSound: `/content/packages/${takenFrom}-take.mp3`,
  };
};

/** Something that only stands there. Its food is never taken out. */
const thing = (id: number, picture: string, type: GrillContainerType): GrillContainerData => ({
  id,
  type,
  grillFood: foodOf(14),
  containerImage: file(picture),
  pickedContainerImage: file(picture),
  lockedContainerImage: file(picture),
  comingSoonContainerImage: file(picture),
  pickSound: '',
});

const woodPile = thing(17, 'wood-pile', DECO);
const surprise = thing(18, 'box-soon', NORMAL);

const LEFT = [46, 396];
const BOTTOM = [92, 338, 584];

export const stands: GrillStandData[] = Object.entries(BOXES).map(([name, boxes], s) => ({
  id: s + 1,
  type: GrillStandType.NORMAL,
  standImage: file(`stand-${name}`),
  standSize: 510,
  standWidth: 780,
  standHeight: 1000,
  bottomMargin: 365,
  leftMargin: s === 0 ? 10 : 14,
  grillPlacements: [
    ...boxes.map(box),
    ...(name === 'sweet' ? [surprise] : []),
    ...(name === 'garden' ? [woodPile] : []),
  ].map((grillContainer, i) => ({
    id: 6 * s + i + 1,
    status: grillContainer === surprise ? COMING_SOON : ON,
    left: LEFT[i % 2] ?? 0,
    bottom: BOTTOM[Math.floor(i / 2)] ?? 0,
    size: 250,
    width: 340,
    height: 250,
    zIndex: 0,
    grillContainer,
  })),
}));

const containers = stands
  .flatMap(({ grillPlacements }) => grillPlacements)
  .map(({ grillContainer }) => grillContainer);

export const grillLevels: GrillLevel[] = levels.map((level) => ({
  ...level,
  grillContainers: containers.filter(({ grillLevel }) => grillLevel?.id === level.id),
}));
