import type { GuestCharacterInfo } from '../../api/ChristmasPackageInfo';
import { type ConvenienceFoodAfterEffectType, EaterType } from '../../api/enums';
import type { PetMotion } from '../../api/records';
import { SCREEN_HEIGHT } from '../../kit/layout';
import type { AfterEffects } from '../show/effects/AfterEffects';
import type { CharacterEntity, CharacterPlace } from './CharacterEntity';
import { Diners, feeding } from './Diners';
import type { EdibleFood } from './EdibleFood';
import type { EatingWays } from './eatingWays';
import { FoodMoverEntity, FoodMoverStatus, type HandEvents } from './FoodMoverEntity';
import { GuestEntity } from './GuestEntity';
import type { TableState } from './mayEnd';
import type { PetEntity } from './PetEntity';
import { TableFoodEntity, type TablePlace } from './TableFoodEntity';

/** What one show does differently from another. */
export interface TableSettings {
  character: CharacterPlace;
  /** How far above the finger a food is carried, in parts of the screen's height. */
  lift: number;
  /** Where the foods stand, in their order. */
  places: readonly TablePlace[];
  ways: EatingWays;
  /** Each food has to be opened first: see its `isOpen`. */
  isPacked?: boolean;
  /** The pet eats out of the streamer's hand, whenever that is on its side. */
  isShared?: boolean;
  /** Who eats along. */
  guest?: GuestCharacterInfo | null;
  /** What foods may do to this show when they have been tasted. */
  effects?: readonly ConvenienceFoodAfterEffectType[];
}

/** Foods, hands that carry them, and mouths that they are carried to. */
export class EatingTable {
  foods: readonly TableFoodEntity[] = [];
  readonly hand: FoodMoverEntity;
  /** The pet is fed with a hand of its own, so that two fingers can feed both at once. */
  readonly petHand: FoodMoverEntity;
  readonly character: CharacterEntity;
  readonly pet: PetEntity | null;
  readonly guest: GuestEntity | null;
  readonly effects: AfterEffects;
  private readonly diners: Diners;

  /** `petMotions` are those of a pet that sits at the table. */
  constructor(
    foods: readonly EdibleFood[],
    private readonly settings: TableSettings,
    events: HandEvents,
    petMotions: readonly PetMotion[] = [],
  ) {
    const { character, lift, guest, isShared } = settings;
    const handEvents = feeding(events, () => this.diners);
    this.hand = new FoodMoverEntity(lift * SCREEN_HEIGHT, handEvents);
    this.petHand = new FoodMoverEntity(lift * SCREEN_HEIGHT, handEvents);
    const petHand = isShared ? this.hand : this.petHand;
    this.diners = new Diners(this.hand, petHand, settings, events, petMotions);
    ({ character: this.character, pet: this.pet, effects: this.effects } = this.diners);
    this.guest = guest ? new GuestEntity(this.hand, guest, character.y) : null;
    this.foods = this.prepare(foods);
  }

  /** Other foods in place of those that were there. */
  serve(foods: readonly EdibleFood[]): void {
    this.foods = this.prepare(foods);
    this.character.forget();
    this.pet?.forget();
    this.guest?.forget();
  }

  private prepare(foods: readonly EdibleFood[]): TableFoodEntity[] {
    const { places, ways, isPacked = false } = this.settings;
    // What nobody here can eat isn't served, or the show would never end.
    return foods.flatMap((food, index) => {
      const way = ways[food.eatingType];
      const place = places[index];
      const isEdible = food.eaterType !== EaterType.Pet || this.pet !== null;
      if (!way || !place || !isEdible) return [];
      const served = new TableFoodEntity(index, food, way, place);
      served.isOpen = !isPacked;
      return served;
    });
  }

  handFor({ food }: TableFoodEntity): FoodMoverEntity {
    return food.eaterType === EaterType.Pet ? this.petHand : this.hand;
  }

  get state(): Omit<TableState, 'isCheering'> {
    return {
      foodsLeft: this.foods.filter(({ isEaten }) => !isEaten).length,
      isHolding: [this.hand, this.petHand].some(({ status }) => status === FoodMoverStatus.Picked),
      isEating: this.diners.isEating,
    };
  }

  update(dt: number): void {
    for (const entity of [this.diners, this.guest, this.hand, this.petHand]) entity?.update(dt);
  }

  render(): void {
    const { diners, guest, foods, hand, petHand } = this;
    for (const entity of [diners, guest, ...foods, hand, petHand]) entity?.render();
  }
}
