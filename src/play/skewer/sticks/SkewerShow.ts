import type { KitchenFruit } from '../../../api/KitchenInfo';
import { Sky } from '../../../engine/Sky';
import { isHapticActivated } from '../../../kit/utils/isHapticActivated';
import { AudioCache } from '../../../platform/audioCache';
import type { Player, Point } from '../../../platform/contract';
import { Device } from '../../../platform/device';
import { ASSET_HOST } from '../../../platform/settings';
import { Sounds } from '../../../platform/sounds';
import { Crumb } from './Crumb';
import type { StickEntity } from './StickEntity';

const DEFAULT_BITE = 'eating_sound_1.mp3';
/** So many bites of one fruit can sound over one another. */
const SPARE_SOUNDS = 3;
/** Of sugar, and as many drops of juice. */
const CRUMBS_PER_BITE = 6;
const SHARDS = [1, 2, 3].map((kind) => `${ASSET_HOST}/content/effects/sugar-shard-${kind}.png`);

/**
 * What the sticks and the eaters of a show share: the stick in the hand, the sound of each fruit,
 * the vibration, the crumbs. A feature has one of these for all its shows, one after the other.
 */
export class SkewerShow {
  pickedStick: StickEntity | null = null;
  private isVibrationActivated = false;
  /** Enough for two bites in a row. */
  readonly crumbs = new Sky(4 * CRUMBS_PER_BITE);
  private eatingSounds = new Map<number, Player[]>();
  private secondPulse?: ReturnType<typeof setTimeout>;

  protected open(fruits: readonly KitchenFruit[]): void {
    this.close();
    this.setEatingSoundMap(fruits);
    isHapticActivated().then((isActivated) => {
      this.isVibrationActivated = isActivated;
    });
  }

  close(): void {
    this.pickedStick = null;
    clearTimeout(this.secondPulse);
    for (const player of [...this.eatingSounds.values()].flat()) player.release();
    this.eatingSounds = new Map();
  }

  fireVibration(): void {
    if (this.isVibrationActivated) Device.vibrate('impactHeavy');
  }

  /** A bite goes through the sugar and then into the fruit. */
  fireEatingVibration(): void {
    this.fireVibration();
    clearTimeout(this.secondPulse);
    this.secondPulse = setTimeout(() => this.fireVibration(), 150);
  }

  /** The sugar breaks, and out comes the juice. */
  scatterCrumbs(at: Point, { sugarCoatedImage }: KitchenFruit): void {
    for (let i = 0; i < CRUMBS_PER_BITE; i += 1) {
      const shard = SHARDS[i % SHARDS.length] ?? '';
      this.crumbs.toss(new Crumb(at, 0.015 + 0.01 * Math.random(), shard));
      const juice = { juiceOf: sugarCoatedImage };
      this.crumbs.toss(new Crumb(at, 0.007 + 0.01 * Math.random(), juice));
    }
  }

  /** A fruit whose sound can't be had is eaten in silence. */
  private setEatingSoundMap(fruits: readonly KitchenFruit[]): void {
    const pool = this.eatingSounds;
    const kinds = new Map(fruits.map((fruit) => [fruit.id, fruit]));
    for (const { id, eatingSound } of kinds.values()) {
      const source = eatingSound
        ? AudioCache.getOrDownloadCachedAudio(eatingSound)
        : Promise.resolve(DEFAULT_BITE);
      source.then(
        (file) => {
          // The show may have ended while the sound was on its way.
          if (pool !== this.eatingSounds) return;
          pool.set(
            id,
            Array.from({ length: SPARE_SOUNDS }, () => Sounds.open(file)),
          );
        },
        () => undefined,
      );
    }
  }

  playEatingSound(fruitId: number): void {
    const players = this.eatingSounds.get(fruitId);
    const next = players?.shift();
    if (!players || !next) return;
    next.play();
    players.push(next);
  }
}
