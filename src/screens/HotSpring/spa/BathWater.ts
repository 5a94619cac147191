import { Sky } from '../../../engine/Sky';
import { Timeline } from '../../../engine/Timeline';
import { ImageAssets } from '../../../kit/ImageAssets';
import { checkAndTriggerHaptic } from '../../../kit/utils/checkAndTriggerHaptic';
import { playSound } from '../../../kit/utils/playSound';
import type { PictureSource, Point } from '../../../platform/contract';
import type { CharacterEntity } from '../../../play/table/CharacterEntity';
import { FaceStatus } from '../../../play/table/Eater';
import { Ripple } from './Ripple';
import { SPA_SOUNDS } from './wonders';

/** The streamer comes up out of the water: when the splash is heard, and when the head is out. */
export const RISE = { delay: 500, duration: 800, splash: 900 };
const BREATH = 300;
const FACE = 100;
const LOOK_ROUND = 1000;

const POUR = { fall: 200, stays: 1500 };

/** What the water does: the streamer comes up out of it, gets it over the head, and it answers a touch. */
export class BathWater {
  readonly ripples = new Sky(12);
  private isUp = false;
  private readonly entrance = new Timeline();
  private readonly basin = new Timeline();

  constructor(
    private readonly character: CharacterEntity,
    /** A basin comes to be emptied, and goes. */
    private readonly onBasin: (isThere: boolean) => void,
  ) {}

  /** With these faces, one after the other. */
  letRise(faces: readonly PictureSource[], onUp: () => void): void {
    const { character } = this;
    character.guise = faces[0] ?? null;
    this.entrance
      .after(RISE.splash, () => {
        playSound(SPA_SOUNDS.rise);
        checkAndTriggerHaptic('impactHeavy');
      })
      .after(RISE.delay + RISE.duration - RISE.splash + BREATH, () => {});
    for (const face of faces.slice(1)) {
      this.entrance.after(FACE, () => {
        character.guise = face;
      });
    }
    this.entrance.after(faces.length > 1 ? LOOK_ROUND : 0, () => {
      character.guise = null;
      this.isUp = true;
      onUp();
    });
  }

  /** Over a streamer who has nothing else to do. */
  showWaterBasketEffect(): void {
    const { character } = this;
    const wet = ImageAssets.hotSpringWaterBasketFace;
    const isBusy = character.faceStatus !== FaceStatus.Default || character.isEating;
    if (!this.isUp || isBusy || (character.guise && character.guise !== wet)) return;
    character.guise = wet;
    this.onBasin(true);
    this.basin
      .clear()
      .after(POUR.fall, () => {
        playSound(SPA_SOUNDS.basin);
        checkAndTriggerHaptic('impactHeavy');
        character.nod();
      })
      .after(POUR.stays, () => this.onBasin(false));
  }

  touch(at: Point): void {
    this.ripple(at);
    playSound(SPA_SOUNDS.ripple);
  }

  /** Two rings, one in the other. */
  ripple(at: Point): void {
    for (const delay of [0, 220]) this.ripples.toss(new Ripple(at), { delay });
  }

  update(dt: number): void {
    this.entrance.update(dt);
    this.basin.update(dt);
  }
}
