import { TycoonGameCustomerType } from '../../api/enums';
import type { TycoonGameCustomer, TycoonGameFood, TycoonGameInfo } from '../../api/TycoonGameAPI';
import { Timeline } from '../../engine/Timeline';
import { SCREEN_WIDTH, WINDOW_HEIGHT } from '../../kit/layout';
import { shuffleArray } from '../../kit/utils/shuffleArray';
import type { Point } from '../../platform/contract';
import { Patience } from '../../play/arcade/Patience';
import { type Sign, Signs } from '../../play/arcade/Signs';
import { Tally } from '../../play/arcade/Tally';
import { TIMER, TYCOON_IMAGE_SIZE } from './bakeryLayout';
import { Customer, CustomerStatus } from './Customer';
import { GiftOnTable } from './GiftOnTable';
import { GuestTitle } from './GuestTitle';
import { Mission, MissionStatus } from './Mission';
import { RISES, Tray } from './Tray';

type BakerySound = Sign | 'click' | 'success' | 'fail' | 'special' | 'beat';

interface Events {
  onSound: (sound: BakerySound) => void;
  /** A food leaves its tray for a customer. */
  onServe: (tray: Tray, customer: Customer, isRight: boolean) => void;
  /** A customer has everything. */
  onJoy: (customer: Customer) => void;
  /** Who stands there, or what an order shows, has changed. */
  onChange: () => void;
  /** The famous customer has left a present. */
  onGift: (customer: Customer) => void;
  onEnd: () => void;
}

const NUM_OF_FOOD = 3;
/** Places in the queue: in the middle, at the edge, and out of sight. */
const [SERVED, LAST] = [1, 3];

/** In ms. */
const IMAGE_LASTS = 700;
const OPENING = [0, 1000, 500] as const;
const TRAY_BY_TRAY = 300;
const ENTRY = 500;
const LIFT = 300;
const BUBBLE = 200;
const LAST_TICK = 500;
const WRONG_MARK = 300;
const MOOD = 800;
const STEP_ON = 300;
const SINK = 500;
const GUEST_WAITS = 1000;
const GUEST_RISES = 1000;

const pickFrom = <Item>(items: readonly Item[]): Item => {
  const item = items[Math.floor(Math.random() * items.length)];
  if (item === undefined) throw new Error('The bakery has nothing to pick from');
  return item;
};

/** A whole game, from "Ready" to the last customer. Whoever has the clock drives it with `update`. */
export class Bakery {
  /** The one who is being served comes first. */
  customers: Customer[] = [];
  readonly trays: readonly Tray[];
  readonly served = new Tally();
  readonly timer: Patience;
  readonly signs: Signs;
  readonly title = new GuestTitle();
  readonly gift = new GiftOnTable();
  /** Whether somebody famous comes at the end. The server tells it during play. */
  isGuestComing = false;
  private readonly foods: readonly TycoonGameFood[];
  private readonly script = new Timeline();
  private isOpen = false;
  /** Between two orders everybody gets quicker, from customer to customer. */
  private tempo = 1;
  private numOfCustomers = 0;
  private lastGeneratedCustomer: TycoonGameCustomer | undefined;

  constructor(
    private readonly info: TycoonGameInfo,
    private readonly events: Events,
  ) {
    const { onSound } = events;
    this.foods = shuffleArray(info.tycoonGameFoods).slice(0, NUM_OF_FOOD);
    this.trays = this.foods.map((food, place) => new Tray(food, place));
    this.timer = new Patience(TIMER.x, TIMER.y, TIMER.side, {
      numOfImages: info.imageResources.timerImages.length,
      step: IMAGE_LASTS,
      onBeat: () => onSound('beat'),
      onEnd: () => this.fail(),
    });
    const { width, height } = TYCOON_IMAGE_SIZE.readyGoTextImage;
    this.signs = new Signs(SCREEN_WIDTH / 2, WINDOW_HEIGHT / 2, width, height, onSound);
    this.signs.countIn(this.script, OPENING);
    this.script.after(0, () => this.open());
  }

  update(dt: number): void {
    this.timer.update(dt);
    if (this.current) this.current.isRestless = this.timer.isHurried;
    const hurried = dt * this.tempo;
    this.script.update(hurried);
    for (const actor of this.actors) actor.update(hurried);
  }

  render(): void {
    this.timer.render();
    for (const actor of this.actors) actor.render();
  }

  /** A finger came down. Taps between two orders only press the tray. */
  touch(at: Point): void {
    const tray = this.trays.find((one) => one.has(at));
    tray?.press();
    const mission = this.current?.currentMission;
    if (!tray || !mission || !this.current || !this.isOpen) return;
    const isRight = mission.food.id === tray.food.id;
    this.events.onServe(tray, this.current, isRight);
    if (isRight) this.take(this.current);
    else {
      mission.missionStatus = MissionStatus.Failed;
      this.fail();
      this.events.onChange();
    }
  }

