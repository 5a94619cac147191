import type { MatchBox, MatchStick } from '../../../api/GrillInfo';
import { Actor } from '../../../engine/Actor';
import { approach } from '../../../engine/approach';
import { GameObject } from '../../../engine/GameObject';
import { Sky } from '../../../engine/Sky';
import { Timeline } from '../../../engine/Timeline';
import { SCREEN_HEIGHT } from '../../../kit/layout';
import type { HapticType, Point } from '../../../platform/contract';
import { Beat } from '../../../play/grill/Beat';
import { listOf } from '../../../play/table/EdibleFood';
import { MatchEntity } from './MatchEntity';
import { ASIDE, BOX, BURNING, IGNITION, LIFT, MATCH, PIT, STRIKE, slotOf } from './matchPlaces';
import { flameSparks, strikeSparks } from './sparks';

/** Each step leads to the next one; only a stroke that strikes no fire leads back. */
export enum Step {
  /** The matches come up out of their box. */
  Opening,
  /** One can be taken. */
  Choosing,
  /** It is held, and pulled out. */
  Pulling,
  /** It goes to the rough side of the box. */
  Turning,
  /** It can be struck. */
  Waiting,
  Striking,
  Burning,
  Flying,
  Over,
}

export type MatchSound = 'pick' | 'scratch' | 'throw' | 'land';

export interface StrikingEvents {
  onSound: (sound: MatchSound) => void;
  onHaptic: (type: HapticType) => void;
  onStep: (step: Step) => void;
  onPick: (match: MatchStick) => void;
  onIgnite: (match: MatchStick) => void;
  /** The match lies in the pit. */
  onEnd: (match: MatchStick) => void;
}

/** In ms. */
const OPENING = 500;
const TURNING = 600;
const SPARKS = 50;
const LANDED = 500;

/** The posed match shows the way: it goes up a little, and again. */
const HINT = 1500;
const HINT_HEIGHT = 0.15 * MATCH.height;

const LIGHT = 0.55 * SCREEN_HEIGHT;
const FLAME = 0.75 * MATCH.height;
/** So far from the head to the middle of the flame, in parts of it. */
const FLAME_RISE = 0.3;
/** How far one goes along the rough side for each spark. */
const PER_SPARK = 0.008 * SCREEN_HEIGHT;

/** Five matches in a box. One is pulled out, struck along its side, and thrown into the pit. */
export class MatchStriking {
  step = Step.Opening;
  readonly matches: readonly MatchEntity[];
  readonly back = new Actor(BOX.x, BOX.y, BOX.width, BOX.height, 'box');
  readonly front = new Actor(BOX.x, BOX.y, BOX.width, BOX.height, 'box');
  readonly flame = new Actor(0, 0, (FLAME * 125) / 168, FLAME, 'fire');
  /** What the flame throws on the night around it. */
  readonly light = new Actor(0, 0, LIGHT, LIGHT, 'light');
  readonly sky = new Sky(120);
  private readonly script = new Timeline();
  private readonly beat = new Beat();
  private picked: MatchEntity | null = null;
  private boxGoal: number = BOX.x;
  private from: Point = { x: 0, y: 0 };
  private scratched = 0;
  private buzz = 0;
  private hint = 0;
  private heat = 0;
  private age = 0;

  constructor(
    { matchBoxSticks }: MatchBox,
    private readonly on: StrikingEvents,
  ) {
    this.matches = matchBoxSticks.map(({ matchStick }, i) => new MatchEntity(i, matchStick));
    this.flame.opacity = 0;
    this.light.opacity = 0;
    this.script.after(OPENING, () => this.go(Step.Choosing));
  }

  /** False when there is nothing to be touched there. */
  touch(at: Point): boolean {
    this.from = at;
    if (this.step === Step.Choosing) return this.choose(at);
    if (this.step !== Step.Waiting || !this.isAtHand(at)) return false;
    this.on.onSound('scratch');
    this.go(Step.Striking);
    return true;
  }

  move(at: Point): void {
    const { picked } = this;
    if (this.step === Step.Pulling && picked) {
      const { y } = slotOf(this.matches.indexOf(picked));
      picked.goTo({ y: y - Math.min(LIFT, Math.max(0, this.from.y - at.y)) }, 0.5);
    }
    if (this.step === Step.Striking && picked) {
      picked.goTo({ y: at.y }, 0.5);
      // The finger decides: after a quick stroke the match is still on its way.
      if (at.y < IGNITION) this.ignite(picked);
    }
    if (this.step === Step.Burning)
      picked?.goTo({ x: at.x - MATCH.width / 2, y: at.y - MATCH.height / 2 }, 0.4);
  }

  /** Also when the touch was taken away. */
  release(): void {
    if (this.step === Step.Pulling) this.turn();
    if (this.step === Step.Striking) {
      this.picked?.goTo(STRIKE);
      this.go(Step.Waiting);
    }
    if (this.step === Step.Burning) {
      this.on.onSound('throw');
      this.picked?.throwTo(PIT, 0.2 * SCREEN_HEIGHT);
      this.go(Step.Flying);
    }
  }

