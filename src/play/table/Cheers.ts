import { Sky } from '../../engine/Sky';
import { type Burst, besideStreamer } from './bursts';
import { EmojiEntity, MoneyAmountEntity, MoneyEntity } from './flying';

/** How money comes out of what has been used up. */
export interface Payment {
  coins: number;
  /** In ms, until the first coin leaves, and from each to the next. */
  delay: number;
  stagger: number;
  /** Where coins and label come from, in parts of the screen's height. */
  coinsAt: number;
  labelAt: number;
}

const USUAL_PAYMENT: Payment = {
  coins: 10,
  delay: 700,
  stagger: 50,
  coinsAt: 0.35,
  labelAt: 0.27,
};

/** The joy about a bite and about a food that is eaten up. */
export class Cheers {
  readonly emojis = new Sky<string>(30);
  readonly coins = new Sky(50);
  readonly amounts = new Sky<string>(5);

  constructor(
    private readonly burst: Burst = besideStreamer(0.3),
    private readonly payment = USUAL_PAYMENT,
  ) {}

  /** A show doesn't end before the last emoji has flown away. Money may still fly. */
  get isCheering(): boolean {
    return !this.emojis.isEmpty;
  }

  bite(emojis: readonly string[], burst = this.burst): void {
    if (emojis.length === 0) return;
    for (const { emoji, way, delay } of burst(emojis)) {
      this.emojis.toss(new EmojiEntity(emoji, way), { delay });
    }
  }

  pay(text: string): void {
    const { coins, delay, stagger, coinsAt, labelAt } = this.payment;
    for (let i = 0; i < coins; i += 1) {
      this.coins.toss(new MoneyEntity(coinsAt), { delay: delay + stagger * i });
    }
    this.amounts.toss(new MoneyAmountEntity(text, labelAt), { delay });
  }
}
