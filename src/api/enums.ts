/**
 * The numbers and codes that travel in the server's records and requests. TypeScript's numbered
 * enums answer both ways: `PetMotionType.Tap` is 1 and `PetMotionType[1]` is 'Tap'.
 */

// --- the player ---------------------------------------------------------------------------------

export enum LanguageId {
  ko = 1,
  ja = 2,
  en = 3,
  tw = 4,
  cn = 5,
}

export enum UserType {
  Default = 0,
  AdminUser = 1,
  AdminMaster = 2,
}

export enum ExperimentStatus {
  OFF = 0,
  ON = 1,
}

export enum GlobalMissionStatus {
  INACTIVE = 0,
  ACTIVE = 1,
}

export enum AD_TYPE {
  FIVEMIN = 0,
  FLOATING = 1,
  SUBSCRIBE = 2,
  TYCOON_GAME = 3,
  TYCOON_SPECIAL_GUEST = 4,
  SPONSORSHIP = 5,
}

/** The shop tab that a start-up notice opens. */
export enum POP_UP_NOTICE_SCREEN {
  Gem = '-1',
  Trending = '0',
  Character = '1',
  Background = '2',
  Desk = '3',
  DeskItem = '4',
  Pet = '5',
}

export enum INQUIRY_TYPE {
  None = -1,
  AccountLost = 0,
  Refund = 1,
  InappPurchaseIssue = 2,
  BugReport = 3,
  Etc = 4,
}

// --- the streamer's room ------------------------------------------------------------------------

export enum CharacterStatus {
  DEFAUT = 0,
}

export enum CharacterType {
  COMMON = 0,
}

export enum BackgroundStatus {
  DEFAULT = 0,
}

export enum BackgroundType {
  DEFAULT = 0,
}

export enum DeskStatus {
  DEFAULT = 0,
}

export enum DeskType {
  DEFAULT = 0,
}

export enum DecorItemType {
  Character = 0,
  Background = 1,
  Desk = 2,
  DeskItem = 3,
  Pet = 4,
}

/** The tabs of the decor shop. */
export enum SHOP_TAB_ID {
  gem = -1,
  trending = 0,
  clothes = 1,
  background = 2,
  table = 3,
  deskItem = 4,
  pet = 5,
}

export enum StampEventRewardType {
  MONEY = 0,
  GEM = 1,
}

export enum PetMotionType {
  Default = 0,
  Tap = 1,
  Picked = 2,
  Shine = 3,
  BeforeEating = 4,
  Eating = 5,
  AfterEatingImage = 6,
}

// --- the kitchen --------------------------------------------------------------------------------

export enum FruitType {
  /** Bought with money. */
  COMMON = 0,
  /** Unlocked by a rewarded ad. */
  AD = 1,
}

export enum FruitStatus {
  DEFAULT = 0,
  NEW = 1,
}

// --- the live show ------------------------------------------------------------------------------

export enum MISSION_TYPE {
  DEFAULT = 0,
  SPECIAL = 1,
}

export enum SUPER_CHAT_TYPE {
  NORMAL = 0,
  HUND = 1,
  THOU = 2,
}

