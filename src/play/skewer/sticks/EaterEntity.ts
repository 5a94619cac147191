import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { ImageAssets } from '../../../kit/ImageAssets';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../kit/layout';
import type { PictureSource, Point } from '../../../platform/contract';
import type { SkewerShow } from './SkewerShow';
import { GlacetteStickStatus } from './StickEntity';

export enum CharacterStatus {
  Default = 0,
  /** A stick is held, but far from the mouth. */
  Shine = 1,
  /** The mouth is open. */
  Wang = 2,
  Eating = 3,
  AfterEating = 4,
  /** To what somebody else has eaten. */
  Reaction = 5,
}

export interface EaterHandle extends ViewHandle {
  setCurrentFace: (face: PictureSource) => void;
  showBiteAnim: () => void;
  /** Rises from behind the desk. */
  showEnterAnim: (onEnd?: () => void) => void;
}

export interface EaterSettings {
  /** Offset from the middle of the screen, in layout units. */
  xGap: number;
  /** Which side of the face's middle the mouth is on. */
  mouthSide: -1 | 1;
  /** From one bite to the next opening of the mouth, in ms. */
  cooldown: number;
}

export const MY_CHARACTER_HEIGHT = 0.32 * SCREEN_HEIGHT;
export const MY_CHARACTER_WIDTH = MY_CHARACTER_HEIGHT;
export const MY_CHARACTER_Y = 0.345 * SCREEN_HEIGHT;

const OPEN_MOUTH = 200;

export const REACTIONS: readonly PictureSource[] = [
  ImageAssets.chuHeartFace,
  ImageAssets.ddoingReverseFace,
  ImageAssets.euaakkFace,
  ImageAssets.hootFace,
  ImageAssets.huckFace,
  ImageAssets.shineOFace,
];

const anyReaction = () => REACTIONS[Math.floor(Math.random() * REACTIONS.length)];

const FACES: { [status in CharacterStatus]?: PictureSource } = {
  [CharacterStatus.Default]: ImageAssets.defaultFace,
  [CharacterStatus.Shine]: ImageAssets.shineFace,
  [CharacterStatus.Wang]: ImageAssets.wangFace,
  [CharacterStatus.Eating]: ImageAssets.eatingFace,
};

/** What a face does with a fruit this far from its mouth. */
export const reactTo = (distance: number, faceHeight: number): 'bite' | 'open' | 'shine' => {
  if (distance <= 0.12 * faceHeight) return 'bite';
  return distance <= 0.3 * faceHeight ? 'open' : 'shine';
};

/** Somebody who bites off what is held to their mouth. */
export class EaterEntity extends GameObject<EaterHandle> {
  readonly mousePosition: Point;
  status = CharacterStatus.Default;
  /** From the start of a bite to the end of its cooldown. */
  isEating = false;
  private wangTimeout?: ReturnType<typeof setTimeout>;
  private eatingTimeout?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly show: SkewerShow,
    private readonly settings: EaterSettings,
  ) {
    super(
      0.5 * SCREEN_WIDTH + settings.xGap,
      MY_CHARACTER_Y,
      MY_CHARACTER_WIDTH,
      MY_CHARACTER_HEIGHT,
    );
    this.mousePosition = {
      x: this.x + settings.mouthSide * 0.05 * this.width,
      y: this.y + 0.08 * this.height,
    };
  }

  setStatus(status: CharacterStatus, picture?: PictureSource | null): void {
    if (status === this.status) return;
    this.status = status;
    const usual = status === CharacterStatus.Reaction ? anyReaction() : FACES[status];
    this.cmpRef?.setCurrentFace(picture || usual || ImageAssets.defaultFace);
    if (status === CharacterStatus.Eating) this.onEating();
  }

  protected onEating(): void {}

  /** To the next fruit on the stick in the hand; far away when there is none to bite. */
  getDistanceFromMouse(): number {
    const stick = this.show.pickedStick;
    const target = stick?.fruitInfoList[stick.currentTargetFruitIndex];
    if (!target || stick?.status === GlacetteStickStatus.END) return SCREEN_HEIGHT;
    const { x, y } = this.mousePosition;
    return Math.hypot(target.pickedX - x, target.pickedY - y);
  }

  override update(): void {
    const stick = this.show.pickedStick;
    if (!stick || this.isEating) return;
    const reaction = reactTo(this.getDistanceFromMouse(), this.height);
    if (reaction === 'bite' && stick.isDragged) this.bite(stick.isArranged ? 0 : OPEN_MOUTH);
    else this.setStatus(reaction === 'shine' ? CharacterStatus.Shine : CharacterStatus.Wang);
  }

  /** The first bite of a hold comes at once, the next ones after a moment with an open mouth. */
  private bite(delay: number): void {
    this.stop();
    this.isEating = true;
    this.setStatus(CharacterStatus.Wang);
    this.wangTimeout = setTimeout(() => {
      const stick = this.show.pickedStick;
      if (stick?.status !== GlacetteStickStatus.Eating) {
        this.isEating = false;
        return;
      }
      this.setStatus(CharacterStatus.Eating);
      stick.eatOneFood(this);
      if (stick.lastEatenFruit) this.show.scatterCrumbs(this.mousePosition, stick.lastEatenFruit);
      this.cmpRef?.showBiteAnim();
      this.eatingTimeout = setTimeout(() => {
        this.isEating = false;
      }, this.settings.cooldown);
    }, delay);
  }

  /** The stick has been let go: the next one can be bitten at once. */
  letGo(): void {
    this.isEating = false;
  }

  stop(): void {
    clearTimeout(this.wangTimeout);
    clearTimeout(this.eatingTimeout);
  }
}
