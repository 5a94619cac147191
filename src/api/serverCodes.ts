/**
 * Codes in the server's records that the game never asks for. They have a file of their own, so that
 * players don't load them.
 */

// --- the player ---------------------------------------------------------------------------------

export enum UserSkinStatus {
  NOT_SELECTED = 0,
  SELECTED = 1,
}

export enum UserCharacterStatus {
  NOT_SELECTED = 0,
  SELECTED = 1,
}

export enum PetStatus {
  OFF = 0,
  ON = 1,
}

export enum UserPetStatus {
  OFF = 0,
  ON = 1,
}

// --- quests and the global event -----------------------------------------------------------------

/** What a quest step asks the player to do. */
export enum QuestTaskType {
  play = 'play',
  gift = 'gift',
  chat = 'chat',
  mission = 'mission',
  equip = 'equip',
  setProfile = 'setProfile',
  cosmetic = 'cosmetic',
  food = 'food',
  buy = 'buy',
  promoCode = 'promoCode',
}

export enum QuestType {
  DEFAULT = 0,
}

export enum PersonalMissionStatus {
  INACTIVE = 0,
  ACTIVE = 1,
}

export enum UserGlobalMissionStatus {
  YET = 0,
  REWARDED = 1,
}

export enum UserPersonalMissionStatus {
  IN_PROGRESS = 0,
  REWARDED = 1,
}

// --- lunch ----------------------------------------------------------------------------------------

export enum LunchFoodAfterEffectType {
  CharacterChange = 0,
}

export enum LunchSchoolStatus {
  OFF = 0,
  ON = 1,
}

export enum LunchSchoolType {
  Default = 0,
}

export enum LunchStandStatus {
  OFF = 0,
  ON = 1,
}

export enum LunchMenuDispenserType {
  Water = 0,
  Soda = 1,
}

// --- the camp grill -------------------------------------------------------------------------------

export enum GrillStandStatus {
  OFF = 0,
  ON = 1,
}

export enum GrillLevelStatus {
  OFF = 0,
  ON = 1,
}

export enum GrillPresetStatus {
  OFF = 0,
  ON = 1,
}

// --- the parfait café -----------------------------------------------------------------------------

export enum ParfaitFoodAfterEffectType {
  CharacterChange = 0,
}

export enum ParfaitStandStatus {
  OFF = 0,
  ON = 1,
}

export enum ParfaitLevelStatus {
  OFF = 0,
  ON = 1,
}

export enum ParfaitRecipeStatus {
  Off = 'Off',
  On = 'On',
}

// --- the hot springs ------------------------------------------------------------------------------

export enum HotSpringCosmeticStatus {
  OFF = 0,
  ON = 1,
}

export enum HotSpringDecoType {
  PNGFrame = 0,
}

// --- the show with a guest ----------------------------------------------------------------------

export enum GlacetteThemeDataStatus {
  INACTIVE = 0,
  /** Spelt so in the records. */
  ACITVE = 1,
}
