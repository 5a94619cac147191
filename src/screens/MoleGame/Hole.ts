import { MoleGameCharacterType } from '../../api/enums';
import type { MoleGameCharacterInfo } from '../../api/MoleGameAPI';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { Timeline } from '../../engine/Timeline';
import type { Point } from '../../platform/contract';
import { BLOW, Hammer } from './Hammer';
import {
  BOX,
  COLUMNS,
  Mole_Game_Character_Height as HEIGHT,
  HoleHeight,
  placeOfHole,
  Mole_Game_Character_Width as WIDTH,
} from './moleLayout';

export enum HoleStatus {
  /** Empty. */
  READY = 'ready',
  /** Somebody looks out, or is on the way. */
  UP = 'up',
  CATCHED = 'catched',
}

/** In ms. */
const RISE = 100;
const LOOK_AROUND = 1000;
const FADE = 100;
/** How long who was hit stays to be seen. */
const DAZED = { [MoleGameCharacterType.MONSTER]: 150, [MoleGameCharacterType.ZERIZ]: 1000 };

const HIDDEN = BOX.height + HEIGHT / 2;
const MARK = 0.4 * WIDTH;

/** A hole, who looks out of it, and the hammer above it. */
export class Hole {
  status = HoleStatus.READY;
  currentCharacter: MoleGameCharacterInfo | null = null;
  hasPop = false;
  readonly x: number;
  readonly y: number;
  readonly column: (typeof COLUMNS)[number];
  readonly hammer: Hammer;
  /** Inside the hole's box. Its looks: "3-up", "3-pop" and "3-hit" of the character with the id 3. */
  readonly figure = new Actor<string>(WIDTH / 2, HIDDEN, WIDTH, HEIGHT);
  readonly mark = new Actor<'mark'>(MARK / 2, HoleHeight / 2 + MARK / 2, MARK, MARK);
  private readonly life = new Timeline();
  private isOut = false;
  /** From 0 to 1. */
  private risen = 0;
  /** Since the last hit, in ms. */
  private dazed = 0;

  constructor(readonly idx: number) {
    const { x, y } = placeOfHole(idx);
    this.x = x;
    this.y = y;
    this.column = COLUMNS[idx % 3] ?? 'center';
    this.hammer = new Hammer(x, y);
  }

  /** Touches count a little below the hole, too. */
  has({ x, y }: Point): boolean {
    const top = this.y - BOX.height / 2;
    return Math.abs(x - this.x) <= BOX.width / 2 && y >= top && y <= this.y + HEIGHT;
  }

  fire(character: MoleGameCharacterInfo, hasPop: boolean): void {
    this.status = HoleStatus.UP;
    this.currentCharacter = character;
    this.hasPop = hasPop;
    this.figure.look = `${character.id}-${hasPop ? 'pop' : 'up'}`;
    this.figure.opacity = 1;
    this.isOut = true;
    this.life.clear().after(RISE + LOOK_AROUND, () => this.sink());
  }

  /** Whoever isn't hit goes back in. */
  sink(): void {
    if (this.status !== HoleStatus.UP) return;
    this.isOut = false;
    this.life.clear().after(RISE, () => this.empty());
  }

  /** `onEnd`: the blow is forgotten. */
  strike({ id, type }: MoleGameCharacterInfo, onEnd: () => void): void {
    const dazed = DAZED[type];
    this.status = HoleStatus.CATCHED;
    this.hammer.strike(type === MoleGameCharacterType.ZERIZ ? dazed : 2 * BLOW);
    this.life
      .clear()
      .after(BLOW, () => {
        this.isOut = true;
        this.risen = 1;
        this.dazed = 0;
        this.figure.look = `${id}-hit`;
        this.mark.look = 'mark';
      })
      .after(dazed + FADE, () => {
        this.empty();
        onEnd();
      });
  }

  update(dt: number): void {
    const { figure, mark, hammer } = this;
    this.risen = Math.min(1, Math.max(0, this.risen + ((this.isOut ? 1 : -1) * dt) / RISE));
    this.dazed += dt;
    this.life.update(dt);
    hammer.update(dt);

    if (this.status === HoleStatus.CATCHED && mark.look) {
      const { type = MoleGameCharacterType.MONSTER } = this.currentCharacter ?? {};
      figure.scaleY = along([0.7, 1.08, 0.96, 1], this.dazed / 150);
      figure.opacity = along([1, 0], (this.dazed - DAZED[type]) / FADE);
      mark.scale = along([0.4, 1.3, 1], this.dazed / 100);
    } else {
      // Stretched on the way up, as if thrown.
      figure.scaleY = this.isOut ? along([1.2, 1.1, 1], this.risen) : 1;
    }
    figure.scaleX = 2 - figure.scaleY;
    const squashed = ((1 - figure.scaleY) * HEIGHT) / 2;
    figure.y = HIDDEN - this.risen * (HEIGHT + HoleHeight / 2) + squashed;
    mark.opacity = figure.opacity;
  }

  render(): void {
    this.figure.render();
    this.mark.render();
    this.hammer.render();
  }

  private empty(): void {
    this.status = HoleStatus.READY;
    this.currentCharacter = null;
    this.isOut = false;
    this.risen = 0;
    this.figure.look = null;
    this.mark.look = null;
  }
}
