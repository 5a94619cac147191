import { ConvenienceFoodAfterEffectType as Effect } from '../../../api/enums';
import type { GrillFoods } from '../../../api/GrillFood';
import type { GrillInfo } from '../../../api/GrillInfo';
import type { PetMotion } from '../../../api/records';
import { draw } from '../../../engine/draw';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import type { AfterEffects } from '../../../play/show/effects/AfterEffects';
import { STICK } from '../../../play/skewer/sticks/HeldStick';
import { SkeweredFood } from '../../../play/skewer/sticks/SkeweredFood';
import { SkewerStick, type StickSettings } from '../../../play/skewer/sticks/SkewerStick';
import { StickHand } from '../../../play/skewer/sticks/StickHand';
import type { CharacterEntity } from '../../../play/table/CharacterEntity';
import { Diners, feeding } from '../../../play/table/Diners';
import type { HandEvents } from '../../../play/table/FoodMoverEntity';
import type { TableState } from '../../../play/table/mayEnd';
import type { PetEntity } from '../../../play/table/PetEntity';
import { GRILL_STICK_MAX_BOTTOM } from '../GrillSceneConstants';
import { CAMPER } from './camper';
import type { Hot } from './Steam';
import { toEdible } from './toEdible';

const STICKS: StickSettings = {
  measures: { baseGap: 0.3 * STICK.height, minBaseGap: GRILL_STICK_MAX_BOTTOM * STICK.height },
  layers: { rest: 5, held: 30 },
};

/** Sticks on a table, and two who eat off them. */
export class StickTable {
  readonly sticks: readonly SkewerStick[];
  readonly character: CharacterEntity;
  readonly pet: PetEntity | null;
  readonly effects: AfterEffects;
  readonly hand: StickHand;
  private readonly diners: Diners;
  private readonly mouth: Point;

  constructor(
    foods: GrillFoods,
    { grillFoodPetMotions }: GrillInfo,
    events: HandEvents,
    petMotions: readonly PetMotion[],
  ) {
    this.hand = new StickHand(feeding(events, () => this.diners));
    const seats = { character: CAMPER, effects: [Effect.CharacterChange] };
    this.diners = new Diners(this.hand, this.hand, seats, events, petMotions);
    ({ character: this.character, pet: this.pet, effects: this.effects } = this.diners);
    this.mouth = this.character.mouthPosition;
    let index = 0;
    this.sticks = foods.map((list, i) => {
      const skewered = list.map((food) => {
        index += 1;
        return new SkeweredFood(index - 1, food, toEdible(food, grillFoodPetMotions));
      });
      const rest = {
        x: (0.25 + 0.25 * i) * SCREEN_WIDTH,
        y: 0.7 * SCREEN_HEIGHT,
        lean: 10 * (i - 1),
      };
      return new SkewerStick(rest, skewered, STICKS, this.hand, (x) => this.mouthAt(x));
    });
  }

  get foods(): SkeweredFood[] {
    return this.sticks.flatMap(({ foods }) => foods);
  }

  get state(): Omit<TableState, 'isCheering'> {
    return {
      foodsLeft: this.foods.filter(({ isEaten }) => !isEaten).length,
      isHolding: this.hand.stick !== null,
      isEating: this.diners.isEating,
    };
  }

  get hot(): Hot[] {
    return this.sticks.flatMap((stick) =>
      stick.foods
        .filter(({ isEaten }) => !isEaten)
        .map((food) => ({
          at: stick.pointOn(food, draw(0.2, 0.9), draw(-0.4, 0.4)),
          size: 0.35 * food.size.height,
          chance: 0.03,
        })),
    );
  }

  private mouthAt(x: number): Point {
    return (this.diners.isPets(x) && this.pet?.mouthPosition) || this.mouth;
  }

  update(dt: number): void {
    for (const entity of [...this.sticks, this.diners]) entity.update(dt);
  }

  render(): void {
    for (const entity of [this.diners, ...this.sticks]) entity.render();
  }
}
