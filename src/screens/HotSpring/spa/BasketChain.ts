import { Timeline } from '../../../engine/Timeline';
import { isThrown, type Load } from './readBaskets';
import { SpaBasket } from './SpaBasket';

export interface ChainEvents {
  /** Another basket is on its way. */
  onBasket: (basket: SpaBasket) => void;
  /** It has left the screen. */
  onReachEnd: (basket: SpaBasket) => void;
  /** Maybe shows an ad. Calls `goOn` when it has closed, and at once when there is none. */
  showAdOrGoOn: (goOn: () => void) => void;
  /** The last basket of the set has gone. */
  onSetOver: () => void;
}

/** From the moment it is there until it sets off, in ms. */
const START = 100;
const NEXT_SET = 500;

/**
 * The baskets of a visit, one at a time. Whatever makes a basket leave, there is one place that sends
 * what follows it: `update`, when it has gone.
 */
export class BasketChain {
  currentBasketEntity: SpaBasket | null = null;
  numOfFiredBasket = 0;
  private loads: readonly Load[] = [];
  private currentBasketIndex = -1;
  /** What follows the current basket is under way. */
  private isFollowed = true;
  private readonly script = new Timeline();

  constructor(private readonly events: ChainEvents) {}

  /** A new set, whose first basket comes in a moment. */
  lay(loads: readonly Load[], wait = NEXT_SET): void {
    this.loads = loads;
    this.currentBasketIndex = -1;
    this.isFollowed = true;
    this.script.clear().after(wait, () => this.fireNextBasket());
  }

  update(dt: number): void {
    this.script.update(dt);
    const basket = this.currentBasketEntity;
    basket?.update(dt);
    if (!basket || this.isFollowed || basket.status !== 'end' || basket.isAtWork) return;
    this.isFollowed = true;
    this.events.onReachEnd(basket);
    const wasThrown = basket.load.care && isThrown(basket.load.care) && basket.atLeastOnceCliked;
    if (this.numOfFiredBasket % 2 === 1 || wasThrown) this.fireNextBasket();
    else this.events.showAdOrGoOn(() => this.goOnAfter(basket));
  }

  /** An ad may report its end more than once. */
  private goOnAfter(basket: SpaBasket): void {
    if (basket === this.currentBasketEntity) this.fireNextBasket();
  }

  private fireNextBasket(): void {
    this.currentBasketIndex += 1;
    const load = this.loads[this.currentBasketIndex];
    if (!load) {
      this.currentBasketEntity = null;
      this.events.onSetOver();
      return;
    }
    const basket = new SpaBasket(load, this.currentBasketIndex);
    this.currentBasketEntity = basket;
    this.isFollowed = false;
    this.numOfFiredBasket += 1;
    this.script.clear().after(START, () => basket.startBasket());
    this.events.onBasket(basket);
  }
}
