import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { Clock } from '../../play/arcade/Clock';
import { type Sign, Signs } from '../../play/arcade/Signs';
import {
  type CatchPhotoGameSnapshot,
  createCatchPhotoGameSnapshot,
  judgeShot,
  type Verdict,
} from './judgeShot';
import { Mascot, VANISHES } from './Mascot';
import { CATCH_PHOTO_GAME_CONFIG, CATCH_PHOTO_GAME_HOLE } from './photoLayout';
import { dealRounds } from './rounds';

interface Events {
  onSound: (sound: Sign | 'shutter' | 'beat') => void;
  /** The counting-in is over. */
  onStart: () => void;
  /** Where the mascot stands on the photo. */
  onShot: (result: Verdict, at: Point) => void;
  /** Something else than the mascot and the clock has to be drawn anew. */
  onChange: () => void;
  /** "End" has been read. */
  onEnd: () => void;
}

/** In ms. */
const OPENING = [0, 1000, 1000] as const;
const VERDICT = 1000;
const END_SIGN = 1000;

const SIGN = {
  y: 0.45 * SCREEN_HEIGHT,
  width: 0.4 * SCREEN_HEIGHT,
  height: 0.3 * SCREEN_HEIGHT,
};

/** The bar that the time drains from. */
const GAUGE = { width: 0.65 * SCREEN_WIDTH, height: 0.023 * SCREEN_HEIGHT };
const HURRY = 2;

/** A whole game: eight rounds, each of which ends with a photo. */
export class PhotoChase {
  /** "called": the next mascot comes as soon as he can be seen. */
  phase: 'counting in' | 'called' | 'running' | 'judged' | 'over' = 'counting in';
  readonly rounds = dealRounds();
  /** From 0. */
  index = 0;
  readonly roundResults: Verdict[] = [];
  readonly shots: CatchPhotoGameSnapshot[] = [];
  mascot: Mascot;
  readonly clock: Clock;
  readonly signs: Signs;
  private readonly script = new Timeline();

  constructor(private readonly events: Events) {
    const { onSound } = events;
    const { TIMER_DURATION } = CATCH_PHOTO_GAME_CONFIG;
    this.clock = new Clock(TIMER_DURATION, GAUGE, () => onSound('beat'), HURRY);
    this.signs = new Signs(SCREEN_WIDTH / 2, SIGN.y, SIGN.width, SIGN.height, onSound);
    this.mascot = this.callMascot();
    this.signs.countIn(this.script, OPENING);
    this.script.after(0, () => {
      events.onStart();
      this.run();
    });
  }

  update(dt: number): void {
    this.script.update(dt);
    this.signs.update(dt);
    this.mascot.update(dt);
    this.clock.update(dt);
    if (this.clock.isOver) this.shoot();
  }

  render(): void {
    this.signs.render();
    this.mascot.render();
    this.clock.render();
  }

  /** The finger came down on the shutter, or the time is up. The photo shows what could be seen then. */
  shoot(): void {
    if (this.phase !== 'running') return;
    const { mascot, events } = this;
    this.clock.stop();
    mascot.stop();
    const result = this.takePhoto();
    const isLast = this.roundResults.length === CATCH_PHOTO_GAME_CONFIG.MAX_ROUNDS;
    this.phase = isLast ? 'over' : 'judged';
    events.onSound('shutter');
    events.onShot(result, mascot);
    events.onChange();
    if (isLast) {
      this.script
        .after(VERDICT, () => {
          this.signs.show('end');
          events.onChange();
        })
        .after(END_SIGN, () => events.onEnd());
    } else {
      this.script
        .after(VERDICT, () => mascot.leave())
        .after(VANISHES, () => {
          this.index += 1;
          this.mascot = this.callMascot();
          this.phase = 'called';
          this.events.onChange();
        });
    }
  }

  /** The mascot can be seen now, if he was called. */
  send(): void {
    if (this.phase === 'called') this.run();
  }

  private callMascot(): Mascot {
    const round = this.rounds[this.index];
    if (!round) throw new RangeError(`There is no round ${this.index}`);
    return new Mascot(round, this.index);
  }

  private run(): void {
    this.phase = 'running';
    this.clock.reset();
    this.clock.start();
    this.mascot.start();
    this.events.onChange();
  }

  private takePhoto(): Verdict {
    const { round, x, y, width, scaleX } = this.mascot;
    const characterPositionX = x - width / 2;
    const { result } = judgeShot({
      characterPositionX,
      characterSize: width,
      judgementSizeRatio: round.stage.judgementSizeRatio,
      imageJudgementOffset: round.images.judgementOffset,
      characterScaleX: scaleX,
      holeLeft: CATCH_PHOTO_GAME_HOLE.LEFT,
      holeWidth: CATCH_PHOTO_GAME_HOLE.WIDTH,
    });
    this.mascot.look = result;
    this.roundResults.push(result);
    this.shots.push(
      createCatchPhotoGameSnapshot({
        characterPositionX,
        characterPositionY: y,
        characterSize: width,
        characterImageUri: round.images[result],
        characterScaleX: scaleX,
      }),
    );
    return result;
  }
}
