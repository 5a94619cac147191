import type { GrillFood, GrillFoods } from '../../api/GrillFood';
import type { MatchStick } from '../../api/GrillInfo';
import { Actor } from '../../engine/Actor';
import { Timeline } from '../../engine/Timeline';
import type { HapticType } from '../../platform/contract';
import { listOf } from '../table/EdibleFood';
import { GrillAir } from './GrillAir';
import type { Noisy } from './GrillNoise';
import type { GrillSettings } from './GrillSettings';
import type { GrillSound } from './grillSounds';
import { StickEntity } from './StickEntity';

export interface FireEvents {
  onSound: (sound: GrillSound) => void;
  onHaptic: (type: HapticType) => void;
  /** Everything is done, and the sticks come together. */
  onFinale: () => void;
}

/** In ms: the grate is laid over the fire, and then the plate comes in. */
export const GRATE_ENTERS = 850;
const PLATE_ENTERS = 480;

const smoothly = (share: number) => {
  const within = Math.min(1, Math.max(0, share));
  return within * within * (3 - 2 * within);
};

/** Sticks over a fire, from the plate to the moment when all of them are done. */
export class GrillFire {
  readonly sticks: readonly StickEntity[];
  readonly air: GrillAir;
  readonly grate: Actor<'iron'>;
  readonly plate: Actor<'plate'>;
  private readonly script = new Timeline();
  private age = 0;
  private isOver = false;

  constructor(
    foods: GrillFoods,
    match: MatchStick,
    private readonly settings: GrillSettings,
    private readonly events: FireEvents,
  ) {
    const { iron, plate } = settings;
    const { onSound, onHaptic } = events;
    this.air = new GrillAir(settings.bits);
    this.grate = new Actor(iron.x, iron.y, iron.width, iron.height, 'iron');
    this.plate = new Actor(plate.x, plate.y, plate.width, plate.height, 'plate');
    const magic = listOf(match.sparkleImages);
    const stickEvents = {
      onPick: () => {
        onSound('pick');
        onHaptic('impactMedium');
      },
      onPutDown: (isOnGrate: boolean) => {
        onSound(isOnGrate ? 'hiss' : 'putBack');
        onHaptic(isOnGrate ? 'impactMedium' : 'impactLight');
      },
      onPress: () => onHaptic('impactLight'),
      onTap: () => {
        onSound('hiss');
        onHaptic('impactMedium');
      },
      onFlip: () => onSound('flip'),
      onBewitched: (at: { x: number; y: number }, size: number) => {
        this.air.bewitch(at, size, magic);
        onHaptic('impactMedium');
      },
      onShowcase: () => onSound('done'),
    };
    this.sticks = foods.map(
      (list, i) => new StickEntity(i, list, match.id, settings, this.air, stickEvents),
    );
    this.script
      .after(550, () => onSound('grate'))
      .after(GRATE_ENTERS - 550 + 180, () => onSound('plate'));
    this.enter();
  }

  /** As the fire has left them. */
  get foods(): GrillFood[][] {
    return this.sticks.map(({ foods }) => foods.map(({ food }) => food));
  }

  /** Of all foods, from raw to done. */
  get pictures(): string[] {
    return this.sticks.flatMap(({ foods }) =>
      foods.flatMap((food) => Object.values(food.pictures)),
    );
  }

  get noise(): Noisy {
    const frying = this.sticks.filter(({ state }) => state === 'grate');
    const pressed = frying.find(({ feel }) => feel.isLong);
    const food = pressed?.cooking.target ?? pressed?.foods[0];
    return {
      isFrying: frying.length > 0,
      isTouched: frying.some(({ feel }) => feel.isPressed),
      voice: food ? (food.food.grillingSound ?? '') : null,
    };
  }

  update(dt: number): void {
    this.age += dt;
    this.script.update(dt);
    this.enter();
    for (const stick of this.sticks) stick.update(dt);
    if (!this.isOver && this.sticks.every(({ isReady }) => isReady)) this.finish();
  }

  render(): void {
    this.grate.render();
    this.plate.render();
    for (const stick of this.sticks) stick.render();
  }

  private enter(): void {
    const { iron, plate, plateEntrance } = this.settings;
    const above = 1 - smoothly(this.age / GRATE_ENTERS);
    this.grate.x = iron.x + above * iron.from.x;
    this.grate.y = iron.y + above * iron.from.y;
    const below = plateEntrance * (1 - smoothly((this.age - GRATE_ENTERS) / PLATE_ENTERS));
    this.plate.y = plate.y + below;
    for (const stick of this.sticks) stick.entrance = stick.state === 'plate' ? below : 0;
  }

  private finish(): void {
    this.isOver = true;
    const poses = this.settings.finale(this.sticks.length);
    this.sticks.forEach((stick, i) => {
      const pose = poses[i];
      if (pose) stick.gather(pose);
    });
    this.events.onFinale();
  }
}
