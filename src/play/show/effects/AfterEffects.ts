import { ConvenienceFoodAfterEffectType as Type } from '../../../api/enums';
import { Timeline } from '../../../engine/Timeline';
import { playSound } from '../../../kit/utils/playSound';
import { BackgroundEffectEntity } from './BackgroundEffectEntity';
import { DropEffectEntity } from './DropEffectEntity';
import type { AfterEatingEffectInfo } from './parseAfterEatingEffect';
import { RisingEffectEntity } from './RisingEffectEntity';
import type { ShowEffect } from './useEffectShow';
import { WalkingDeadEffectEntity } from './WalkingDeadEffectEntity';

/** Whatever becomes of an effect's pictures, the show goes on after so many ms. */
const LONGEST = 15_000;

/** The streamer, to whom it happens. */
export interface Bewitched {
  startle(): void;
  /** Into other clothes or another shape. How long that takes in ms, or null when nothing changes. */
  change(effect: AfterEatingEffectInfo): number | null;
}

/**
 * What foods do to a show when they have been tasted: one effect at a time, and each of them comes to
 * its end. `EffectsBehind` and `EffectsInFront` draw them.
 */
export class AfterEffects {
  readonly background = new BackgroundEffectEntity();
  readonly drop = new DropEffectEntity();
  readonly rising = new RisingEffectEntity();
  readonly walkingDead = new WalkingDeadEffectEntity();
  private running: AfterEatingEffectInfo | null = null;
  private readonly waiting: AfterEatingEffectInfo[] = [];
  private readonly ends = new Timeline();

  constructor(
    private readonly streamer: Bewitched,
    /** What this show plays. Of all others nothing is seen. */
    private readonly types: readonly Type[],
  ) {}

  get isRunning(): boolean {
    return this.running !== null;
  }

  /** Two eaters may have tasted something at once: then the second effect follows the first. */
  start(effect: AfterEatingEffectInfo): void {
    if (!this.types.includes(effect.type)) return;
    this.waiting.push(effect);
    if (!this.running) this.next();
  }

  update(dt: number): void {
    this.ends.update(dt);
  }

  private next(): void {
    const effect = this.waiting.shift() ?? null;
    this.running = effect;
    if (!effect) return;
    let hasEnded = false;
    const end = () => {
      if (hasEnded) return;
      hasEnded = true;
      this.ends.clear();
      this.next();
    };
    const show = this.layerFor(effect.type);
    const duration = show ? LONGEST : this.streamer.change(effect);
    if (duration !== null) {
      this.streamer.startle();
      // A layer plays its own.
      if (!show && effect.effectSound) playSound(effect.effectSound);
    }
    if (duration) this.ends.after(duration, end);
    else end();
    show?.(effect, effect.effectSound, end);
  }

  /** None for what happens to the streamer alone, and while the layer isn't drawn. */
  private layerFor(type: Type): ShowEffect | undefined {
    if (type === Type.HauntedBackground) return this.background.cmpRef?.showBackgroundEffect;
    if (type === Type.Drop) return this.drop.cmpRef?.showDropEffect;
    if (type === Type.Rising) return this.rising.cmpRef?.showRisingEffect;
    if (type === Type.WalkingDead) return this.walkingDead.cmpRef?.showWalkingDeadEffect;
    return undefined;
  }
}
