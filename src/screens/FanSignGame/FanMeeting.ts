import type { FanSignGameInfo } from '../../api/TycoonGameAPI';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { shuffleArray } from '../../kit/utils/shuffleArray';
import type { Point } from '../../platform/contract';
import { Patience } from '../../play/arcade/Patience';
import { type Sign, Signs } from '../../play/arcade/Signs';
import { Tally } from '../../play/arcade/Tally';
import { Fan, Wish } from './Fan';
import { characterContainerSize, FAN, SPOT } from './fanSignLayout';
import { SpecialGuest, VipGift } from './SpecialGuest';

export enum FanSignGameStatus {
  BEFORE = 0,
  READY = 1,
  PLAYING = 2,
  REWARDING = 3,
  SPECIALGUEST = 4,
  SPECIALGUESTEND = 5,
  END = 6,
}

const { BEFORE, READY, PLAYING, SPECIALGUEST, SPECIALGUESTEND, END } = FanSignGameStatus;

type Emotion = 'shineFace' | 'lovelyFace' | 'wrongFace' | 'surprizedFace';

interface Events {
  onSound: (sound: Sign | 'right' | 'fail' | 'beat' | 'cheer') => void;
  /** A stroke was judged. */
  onStroke: (stroke: readonly Point[], isRight: boolean) => void;
  onJoy: (from: Point) => void;
  /** Who stands there, what they wish for, or how the streamer looks has changed. */
  onChange: () => void;
  /** The famous guest hands over a present. */
  onGift: () => void;
  onEnd: () => void;
}

export const GOAL = 7;
const TIMER_IMAGES = 10;

/** Behind the one in the middle stand so many. */
const QUEUE = 2;

/** In ms. */
const OPENING = [500, 1200, 1000] as const;
const moveDuration = 1000;
const OUTCOME = 1000;
const WALK_OUT = 800;
const NEXT = 400;
const WRONG_MARK = 600;
const IMAGE_LASTS = 1500;
const GUEST = { waits: 500, enters: 1500, leaves: 2000, gift: 1800 };

const SIGN = { x: SCREEN_WIDTH / 2, y: 0.43 * SCREEN_HEIGHT, side: 0.25 * SCREEN_HEIGHT };
const TIMER = {
  x: SPOT.x - FAN.side / 2,
  y: SPOT.y + FAN.lift - FAN.side / 2 + 0.06 * SCREEN_HEIGHT,
  side: 0.1 * SCREEN_HEIGHT,
};

/** A whole fan meeting. Whoever has the clock drives it with `update`. */
export class FanMeeting {
  status = BEFORE;
  /** The one in the middle comes first. */
  fans: Fan[] = [];
  /** Of whoever is being signed for. */
  wish: Wish | undefined;
  emotion: Emotion = 'shineFace';
  /** None until the famous guest has been there. */
  isSpecialGuestSuccess: boolean | undefined;
  readonly signed = new Tally();
  readonly guest = new SpecialGuest();
  readonly gift = new VipGift(GUEST.gift);
  readonly timer: Patience;
  readonly signs: Signs;
  private readonly script = new Timeline();
  private readonly mark = new Timeline();
  /** Between two fans everybody gets quicker, from fan to fan. */
  private tempo = 1;
  private waiting: FanSignGameInfo['tycoonGameCustomers'] = [];
  private numOfFans = 0;

  constructor(
    private readonly info: FanSignGameInfo,
    /** Whether somebody famous comes after the last fan. */
    private readonly hasGuest: boolean,
    private readonly events: Events,
  ) {
    const { onSound } = events;
    this.timer = new Patience(TIMER.x, TIMER.y, TIMER.side, {
      numOfImages: TIMER_IMAGES,
      step: IMAGE_LASTS,
      onBeat: () => onSound('beat'),
      onEnd: () => this.giveUp(),
    });
    this.signs = new Signs(SIGN.x, SIGN.y, SIGN.side, SIGN.side, onSound);
    this.signs.countIn(this.script, OPENING);
    this.status = READY;
    this.script.after(0, () => this.open());
  }

  update(dt: number): void {
    this.mark.update(dt);
    this.timer.update(dt);
    if (this.fans[0]) this.fans[0].isRestless = this.timer.isHurried;
    const hurried = dt * this.tempo;
    this.script.update(hurried);
    for (const actor of this.actors) actor.update(hurried);
  }

  render(): void {
    this.timer.render();
    for (const actor of this.actors) actor.render();
  }

  /** A stroke on the board. While nobody wishes for anything it is just a drawing. */
  draw(stroke: readonly Point[]): void {
    const { wish, events } = this;
    if (!wish) return;
    const isRight = wish.draw(stroke);
    events.onSound(isRight ? 'right' : 'fail');
    events.onStroke(stroke, isRight);
    if (!isRight) this.showWrong(wish);
    else if (wish.isGranted) this.grant();
    else this.look('waiting');
    events.onChange();
  }