  /** The player has taken the famous customer's present. */
  close(): void {
    this.gift.take();
    this.script.after(SINK, () => this.end());
  }

  private get current(): Customer | undefined {
    return this.customers[0];
  }

  private get actors() {
    return [...this.customers, ...this.trays, this.signs, this.title, this.gift];
  }

  private open(): void {
    this.customers = Array.from({ length: LAST }, (_, i) => this.newCustomer(SERVED + i + 2));
    this.events.onChange();
    for (const tray of this.trays) {
      this.script.after(0, () => tray.move(true)).after(TRAY_BY_TRAY, () => {});
    }
    this.script
      .after(RISES - TRAY_BY_TRAY, () => this.moveOn(2, ENTRY))
      .after(ENTRY, () => this.callNext());
  }

  private newCustomer(idx: number, type = TycoonGameCustomerType.COMMON): Customer {
    const pool = this.info.tycoonGameCustomers.filter(
      (one) => one.type === type && one !== this.lastGeneratedCustomer,
    );
    const data = pickFrom(pool);
    this.lastGeneratedCustomer = data;
    const length = pickFrom([3, 4, 5]);
    const missons = Array.from({ length }, () => new Mission(pickFrom(this.foods)));
    this.numOfCustomers += 1;
    return new Customer(this.numOfCustomers, data, missons, idx);
  }

  private moveOn(places: number, duration: number): void {
    for (const customer of this.customers) customer.moveUp(places, duration);
  }

  private callNext(): void {
    this.current?.goTo('ordering', LIFT);
    this.script.after(LIFT, () => this.beginOrder());
  }

  private beginOrder(): void {
    this.current?.startOrder();
    this.timer.start();
    this.events.onChange();
    this.script.after(BUBBLE, () => {
      this.isOpen = true;
    });
  }

  private take(customer: Customer): void {
    customer.take();
    const isServed = !customer.currentMission;
    this.events.onSound(isServed ? 'success' : 'click');
    if (isServed) {
      this.served.add(1);
      this.events.onJoy(customer);
      this.endOrder(customer, true);
    }
    this.events.onChange();
  }

  private fail(): void {
    this.events.onSound('fail');
    if (this.current) this.endOrder(this.current, false);
  }

  /** An order ends once, by the last thing, a wrong one, or the clock. */
  private endOrder(customer: Customer, isServed: boolean): void {
    this.isOpen = false;
    this.timer.stop();
    this.script.clear().after(isServed ? LAST_TICK : WRONG_MARK, () => {
      this.timer.hide();
      customer.endOrder(isServed);
      this.events.onChange();
    });
    if (customer.isSpecial) {
      this.sayGoodbye(customer, isServed);
      return;
    }
    this.tempo = 1 + this.served.amount / this.info.customerLimit;
    this.script
      .after(MOOD, () => customer.goTo('waiting', LIFT))
      .after(LIFT, () => {
        if (this.served.amount >= this.info.customerLimit) this.endQueue();
        else this.bringNext();
      });
  }

  private bringNext(): void {
    const [gone, ...queue] = this.customers;
    gone?.fadeOut(STEP_ON);
    this.moveOn(1, STEP_ON);
    this.script.after(STEP_ON, () => {
      this.customers = [...queue, this.newCustomer(LAST)];
      this.events.onChange();
      this.callNext();
    });
  }

  private endQueue(): void {
    this.tempo = 1;
    for (const customer of this.customers) customer.goTo('behind', SINK);
    this.script.after(SINK, () => {
      if (this.isGuestComing) this.announceGuest();
      else this.end();
    });
  }

  private announceGuest(): void {
    this.events.onSound('special');
    this.title.show();
    this.script
      .after(GuestTitle.LASTS, () => {
        this.customers = [this.newCustomer(SERVED, TycoonGameCustomerType.SPECIAL)];
        this.events.onChange();
      })
      .after(GUEST_WAITS, () => this.current?.goTo('ordering', GUEST_RISES))
      .after(GUEST_RISES, () => this.beginOrder());
  }

  private sayGoodbye(customer: Customer, isServed: boolean): void {
    this.script
      .after(0, () => {
        for (const tray of this.trays) tray.move(false);
      })
      .after(MOOD, () => customer.goTo('behind', GUEST_RISES))
      .after(GUEST_RISES, () => {
        if (!isServed) return this.end();
        this.gift.drop();
        this.script.after(GiftOnTable.LANDS, () => this.events.onGift(customer));
      });
  }

  private end(): void {
    this.signs.show('end');
    this.events.onEnd();
  }
}

export const isOrdering = ({ status }: Customer) => status === CustomerStatus.StartOrder;
