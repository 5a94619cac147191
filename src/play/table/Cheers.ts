import { Sky } from '../../engine/Sky';
import { type Burst, besideStreamer } from './bursts';
import { EmojiEntity, MoneyAmountEntity, MoneyEntity } from './flying';

const COINS_PER_FOOD = 10;
/** After a food has gone, the money takes its time. */
const PAY_DELAY = 700;

/** The joy about a bite and about a food that is eaten up. */
export class Cheers {
  readonly emojis = new Sky<string>(30);
  readonly coins = new Sky(50);
  readonly amounts = new Sky<string>(5);

  constructor(private readonly burst: Burst = besideStreamer) {}

  /** A show doesn't end before the last emoji has flown away. Money may still fly. */
  get isCheering(): boolean {
    return !this.emojis.isEmpty;
  }

  bite(emojis: readonly string[]): void {
    if (emojis.length === 0) return;
    for (const { emoji, way, delay } of this.burst(emojis)) {
      this.emojis.toss(new EmojiEntity(emoji, way), { delay });
    }
  }

  pay(text: string): void {
    for (let i = 0; i < COINS_PER_FOOD; i += 1) {
      this.coins.toss(new MoneyEntity(), { delay: PAY_DELAY + 50 * i });
    }
    this.amounts.toss(new MoneyAmountEntity(text), { delay: PAY_DELAY });
  }
}