/** The situation that a scripted chat line belongs to. */
export enum CHAT_TYPE_ID {
  BEFORE_START = 1,
  BEFORE_EAT = 2,
  EATING_START = 3,
  EATING_PAUSE = 4,
  AFTER_EAT = 5,
  LIVE_START = 6,
  HALLOWEEN_HAUNTED_HOUSE = 8,
  HALLOWEEN_DOOR_BELL = 9,
  COLLAB_USER_INTRO = 10,
  COLLAB_GUEST_INTRO = 11,
  COLLAB_FAN_INTRO = 12,
  COLLAB_EATING = 13,
  MEGA_MART_STAND_USER = 14,
  MEGA_MART_STAND_FAN = 15,
  WITCH_POT_BEFORE_EAT = 16,
  WITCH_POT_EATING_START = 17,
  WITCH_POT_EATING_PAUSE = 18,
  WITCH_POT_AFTER_EAT = 19,
  WITCH_POT_LIVE_START = 20,
  WITCH_POT_EFFECT = 21,
  RECAP_OPENING = 22,
  RECAP_RACING = 23,
  RECAP_TOP_3_GLACETTE = 24,
  RECAP_TOP_3_CONVENIENCE = 25,
  RECAP_TOP_3_DELIVERY = 26,
  RECAP_TOP_3_GRILL = 27,
  RECAP_TOP_3_HALLOWEEN = 28,
  RECAP_TOP_3_PARFAIT = 29,
  RECAP_TOP_3_MEGA_MART = 30,
  RECAP_TOP_3_LUNCH = 31,
  RECAP_TOP_3_HOT_SPRING = 32,
  RECAP_TOP_3_COLLAB = 33,
  RECAP_WINNER_GLACETTE = 34,
  RECAP_WINNER_CONVENIENCE = 35,
  RECAP_WINNER_DELIVERY = 36,
  RECAP_WINNER_GRILL = 37,
  RECAP_WINNER_HALLOWEEN = 38,
  RECAP_WINNER_PARFAIT = 39,
  RECAP_WINNER_MEGA_MART = 40,
  RECAP_WINNER_LUNCH = 41,
  RECAP_WINNER_HOT_SPRING = 42,
  RECAP_WINNER_COLLAB = 43,
  RECAP_DROP_COMMON = 44,
  RECAP_DROP_GLACETTE = 45,
  RECAP_DROP_CONVENIENCE = 46,
  RECAP_DROP_DELIVERY = 47,
  RECAP_DROP_GRILL = 48,
  RECAP_DROP_HALLOWEEN = 49,
  RECAP_DROP_PARFAIT = 50,
  RECAP_DROP_MEGA_MART = 51,
  RECAP_DROP_LUNCH = 52,
  RECAP_DROP_HOT_SPRING = 53,
  RECAP_DROP_COLLAB = 54,
}

// --- foods --------------------------------------------------------------------------------------

/**
 * How a food is eaten, in every game's records. `play/table/eatingWays.ts` has what each way means. The numbers
 * 5 and 6 are taken: by the two enums below, and by the portions of a feast.
 */
export enum EatingType {
  /** Out of the hand, until it is gone. */
  Whole = 0,
  /** One after the other out of a box, a bite each. */
  Pieces = 1,
  Drink = 2,
  /** Pieces that are eaten with full cheeks, or slurped. */
  Munched = 3,
  /** A bowl, a cup or a box that is lifted to the mouth. */
  Dish = 4,
}

/** What else the records of canteen and café say. */
export enum CounterEatingType {
  /** Pieces that take more than one bite each. */
  Bitten = 5,
}

/** What else the records of shops say: the canteen's number, for something else. */
export enum StoreEatingType {
  /** Nobody eats it. */
  Inedible = 5,
}

export enum ConvenienceStandType {
  COMMON = 0,
  /** The microwave, which an ad opens. */
  AD = 1,
  /** The freezer with its frosted door. */
  ICECREAM = 2,
  PET = 3,
  /** The freezer that an ad opens. */
  AD_ICECREAM = 4,
  /** A board with what fans have drawn. */
  FAN_ART = 5,
  /** Hides a big food, until an ad lifts its cover. */
  BIG_FOOD = 6,
  /** A figure that drifts about with a food, and one that an ad opens first. */
  MOVING = 7,
  /** Breaks open under taps. */
  TOUCHABLE = 8,
  /** Two ingredients give a food. */
  POT = 9,
  MOVING_AD = 10,
  /** The code machine. */
  PROMO = 11,
  /** Bakes a food while the player watches. */
  OVEN = 12,
}

/** Of the boxes that a present is wrapped in. */
export enum PackageBoxType {
  Default = 0,
  /** A watched ad brings it. */
  AD = 1,
}

/** What the guest of a show is seen doing. */
export enum GuestCharacterMotionType {
  Default = 0,
  Shine = 1,
  BeforeEating = 2,
  Chewing = 3,
  Drinking = 4,
  AfterEating = 5,
}

export enum ConvenienceFoodSizeType {
  Default = 0,
  /** Fills the cart alone. */
  Big = 1,
}

/** When a dish is delivered. */
export enum DeliveryFoodType {
  NORMAL = 1,
  NIGHT = 2,
}

