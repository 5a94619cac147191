import { ConvenienceFoodAfterEffectType as Effect } from '../../../api/enums';
import type { GrillFoods } from '../../../api/GrillFood';
import type { GrillInfo } from '../../../api/GrillInfo';
import type { PetMotion } from '../../../api/records';
import { draw } from '../../../engine/draw';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { Point } from '../../../platform/contract';
import { AfterEffects } from '../../../play/show/effects/AfterEffects';
import { STICK } from '../../../play/skewer/sticks/HeldStick';
import { SkeweredFood } from '../../../play/skewer/sticks/SkeweredFood';
import { SkewerStick, type StickSettings } from '../../../play/skewer/sticks/SkewerStick';
import { StickHand } from '../../../play/skewer/sticks/StickHand';
import { CharacterEntity } from '../../../play/table/CharacterEntity';
import type { HandEvents } from '../../../play/table/FoodMoverEntity';
import type { TableState } from '../../../play/table/mayEnd';
import { PetEntity } from '../../../play/table/PetEntity';
import { shareHand } from '../../../play/table/shareHand';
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
  private readonly mouth: Point;

  constructor(
    foods: GrillFoods,
    { grillFoodPetMotions }: GrillInfo,
    private readonly events: HandEvents,
    petMotions: readonly PetMotion[],
  ) {
    this.hand = new StickHand({
      ...events,
      onTasted: (food) => {
        if (food.effect) this.effects.start(food.effect);
      },
      isPaused: () => this.isPaused,
    });
    this.character = new CharacterEntity(this.hand, CAMPER);
    this.mouth = this.character.mouthPosition;
    this.pet = petMotions.length ? new PetEntity(this.hand, petMotions) : null;
    shareHand(this.character, this.pet, () => this.hand.stick?.x ?? 0);
    this.effects = new AfterEffects(this.character, [Effect.CharacterChange]);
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
      isEating: this.character.isEating || this.isPaused,
    };
  }

  get hot(): Hot[] {
    return this.sticks.flatMap((stick) =>
      stick.foods
        .filter(({ isEaten }) => !isEaten)
        .map((food) => ({
          at: stick.pointOn(food, draw(0.2, 0.9), draw(-0.4, 0.4)),
          size: 0.35 * food.size.height,
        })),
    );
  }

  private get isPaused(): boolean {
    return this.effects.isRunning || this.events.isPaused?.() === true;
  }

  private mouthAt(x: number): Point {
    const { pet } = this;
    return pet?.isSeated && x >= pet.x - pet.width / 2 ? pet.mouthPosition : this.mouth;
  }

  update(dt: number): void {
    const { character, pet, sticks, effects } = this;
    for (const entity of [...sticks, character, pet, effects]) entity?.update(dt);
  }

  render(): void {
    const { character, pet, sticks } = this;
    for (const entity of [character, character.body, pet, ...sticks]) entity?.render();
  }
}
