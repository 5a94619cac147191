import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import type { Timeline } from '../../engine/Timeline';

export type Sign = 'ready' | 'go' | 'end';

/** How long a sign takes to jump out, in ms. */
const JUMP = 160;

/** "Ready", "Go" and "End" in the middle of the stage, each with its sound. */
export class Signs extends Actor<Sign> {
  private age = 0;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    private readonly onShow: (sign: Sign) => void,
  ) {
    super(x, y, width, height);
  }

  show(sign: Sign): void {
    this.look = sign;
    this.age = 0;
    this.onShow(sign);
  }

  hide(): void {
    this.look = null;
  }

  /** Adds the opening of every game to its script. `times` in ms: until the first sign, and of each. */
  countIn(script: Timeline, [wait, ready, go]: readonly [number, number, number]): void {
    script
      .after(wait, () => this.show('ready'))
      .after(ready, () => this.show('go'))
      .after(go, () => this.hide());
  }

  override update(dt: number): void {
    this.age += dt;
    this.scale = along([0.5, 1.2, 0.95, 1], this.age / JUMP);
  }
}
