import type { GrillFoods } from '../../../api/GrillFood';
import type { GrillInfo } from '../../../api/GrillInfo';
import { Actor } from '../../../engine/Actor';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { FireEvents } from '../../../play/grill/Fireplace';
import type { Noisy } from '../../../play/grill/GrillNoise';
import { listOf } from '../../../play/table/EdibleFood';
import { fanOut } from '../fire/stickPoses';
import { FlameStick } from './FlameStick';
import { GiftAir } from './GiftAir';
import { changesOf, createGiftBoxLookup, placeOf } from './giftBoxes';
import { PLATE } from './openFire';

export interface Skewered {
  /** Each from the bottom up. */
  grillFoods: GrillFoods;
  grillInfo: GrillInfo;
  /** What lit the fire. */
  matchId: number;
}

interface OpenFireEvents extends FireEvents {
  onChime: (sound: 'poof' | 'complete') => void;
}

/** Sticks that are held over the fire one after the other, until all of them come together. */
export class GrillFireManager {
  readonly air = new GiftAir();
  readonly plate = new Actor(PLATE.x, PLATE.y, PLATE.width, PLATE.height, 'plate');
  readonly sticks: readonly FlameStick[];
  private isOver = false;

  constructor(
    { grillFoods, grillInfo, matchId }: Skewered,
    private readonly events: OpenFireEvents,
  ) {
    const { onSound, onChime, onHaptic } = events;
    const lit = grillInfo.matchBox?.matchBoxSticks.find((one) => one.matchStickId === matchId);
    const magic = listOf(lit?.matchStick.sparkleImages);
    const inside = createGiftBoxLookup(grillFoods, grillInfo.grillPresets ?? []);
    const onChange = () => {
      onChime('poof');
      onHaptic('impactMedium');
    };
    const stickEvents = {
      onPick: () => onHaptic('impactMedium'),
      onArrive: () => {
        onSound('putBack');
        onHaptic('impactLight');
      },
      onStage: () => onHaptic('impactLight'),
      onOpen: (at: { x: number; y: number }, size: number) => {
        this.air.unwrap(at, size);
        onChange();
      },
      onBewitched: (at: { x: number; y: number }, size: number) => {
        this.air.bewitch(at, size, magic);
        onChange();
      },
      onShowcase: () => onChime('complete'),
    };
    this.sticks = grillFoods.map((foods, i) => {
      const threaded = foods.map((food, place) => ({
        food,
        changes: changesOf(food, inside.get(placeOf(i, place)), matchId),
      }));
      return new FlameStick(i, threaded, this.air, stickEvents, i === grillFoods.length - 1);
    });
  }

  /** As the fire has left them: without boxes, and with what was in them. */
  get foods(): GrillFoods {
    return this.sticks.map(({ grilled }) => grilled);
  }

  get pictures(): string[] {
    return this.sticks.flatMap(({ pictures }) => pictures);
  }

  get noise(): Noisy {
    const isFrying = this.sticks.some((stick) => stick.isFrying);
    return { isFrying, isTouched: isFrying, voice: null };
  }

  update(dt: number): void {
    if (!this.isOver) this.passOn();
    for (const stick of this.sticks) stick.update(dt);
  }

  render(): void {
    this.plate.render();
    for (const stick of this.sticks) stick.render();
  }

  /** The first stick that isn't done can be taken. */
  private passOn(): void {
    const next = this.sticks.find(({ state }) => state !== 'done');
    for (const stick of this.sticks) stick.isActive = stick === next;
    if (!next) this.finish();
  }

  private finish(): void {
    this.isOver = true;
    const poses = fanOut(Math.min(3, this.sticks.length), 0.62 * SCREEN_HEIGHT, 1);
    this.sticks.forEach((stick, i) => {
      const pose = poses[i] ?? poses.at(-1);
      if (pose) stick.gather(pose);
    });
    this.events.onFinale();
  }
}