/** Who eats a food. */
export enum EaterType {
  /** The streamer. */
  Pobbi = 0,
  Pet = 1,
  /** Nobody: it goes into the pot. */
  Pot = 2,
}

/** What a food does to the show when it has been eaten. */
export enum ConvenienceFoodAfterEffectType {
  CharacterChange = 0,
  HauntedBackground = 1,
  Drop = 2,
  Rising = 3,
  Transform = 4,
  PetChange = 5,
  WalkingDead = 6,
  Faint = 7,
  Hanging = 8,
  BigObject = 9,
  SkinChange = 10,
}

// --- lunch ----------------------------------------------------------------------------------------

export enum LunchStandType {
  /** On the counter. */
  NORMAL = 0,
  BEVERAGE = 1,
  /** Never seen: what two menus become together. */
  COMBINATION = 2,
  /** Never seen: what a rainbow tray brings along. */
  RAINBOW = 3,
  HALLOWEEN = 4,
  /** Never seen: what menus turn into in the season. */
  CHRISTMAS = 5,
}

export enum LunchMenuType {
  Default = 0,
  /** Poured at the machine. */
  Beverage_Dispenser = 1,
  Beverage_Package = 2,
  Rainbow = 3,
  Halloween = 4,
  Christmas = 5,
}

export enum LunchMenuStatus {
  OFF = 0,
  COMING_SOON = 0.5,
  ON = 1,
}

/** Which place of the tray a food fills. */
export enum LunchFoodSlotType {
  Main = 0,
  Side = 1,
  Beverage = 2,
  Rainbow = 3,
}

export enum LunchRecipeStatus {
  OFF = 0,
  ON = 1,
  /** Printed on the secret card. */
  HIDDEN = 2,
}

// --- the camp grill -------------------------------------------------------------------------------

/** What drifts about in the camp's air. */
export enum GrillBackgroundEffectType {
  NONE = 0,
  SNOW = 1,
  FIREFLY = 2,
}

export enum GrillFoodAfterEffectType {
  CharacterChange = 0,
}

/** How a portion of a feast is bitten. */
export enum BiteType {
  Default = 'Default',
  /** The portion is in the picture of the face. */
  FoodOnFace = 'FoodOnFace',
}

export enum GrillFoodType {
  NORMAL = 0,
  GIFTBOX = 1,
  /** A feast, which whole sticks become together. */
  MERGED = 2,
}

export enum GrillContainerType {
  NORMAL = 0,
  /** Nothing can be taken out. */
  DECO = 1,
}

export enum GrillPlacementStatus {
  OFF = 0,
  ON = 1,
  COMING_SOON = 2,
}

export enum GrillStandType {
  NORMAL = 0,
  /** Never seen: what foods become together. */
  COMBINATION = 1,
}

export enum GrillRecipeStatus {
  OFF = 0,
  ON = 1,
  /** Printed on the secret card. */
  HIDDEN = 2,
}

export enum FanLetterContentType {
  Text = 'text',
  FanArt = 'fanArt',
}

export enum FanLetterRewardType {
  Money = 'money',
  Gem = 'gem',
}

// --- the mini mart ------------------------------------------------------------------------------

export enum MiniMartStandType {
  NORMAL = 0,
  SECRET_CODE = 1,
}

export enum MiniMartPlacementStatus {
  OFF = 0,
  ON = 1,
  COMING_SOON = 2,
}

export enum MiniMartContainerType {
  NORMAL = 0,
  /** Nobody can take anything from it. */
  DECO = 1,
}

export enum MiniMartRecipeType {
  NORMAL = 0,
  HIDDEN = 1,
}

// --- the parfait café -----------------------------------------------------------------------------

/** Which step takes from a container. */
export enum ParfaitContainerType {
  Stack = 0,
  Icecream = 1,
  WhippedCream = 2,
  Decorator = 3,
  /** Never seen: what a whole parfait turns out to be. */
  Combination = 4,
}

export { ParfaitContainerType as ParfaitStandType };

/** Which part of the parfait a food is. */
export enum ParfaitFoodType {
  StackFloor1 = 'StackFloor1',
  StackFloor2 = 'StackFloor2',
  StackFloor3 = 'StackFloor3',
  NoToppingIceCreamScoop = 'NoToppingIceCreamScoop',
  ToppingIceCreamScoop = 'ToppingIceCreamScoop',
  FullToppingIceCreamScoop = 'FullToppingIceCreamScoop',
  Decorator = 'Decorator',
  Combination = 'Combination',
}

