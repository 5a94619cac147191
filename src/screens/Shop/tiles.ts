import type { ViewStyle } from 'react-native';
import { DecorItemType, SHOP_TAB_ID } from '../../api/enums';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

const ITEM_SIZE = 0.12 * SCREEN_HEIGHT;
const TRENDING_SIZE = 0.12 * SCREEN_HEIGHT;
const WALL_IMAGE_WIDTH = 0.12 * SCREEN_HEIGHT;
const WALL_IMAGE_HEIGHT = 1.5 * WALL_IMAGE_WIDTH;
const TABLE_IMAGE_SIZE = 0.12 * SCREEN_HEIGHT;
const DESK_IMAGE_HEIGHT = 0.1 * SCREEN_HEIGHT;
const DESK_IMAGE_WIDTH = 2 * DESK_IMAGE_HEIGHT;
const PET_SIZE = 0.1 * SCREEN_HEIGHT;

/** The grid's width and height. */
export const GRID = { width: 0.95 * SCREEN_WIDTH, height: 0.42 * SCREEN_HEIGHT };

const ROUNDED = 0.01 * SCREEN_HEIGHT;
const INSET = 0.0075 * SCREEN_HEIGHT;

interface Tile {
  /** What the grid's width is divided by. */
  column: number;
  picture: { width: number; height: number; borderRadius?: number; margin?: number };
  /** How much narrower than its box a picture is on each side: badges hang on what can be seen. */
  badgeInset?: number;
  frame: ViewStyle;
}

const mixed: Tile = {
  column: TRENDING_SIZE,
  picture: {
    width: 0.85 * TRENDING_SIZE,
    height: 0.85 * TRENDING_SIZE,
    borderRadius: ROUNDED,
  },
  frame: { width: TRENDING_SIZE, paddingTop: INSET },
};

/** How the things of each tab lie on their shelf. */
export const TILES: Record<SHOP_TAB_ID, Tile> = {
  [SHOP_TAB_ID.trending]: mixed,
  [SHOP_TAB_ID.gem]: mixed,
  [SHOP_TAB_ID.clothes]: {
    column: ITEM_SIZE,
    picture: { width: ITEM_SIZE, height: ITEM_SIZE },
    frame: { width: ITEM_SIZE },
  },
  [SHOP_TAB_ID.background]: {
    column: WALL_IMAGE_WIDTH,
    picture: {
      width: 0.85 * WALL_IMAGE_WIDTH,
      height: 0.85 * WALL_IMAGE_HEIGHT,
      borderRadius: ROUNDED,
    },
    frame: { width: WALL_IMAGE_WIDTH, padding: INSET },
  },
  [SHOP_TAB_ID.table]: {
    column: TABLE_IMAGE_SIZE,
    picture: {
      width: 0.85 * TABLE_IMAGE_SIZE,
      height: 0.85 * TABLE_IMAGE_SIZE,
      borderRadius: ROUNDED,
    },
    frame: { width: TABLE_IMAGE_SIZE, padding: INSET },
  },
  [SHOP_TAB_ID.deskItem]: {
    column: DESK_IMAGE_WIDTH,
    picture: {
      width: 0.9 * DESK_IMAGE_WIDTH,
      height: 0.9 * DESK_IMAGE_HEIGHT,
      margin: 0.005 * SCREEN_HEIGHT,
    },
    badgeInset: 0.45 * (DESK_IMAGE_WIDTH - DESK_IMAGE_HEIGHT),
    frame: { width: DESK_IMAGE_WIDTH },
  },
  [SHOP_TAB_ID.pet]: {
    column: PET_SIZE,
    picture: { width: 0.85 * PET_SIZE, height: 0.85 * PET_SIZE },
    frame: { width: PET_SIZE, padding: 0.07 * PET_SIZE },
  },
};

export const isMixed = (tab: SHOP_TAB_ID) =>
  tab === SHOP_TAB_ID.trending || tab === SHOP_TAB_ID.gem;

/** On a mixed shelf a room is drawn narrower, so that it looks like one. */
export const pictureOf = (tab: SHOP_TAB_ID, kind: DecorItemType): Tile['picture'] => {
  const { picture } = TILES[tab];
  return isMixed(tab) && kind === DecorItemType.Background
    ? { ...picture, width: 0.6 * TRENDING_SIZE }
    : picture;
};

/** The number of columns, and the gap between them. */
export const columnsOf = (column: number, width: number = GRID.width) => {
  const fitting = width / column;
  const columns = Math.max(1, Math.floor(fitting));
  const gap = fitting > 1 ? (width - columns * column) / (fitting - 1) : 0;
  return { columns, gap };
};