  /** The present has been opened. */
  endGift(): void {
    this.gift.hide();
    this.guest.look = 'vipChange';
    this.sendGuestAway();
  }

  private get actors() {
    return [...this.fans, this.signs, this.guest, this.gift];
  }

  private get isGuestThere(): boolean {
    return this.status === SPECIALGUEST;
  }

  private open(): void {
    this.status = PLAYING;
    this.fans = Array.from({ length: QUEUE }, (_, place) => this.newFan(place + 2));
    this.step(2);
    this.events.onChange();
  }

  /** The same fan never comes twice in a row. */
  private newFan(place: number): Fan {
    if (this.waiting.length === 0) this.waiting = shuffleArray(this.info.tycoonGameCustomers);
    const last = this.fans.at(-1)?.record;
    const record = this.waiting.find((one) => one !== last) ?? this.waiting[0];
    if (!record) throw new Error('The meeting has no fans');
    this.waiting = this.waiting.filter((one) => one !== record);
    this.numOfFans += 1;
    return new Fan(this.numOfFans, record, place);
  }

  private step(places: number): void {
    for (const fan of this.fans) fan.step(-places * characterContainerSize, moveDuration);
    this.script.after(moveDuration, () => this.ask());
  }

  private ask(): void {
    const missions = this.info.tycoonGameMissions;
    const mission = missions[Math.floor(Math.random() * missions.length)];
    this.wish = new Wish(mission?.tycoonGameMissionSymbols ?? []);
    this.timer.start();
    if (!this.isGuestThere) this.emotion = 'shineFace';
    this.events.onChange();
  }

  /** How the one in the middle takes it. */
  private look(mood: 'waiting' | 'good' | 'bad'): void {
    if (this.isGuestThere) this.guest.look = mood === 'bad' ? 'vipNope1' : 'vipNormal';
    else this.fans[0]?.feel(mood);
  }

  private showWrong(wish: Wish): void {
    wish.isCorrect = false;
    this.look('bad');
    this.mark.clear().after(WRONG_MARK, () => {
      wish.isCorrect = null;
      if (this.wish === wish) this.look('waiting');
      this.events.onChange();
    });
  }

  private grant(): void {
    this.end('good', 'lovelyFace');
    this.timer.hide();
    this.events.onJoy(SPOT);
    if (this.isGuestThere) {
      this.isSpecialGuestSuccess = true;
      this.status = SPECIALGUESTEND;
      this.guest.look = 'vipChange';
      this.script
        .after(OUTCOME, () => this.gift.rise())
        .after(GUEST.gift, () => this.events.onGift());
      return;
    }
    this.signed.add(1);
    this.tempo = 1 + this.signed.amount / GOAL;
    this.bringNext();
  }

  /** The time is up. */
  private giveUp(): void {
    this.end('bad', 'wrongFace');
    this.events.onSound('fail');
    if (this.isGuestThere) {
      this.isSpecialGuestSuccess = false;
      this.status = SPECIALGUESTEND;
      this.sendGuestAway();
    } else this.bringNext();
    this.events.onChange();
  }

  private end(mood: 'good' | 'bad', emotion: Emotion): void {
    this.mark.clear();
    this.timer.stop();
    this.look(mood);
    this.emotion = emotion;
    this.wish = undefined;
    this.script.clear();
  }

  private bringNext(): void {
    const [done] = this.fans;
    this.script
      .after(OUTCOME, () => {
        this.timer.hide();
        done?.step(-0.5 * SCREEN_HEIGHT, WALK_OUT);
      })
      .after(WALK_OUT + NEXT, () => {
        this.fans = this.fans.slice(1);
        if (this.signed.amount >= GOAL) {
          this.tempo = 1;
          if (this.hasGuest) this.callGuest();
          else this.finish();
          return;
        }
        this.fans.push(this.newFan(QUEUE));
        this.step(1);
        this.events.onChange();
      });
  }

  private callGuest(): void {
    this.status = SPECIALGUEST;
    this.emotion = 'surprizedFace';
    for (const fan of this.fans) fan.fadeOut(GUEST.waits);
    this.script
      .after(GUEST.waits, () => this.guest.enter(GUEST.enters))
      .after(GUEST.enters, () => this.ask());
    this.events.onChange();
  }

  private sendGuestAway(): void {
    this.script
      .after(OUTCOME, () => {
        this.timer.hide();
        this.guest.leave(GUEST.leaves);
      })
      .after(GUEST.leaves, () => this.finish());
  }

  private finish(): void {
    this.status = END;
    for (const fan of this.fans) fan.fadeOut(GUEST.waits);
    this.signs.show('end');
    this.events.onJoy(SIGN);
    this.events.onSound('cheer');
    this.events.onEnd();
    this.events.onChange();
  }
}
