import type { Side } from '../../api/CategorizeGameAPI';
import { Actor } from '../../engine/Actor';
import { along } from '../../engine/along';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';

const BUTTON = 0.12 * SCREEN_HEIGHT;
const ICON = 0.1 * SCREEN_HEIGHT;

/** How long what appears takes for it, in ms. */
const APPEARS = 250;

/** A number counted from the outer edge of a side. */
const from = (side: Side, inset: number, size: number) =>
  side === 'left' ? inset + size / 2 : SCREEN_WIDTH - inset - size / 2;

/** Appears with a jump. */
class Sign<Look extends string> extends Actor<Look> {
  protected age = 0;

  override update(dt: number): void {
    this.age += dt;
    this.scale = along([0.3, 1.15, 0.95, 1], this.age / APPEARS);
  }

  appear(look: Look): void {
    if (this.look === look) return;
    this.look = look;
    this.age = 0;
  }
}

/** The button of a side. */
class Arrow extends Sign<'idle' | 'pressed'> {
  press(): void {
    if (!this.look) return;
    this.look = 'pressed';
    this.age = 0.6 * APPEARS;
  }

  release(): void {
    if (this.look) this.look = 'idle';
  }
}

/** Which dolls belong to a side, and its button. */
export class SideButton {
  readonly arrow: Arrow;
  readonly icons: readonly Sign<'kind' | 'golden'>[];

  constructor(readonly side: Side) {
    const icon = (bottom: number) =>
      new Sign<'kind' | 'golden'>(
        from(side, 0.065 * SCREEN_WIDTH, ICON),
        (1 - bottom) * SCREEN_HEIGHT - ICON / 2,
        ICON,
        ICON,
      );
    const x = from(side, 0.05 * SCREEN_WIDTH, BUTTON);
    this.arrow = new Arrow(x, 0.8 * SCREEN_HEIGHT - BUTTON / 2, BUTTON, BUTTON);
    this.icons = [icon(0.4), icon(0.55)];
  }

  /** `kinds`: how many of its kinds are on their way. */
  show(kinds: number): void {
    if (!this.arrow.look) this.arrow.appear('idle');
    for (const icon of this.icons.slice(0, kinds)) icon.appear('kind');
  }

  /** All dolls are golden now, and fit on either side. */
  showGolden(): void {
    const [first, second] = this.icons;
    first?.appear('golden');
    if (second) second.look = null;
  }

  update(dt: number): void {
    this.arrow.update(dt);
    for (const icon of this.icons) icon.update(dt);
  }

  render(): void {
    this.arrow.render();
    for (const icon of this.icons) icon.render();
  }
}
