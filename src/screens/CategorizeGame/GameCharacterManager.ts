import type { CategorizeGameInfo, Side } from '../../api/CategorizeGameAPI';
import { Actor } from '../../engine/Actor';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../kit/layout';
import { barIn, Clock } from '../../play/arcade/Clock';
import { Combo } from '../../play/arcade/Combo';
import { type Sign, Signs } from '../../play/arcade/Signs';
import { Tally } from '../../play/arcade/Tally';
import { Belt } from './Belt';
import { DollScoop } from './DollScoop';
import { Fever } from './Fever';
import type { GameCharacter, Kind } from './GameCharacter';
import { SideButton } from './SideButton';
import { Title } from './Title';

type DollSound = Sign | 'success' | 'fail' | 'pop' | 'fever' | 'money' | 'beat';

interface Events {
  onSound: (sound: DollSound) => void;
  /** A doll went to the wrong side. */
  onFail: () => void;
  /** All golden dolls are packed: they are paid. */
  onMoney: () => void;
  onEnd: () => void;
}

/** In ms. */
const OPENING = [300, 1000, 500] as const;
const LASTS = 1000 / 0.03;
const BREATH = 500;
const MONEY = 2500;
const END_SIGN = 800;
const COMBO = 1000;
const SPOILED = 1000;

const GOLDEN_DOLLS = 20;

const SIGN_HEIGHT = 0.12 * SCREEN_HEIGHT;

/** A whole game, from "Ready" to the end. Whoever has the clock drives it with `update`. */
export class GameCharacterManager {
  readonly belt = new Belt();
  readonly scoop = new DollScoop();
  readonly background = new Actor<'basic' | 'feverTime' | 'poppingTime'>(
    SCREEN_WIDTH / 2,
    SCREEN_HEIGHT / 2,
    SCREEN_WIDTH,
    SCREEN_HEIGHT,
    'basic',
  );
  readonly buttons = { left: new SideButton('left'), right: new SideButton('right') };
  readonly feverTitle = new Title(0.17, 0.1, 4);
  readonly poppingTitle = new Title(0.15, 0.28, 1.5);
  readonly points = new Tally();
  /** What the combo display shows; 0 hides it. */
  readonly comboCount = new Tally();
  readonly clock: Clock;
  readonly signs: Signs;
  private step: 'opening' | 'play' | 'golden title' | 'golden' | 'over' = 'opening';
  private readonly script = new Timeline();
  /** After a doll went to the wrong side, nothing is packed for a moment. */
  private readonly revival = new Timeline();
  private isLocked = false;
  private readonly combo = new Combo(COMBO, () => {
    this.comboCount.set(0);
    this.fever.end();
  });
  private readonly fever = new Fever({
    onStart: () => {
      this.background.look = 'feverTime';
      this.comboCount.set(0);
      this.feverTitle.show();
      this.events.onSound('fever');
    },
    onTitleEnd: () => this.feverTitle.hide(),
    onEnd: () => {
      this.background.look = 'basic';
      this.feverTitle.hide();
    },
  });

  constructor(
    private readonly info: CategorizeGameInfo,
    /** Whether golden dolls come at the end. */
    private readonly isPoppingTimePlay: boolean,
    private readonly events: Events,
  ) {
    const { onSound } = events;
    this.clock = new Clock(LASTS, barIn(0.07 * SCREEN_HEIGHT), () => onSound('beat'));
    const y = 0.4 * SCREEN_HEIGHT + SIGN_HEIGHT / 2;
    this.signs = new Signs(SCREEN_WIDTH / 2, y, 3 * SIGN_HEIGHT, SIGN_HEIGHT, (sign) => {
      if (sign === 'go') this.scoop.show();
      onSound(sign);
    });
    this.signs.countIn(this.script, OPENING);
    this.script.after(0, () => {
      this.step = 'play';
      this.clock.start();
    });
  }

  update(dt: number): void {
    this.script.update(dt);
    this.revival.update(dt);
    this.combo.update(dt);
    this.fever.update(dt);
    if (this.step !== 'opening') this.play(dt);
    for (const actor of this.actors) actor.update(dt);
  }

  render(): void {
    this.belt.render();
    this.clock.render();
    this.background.render();
    for (const actor of this.actors) actor.render();
  }