  update(dt: number): void {
    this.age += dt;
    this.script.update(dt);
    this.back.x = approach(this.back.x, this.boxGoal, this.step >= Step.Burning ? 0.08 : 0.14, dt);
    this.front.x = this.back.x;
    for (const match of this.matches) match.update(dt);
    const { picked } = this;
    if (!picked) return;
    if (this.step === Step.Waiting) this.beckon(picked, dt);
    if (this.step === Step.Striking) this.scratch(picked);
    if (this.step === Step.Burning || this.step === Step.Flying) this.burn(picked, dt);
    if (this.step === Step.Flying && picked.hasLanded) this.land(picked);
  }

  render(): void {
    for (const actor of [this.back, this.front, this.light, this.flame, ...this.matches])
      actor.render();
  }

  private go(step: Step): void {
    this.step = step;
    this.on.onStep(step);
  }

  private choose(at: Point): boolean {
    const near = (match: MatchEntity) => Math.abs(match.x - at.x);
    const match = [...this.matches].sort((a, b) => near(a) - near(b))[0];
    const isHit =
      match && near(match) < MATCH.width && Math.abs(match.y - at.y) < 0.65 * MATCH.height;
    if (!isHit) return false;
    this.picked = match;
    for (const other of this.matches)
      if (other !== match) other.goTo({ y: other.y + 1.2 * MATCH.height }, 0.12);
    this.on.onHaptic('impactHeavy');
    this.on.onSound('pick');
    this.on.onPick(match.kind);
    this.go(Step.Pulling);
    return true;
  }

  /** However little it was pulled. */
  private turn(): void {
    const { picked } = this;
    if (!picked) return;
    this.go(Step.Turning);
    picked.goTo({ y: slotOf(0).y - LIFT - 0.3 * MATCH.height }, 0.3);
    this.script
      .after(160, () => {
        for (const other of this.matches) if (other !== picked) other.opacity = 0;
        picked.isInFront = true;
        picked.goTo(STRIKE, 0.14);
        this.boxGoal = ASIDE;
      })
      .after(TURNING, () => this.go(Step.Waiting));
  }

  /** A finger needs more room than a match. */
  private isAtHand({ x, y }: Point): boolean {
    const turn = GameObject.convertToRadian(STRIKE.rotation);
    const [dx, dy] = [x - STRIKE.x, y - STRIKE.y];
    const across = dx * Math.cos(turn) + dy * Math.sin(turn);
    const lengthwise = dy * Math.cos(turn) - dx * Math.sin(turn);
    return Math.abs(across) < 1.3 * MATCH.width && Math.abs(lengthwise) < 0.75 * MATCH.height;
  }

  private beckon(match: MatchEntity, dt: number): void {
    this.hint = (this.hint + dt) % HINT;
    const share = this.hint / HINT;
    const up = share < 0.9 ? share / 0.9 : (1 - share) / 0.1;
    match.goTo({ ...STRIKE, y: STRIKE.y - HINT_HEIGHT * up }, 0.3);
  }

  private scratch(match: MatchEntity): void {
    const way = Math.abs(match.head.y - this.scratched);
    if (way > PER_SPARK) {
      const { head, kind } = match;
      const count = Math.min(6, Math.floor(way / PER_SPARK));
      if (head.y < BOX.y + BOX.height / 2)
        strikeSparks(this.sky, head, listOf(kind.sparkleImages), count);
      this.scratched = head.y;
      this.buzz = (this.buzz + 1) % 3;
      if (this.buzz === 0) this.on.onHaptic('rigid');
    }
  }

  private ignite(match: MatchEntity): void {
    match.look = 'burned';
    match.goTo({ rotation: BURNING }, 0.4);
    this.boxGoal = -BOX.width;
    flameSparks(this.sky, match.head, listOf(match.kind.sparkleImages), 5);
    this.on.onHaptic('impactHeavy');
    this.on.onIgnite(match.kind);
    this.go(Step.Burning);
  }

  private burn(match: MatchEntity, dt: number): void {
    const { head, kind, opacity } = match;
    for (let times = this.beat.due(dt, SPARKS); times > 0; times--)
      flameSparks(this.sky, head, listOf(kind.sparkleImages));
    this.heat = approach(this.heat, 1, 0.12, dt);
    this.flame.x = head.x;
    this.flame.y = head.y - FLAME_RISE * FLAME;
    // A flame is never still.
    const flicker = Math.sin(this.age / 70) + Math.sin(this.age / 43);
    this.flame.scale = this.heat * (1 + 0.03 * flicker);
    this.flame.opacity = opacity;
    this.light.x = this.flame.x;
    this.light.y = this.flame.y;
    this.light.scale = this.heat * (1 + 0.02 * flicker);
    this.light.opacity = 0.8 * this.heat * opacity;
  }

  private land(match: MatchEntity): void {
    this.go(Step.Over);
    this.flame.opacity = 0;
    this.light.opacity = 0;
    this.on.onSound('land');
    flameSparks(this.sky, match.head, listOf(match.kind.sparkleImages), 8);
    this.script.after(LANDED, () => this.on.onEnd(match.kind));
  }
}