export enum ParfaitPlacementStatus {
  OFF = 0,
  COMING_SOON = 0.5,
  ON = 1,
}

export enum ParfaitRecipeType {
  Normal = 'Normal',
  /** In no book. */
  Hidden = 'Hidden',
}

// --- the hot springs ----------------------------------------------------------------------------

export enum HotSpringCosmeticType {
  Default = 0,
  /** Locked until an ad has been watched. */
  Ad = 1,
}

/** What a thing to wash with does. */
export enum HotSpringApplyEffectType {
  Mask = 1,
  ToothBrush = 2,
  Soap = 3,
  /** Colours the water. */
  BathBomb = 4,
  /** Toys, flowers or fruits that float on the water. */
  Floating = 5,
  HairComb = 6,
}

export enum HotSpringBackgroundEffectType {
  None = 0,
  Snowing = 1,
  fireFly = 2,
}

// --- quests -------------------------------------------------------------------------------------

export enum UserQuestStatus {
  IN_PROGRESS = 0,
  /** Done, the reward not yet claimed. */
  READY_TO_RECEIVE = 1,
  COMPLETED = 2,
}

export enum RewardValueType {
  NORMAL = 0,
  SPECIAL = 1,
}

/** Where in the game a quest step is done. */
export enum QuestTaskArea {
  glacette = 'glacette',
  convenienceStore = 'convenienceStore',
  delivery = 'delivery',
  character = 'character',
  desk = 'desk',
  deskItem = 'deskItem',
  background = 'background',
  pet = 'pet',
  setProfile = 'setProfile',
  miniGame = 'miniGame',
  conceptStore = 'conceptStore',
  adventCalendar = 'adventCalendar',
  hotSpring = 'hotSpring',
  collab = 'collab',
  lunchTray = 'lunchTray',
  parfait = 'parfait',
}

// --- rewards ---------------------------------------------------------------------------------------

/** What a code, a calendar's door or a day of an event gives. Days give no gems. */
export enum PromoRewardType {
  Money = 0,
  Character = 1,
  Background = 2,
  Desk = 3,
  DeskItem = 4,
  Pet = 5,
  Gem = 6,
}

export { PromoRewardType as AdventCalendarRewardType, PromoRewardType as AttendanceRewardType };

/** What a full stamp board pays. */
export enum RewardType {
  MONEY = 'money',
  CHARACTER = 'character',
  BACKGROUND = 'background',
  DESK = 'desk',
  DESK_ITEM = 'desk_item',
  PET = 'pet',
  LUCKY_DRAW = 'lucky_draw',
}

/** What the wheel gives. */
export enum RouletteRewardType {
  COIN = 1,
  GEM = 2,
}

// --- quick games -----------------------------------------------------------------------------------

/** Who comes to the bakery or to the fan meeting. */
export enum TycoonGameCustomerType {
  COMMON = 0,
  SPECIAL = 1,
}

/** Which of their pictures: waiting, served well, or not. */
export enum TycoonGameCustomerMotionType {
  DEFAULT = 0,
  GOOD = 1,
  BAD = 2,
}

export enum MoleGameCharacterType {
  /** The friend, who must not be hit. */
  ZERIZ = 0,
  MONSTER = 1,
}

/** What the puzzle's mascot is made of, in the order in which he is put together. */
export const PUZZLE_PART_KEYS = [
  'body',
  'head',
  'left_eye',
  'right_eye',
  'left_cheek',
  'right_cheek',
  'mouth',
  'left_foot',
  'right_foot',
  'left_hand',
  'right_hand',
  'hat',
] as const;

// --- the gala of the year ----------------------------------------------------------------------------

/** The games that race for the player's award. */
export enum RecapAwardType {
  Glacette = 0,
  Collab = 1,
  Delivery = 2,
  Convenience = 3,
  HotSpring = 4,
  Lunch = 5,
  Parfait = 6,
  MegaMart = 7,
  WitchPot = 8,
  Grill = 9,
}