  /** A finger or a key sends the first doll to a side. */
  packCharacter(side: Side): void {
    const doll = this.belt.first;
    if (this.isLocked || this.step === 'over' || !doll.isInReach || !doll.kind) return;
    if (this.step === 'golden') this.packGolden(side);
    else if (doll.kind.character.direction === side) this.packRight(side);
    else this.spoil(doll);
  }

  private get actors() {
    const { scoop, signs, feverTitle, poppingTitle, buttons } = this;
    return [scoop, signs, feverTitle, poppingTitle, buttons.left, buttons.right];
  }

  private play(dt: number): void {
    const { belt, clock, buttons } = this;
    if (this.step !== 'golden' || belt.hasSetOff < GOLDEN_DOLLS)
      belt.sendNext(() => this.drawKind());
    belt.update(dt);
    clock.update(dt);
    if (this.step === 'play') {
      buttons.left.show(clock.level >= 1 ? 2 : 1);
      buttons.right.show(clock.level >= 2 ? 2 : 1);
      if (clock.isOver) this.endTime();
    }
    if (this.step === 'golden' && belt.hasLeft >= GOLDEN_DOLLS) this.endGolden();
  }

  private packRight(side: Side): void {
    const { combo, fever, belt, scoop, points, comboCount, events } = this;
    belt.pack(side);
    scoop.dip();
    events.onSound('success');
    combo.hit();
    if (combo.count > 1) fever.hit();
    if (combo.count > 1 && !fever.isTitleOn) comboCount.set(combo.count);
    points.add(10 * Math.min(20, combo.count));
  }

  private packGolden(side: Side): void {
    this.belt.pack(side);
    this.scoop.dip();
    this.events.onSound('pop');
    if (this.belt.packed >= GOLDEN_DOLLS) this.isLocked = true;
  }

  private spoil(doll: GameCharacter): void {
    this.isLocked = true;
    this.combo.end();
    this.events.onSound('fail');
    this.events.onFail();
    doll.spoil();
    this.revival.clear().after(SPOILED, () => {
      doll.calm();
      this.isLocked = false;
    });
  }

  private drawKind(): Kind {
    const { leftCategorizeGameCharacters, rightCategorizeGameCharacters } = this.info;
    if (this.step === 'golden') return this.golden;
    const { newest } = this.belt;
    if (newest?.kind && this.fever.makesAlike) return newest.kind;
    const side = Math.random() < 0.5 ? 'right' : 'left';
    const kinds = { left: leftCategorizeGameCharacters, right: rightCategorizeGameCharacters }[
      side
    ];
    const hasSecond = this.clock.level >= { left: 1, right: 2 }[side];
    const i = hasSecond ? Math.floor(2 * Math.random()) : 0;
    const character = kinds[i];
    if (!character) throw new Error('Each side needs two kinds of dolls');
    return { character, name: `${side}${i}` };
  }

  private get golden(): Kind {
    return { character: this.info.poppingTimeCharacter, name: 'golden' };
  }

  private endTime(): void {
    this.isLocked = true;
    this.revival.clear();
    if (!this.isPoppingTimePlay) {
      this.step = 'over';
      this.script.after(BREATH, () => this.scoop.hide());
      this.sayEnd();
      return;
    }
    this.step = 'golden title';
    this.script
      .after(BREATH, () => {
        // Else it would put the ordinary background over the golden one later.
        this.combo.end();
        this.background.look = 'poppingTime';
        this.events.onSound('money');
        this.poppingTitle.show();
      })
      .after(Title.LASTS, () => this.beginGolden());
  }

  private beginGolden(): void {
    this.poppingTitle.hide();
    this.belt.turnInto(this.golden);
    this.buttons.left.showGolden();
    this.buttons.right.showGolden();
    this.step = 'golden';
    this.isLocked = false;
  }

  private endGolden(): void {
    this.step = 'over';
    this.scoop.hide();
    this.events.onMoney();
    this.script.after(MONEY, () => {});
    this.sayEnd();
  }

  private sayEnd(): void {
    this.script
      .after(0, () => this.signs.show('end'))
      .after(END_SIGN, () => {
        this.signs.hide();
        this.events.onEnd();
      });
  }
}
