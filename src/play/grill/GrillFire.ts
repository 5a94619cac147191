import type { GrillFoods } from '../../api/GrillFood';
import type { MatchStick } from '../../api/GrillInfo';
import type { Point } from '../../platform/contract';
import { listOf } from '../table/EdibleFood';
import { Fireplace, type GrateEvents } from './Fireplace';
import { GrateStick } from './GrateStick';
import { type Noisy, noiseOf } from './GrillNoise';
import type { GrillSettings } from './GrillSettings';

/** Sticks over a fire, from the plate to the moment when all of them are done. */
export class GrillFire extends Fireplace {
  readonly sticks: readonly GrateStick[];
  private isOver = false;

  constructor(
    foods: GrillFoods,
    match: MatchStick,
    private readonly settings: GrillSettings,
    events: GrateEvents,
  ) {
    super(settings, events, listOf(match.fireImages).length);
    const { onSound, onHaptic, onLearnt } = events;
    const magic = listOf(match.sparkleImages);
    const stickEvents = {
      onPick: () => {
        onSound('pick');
        onHaptic('impactMedium');
        onLearnt('lift');
      },
      onPutDown: (isOnGrate: boolean) => {
        onSound(isOnGrate ? 'hiss' : 'putBack');
        onHaptic(isOnGrate ? 'impactMedium' : 'impactLight');
        onLearnt(isOnGrate ? 'carry' : null);
      },
      onPress: () => {
        onHaptic('impactLight');
        onLearnt('press');
      },
      onTap: () => {
        onSound('hiss');
        onHaptic('impactMedium');
      },
      onFlip: () => onSound('flip'),
      onBewitched: (at: Point, size: number) => {
        this.air.bewitch(at, size, magic);
        onHaptic('impactMedium');
      },
      onShowcase: () => onSound('done'),
    };
    this.sticks = foods.map(
      (list, i) => new GrateStick(i, list, match.id, settings, this.air, stickEvents),
    );
    this.bringIn();
  }

  get foods(): GrillFoods {
    return this.sticks.map(({ grilled }) => grilled);
  }

  get pictures(): string[] {
    return this.sticks.flatMap(({ pictures }) => pictures);
  }

  get isAnyStickPicked(): boolean {
    return this.sticks.some(({ state }) => state === 'held');
  }

  /** One of them shows that it is done, or all come together. */
  get isAnyStickFinishing(): boolean {
    return this.sticks.some(({ state }) => state === 'showcase' || state === 'finale');
  }

  get noise(): Noisy {
    return noiseOf(this.sticks.filter(({ state }) => state === 'grate'));
  }

  protected override get isTrembling(): boolean {
    return this.sticks.some(({ feel }) => feel.isPressed);
  }

  override update(dt: number): void {
    super.update(dt);
    this.bringIn();
    for (const stick of this.sticks) stick.update(dt);
    if (!this.isOver && this.sticks.every(({ isReady }) => isReady)) this.finish();
  }

  override render(): void {
    super.render();
    for (const stick of this.sticks) stick.render();
  }

  /** On the plate. */
  private bringIn(): void {
    for (const stick of this.sticks)
      stick.entrance = stick.state === 'plate' ? this.plateIsBelow : 0;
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
