import { MoleGameCharacterType } from '../../api/enums';
import type { MoleGameInfo } from '../../api/MoleGameAPI';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import type { Point } from '../../platform/contract';
import { barIn, Clock } from '../../play/arcade/Clock';
import { type Sign, Signs } from '../../play/arcade/Signs';
import { Tally } from '../../play/arcade/Tally';
import { Hole, HoleStatus } from './Hole';
import { ENTRANCE, Magician } from './Magician';
import { COUNT_OF_HOLES } from './moleLayout';
import { Pumpkin } from './Pumpkin';
import { Spawner } from './Spawner';

type MoleSound = Sign | 'monster' | 'pop' | 'zeriz' | 'beat';

interface Events {
  onSound: (sound: MoleSound) => void;
  /** A coin was caught, or the friend was hit. */
  onPop: (hole: Hole) => void;
  onOuch: (hole: Hole) => void;
  /** The time is up. */
  onOver: () => void;
  /** Nothing is left to be seen. */
  onEnd: () => void;
}

/** In ms. */
const OPENING = [300, 1000, 500] as const;
const BREATH = 300;
const LASTS = 1000 / 0.0135;
const END_SIGN = 1500;

const POINTS = 100;

const SIGN_HEIGHT = 0.13 * SCREEN_HEIGHT;

const pickFrom = <Item>(items: readonly Item[]) => items[Math.floor(Math.random() * items.length)];

/** A whole game, from "Ready" to the end. Whoever has the clock drives it with `update`. */
export class MoleGameManager {
  readonly holes = Array.from({ length: COUNT_OF_HOLES }, (_, idx) => new Hole(idx));
  readonly magician = new Magician();
  readonly pumpkin = new Pumpkin();
  readonly points = new Tally();
  /** The money of the coins that were caught. */
  readonly pops = new Tally();
  readonly signs: Signs;
  readonly clock: Clock;
  /** From 1 to 3. */
  currentPatternLevel = 1;
  private step: 'opening' | 'play' | 'over' = 'opening';
  private readonly script = new Timeline();
  private readonly spawners: readonly Spawner[];
  /** Whoever hit the friend can't hit anybody for a moment. */
  private isPenalty = false;
  private isMaxPop = false;

  constructor(
    private readonly info: MoleGameInfo,
    /** Whether the bonus stage follows. */
    private readonly isPoppingTime: boolean,
    private readonly events: Events,
  ) {
    const { firstPatternSpeed, secondPatternSpeed, thirdPatternSpeed } = info.difficultyInfo;
    this.spawners = [firstPatternSpeed, secondPatternSpeed, thirdPatternSpeed].map(
      (period) => new Spawner(period, () => this.fireRandomHole()),
    );
    const { onSound } = events;
    this.clock = new Clock(LASTS, barIn(0.08 * SCREEN_HEIGHT), () => onSound('beat'));
    const y = 0.4 * SCREEN_HEIGHT + SIGN_HEIGHT / 2;
    this.signs = new Signs(SCREEN_WIDTH / 2, y, (SIGN_HEIGHT * 790) / 263, SIGN_HEIGHT, onSound);

    this.signs.countIn(this.script, OPENING);
    this.script
      .after(0, () => this.magician.enter())
      .after(ENTRANCE + BREATH, () => {
        this.step = 'play';
      });
  }

  update(dt: number): void {
    this.script.update(dt);
    if (this.step === 'play') this.play(dt);
    for (const hole of this.holes) hole.update(dt);
    this.magician.update(dt);
    this.pumpkin.update(dt);
    this.signs.update(dt);
  }

  render(): void {
    for (const hole of this.holes) hole.render();
    this.magician.render();
    this.pumpkin.render();
    this.signs.render();
    this.clock.render();
  }

  /** A finger came down. */
  touch(at: Point): void {
    const hole = this.holes.find((one) => one.has(at));
    const character = hole?.currentCharacter;
    if (!hole || !character || hole.status !== HoleStatus.UP || this.isPenalty) return;
    const isFriend = character.type === MoleGameCharacterType.ZERIZ;
    if (isFriend) this.hitFriend(hole);
    else this.hitMonster(hole);
    this.magician.lookAt(hole.column, isFriend ? 'miss' : 'hit');
    hole.strike(character, () => {
      if (isFriend) this.isPenalty = false;
    });
  }

  private hitFriend(hole: Hole): void {
    this.isPenalty = true;
    this.events.onSound('zeriz');
    this.events.onOuch(hole);
  }

  private hitMonster(hole: Hole): void {
    this.events.onSound(hole.hasPop ? 'pop' : 'monster');
    if (hole.hasPop) {
      this.events.onPop(hole);
      this.increasePopAmount();
    }
    this.points.add(POINTS);
  }

  private increasePopAmount(): void {
    if (this.pops.amount >= this.info.difficultyInfo.maxCatchPopBonus) this.isMaxPop = true;
    else this.pops.add(this.info.moleGame.catchPopBonus);
  }

  private play(dt: number): void {
    this.clock.start();
    for (const spawner of this.spawners.slice(0, this.currentPatternLevel)) spawner.update(dt);
    this.clock.update(dt);
    // One level at a time: a long absence doesn't make the game harder.
    if (this.clock.level === this.currentPatternLevel) this.currentPatternLevel += 1;
    if (this.clock.isOver) this.end();
  }

  private fireRandomHole(): void {
    const hole = pickFrom(this.holes.filter(({ status }) => status === HoleStatus.READY));
    const { zerizProb, hasPopProb } = this.info.difficultyInfo;
    const isMonster = Math.random() < 1 - zerizProb;
    const wanted = isMonster ? MoleGameCharacterType.MONSTER : MoleGameCharacterType.ZERIZ;
    const character = pickFrom(this.info.characterInfoList.filter(({ type }) => type === wanted));
    if (!hole || !character) return;
    const mayHavePop = isMonster && this.currentPatternLevel > 1 && !this.isMaxPop;
    hole.fire(character, mayHavePop && Math.random() < hasPopProb);
  }

  private end(): void {
    this.step = 'over';
    this.isPenalty = false;
    for (const hole of this.holes) hole.sink();
    this.events.onOver();
    this.signs.show('end');
    this.script.after(END_SIGN, () => this.signs.hide());
    if (this.isPoppingTime) {
      this.script
        .after(0, () => this.pumpkin.rise())
        .after(Pumpkin.RISES + 500, () => this.events.onEnd());
    } else this.script.after(0, () => this.events.onEnd());
  }
}
