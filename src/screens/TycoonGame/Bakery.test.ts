import { beforeEach, expect, it, vi } from 'vitest';
import { bakeryRecord } from '../../../server/tycoon/bakery';
import { Bakery, isOrdering } from './Bakery';

const CUSTOMERS = 3;

const events = {
  onSound: vi.fn(),
  onServe: vi.fn(),
  onJoy: vi.fn(),
  onChange: vi.fn(),
  onGift: vi.fn(),
  onEnd: vi.fn(),
};
beforeEach(() => {
  vi.clearAllMocks();
});

const open = () => {
  const game = new Bakery({ ...bakeryRecord('en'), customerLimit: CUSTOMERS }, events);
  const pass = (ms: number) => {
    for (let passed = 0; passed < ms; passed += 16) game.update(16);
  };
  const until = (holds: () => boolean) => {
    for (let i = 0; i < 1000 && !holds(); i++) pass(16);
    expect(holds()).toBe(true);
  };
  const current = () => game.customers[0];
  const press = (isRight = true) => {
    const wanted = current()?.currentMission?.food.id;
    const tray = game.trays.find(({ food }) => (food.id === wanted) === isRight);
    if (tray) game.touch(tray);
  };
  /** The next customer, who is ready to be served. */
  const greet = () => {
    until(() => current()?.status === 1 && current()?.currentMission !== undefined);
    pass(200);
    return current();
  };
  const serve = () => {
    greet();
    while (current()?.currentMission) press();
  };
  return { game, pass, until, press, greet, serve };
};

const sounds = (name: string) => events.onSound.mock.calls.filter(([sound]) => sound === name);

it('ends when all customers have been served, with somebody famous if one was promised', () => {
  const { game, until, serve } = open();
  game.isGuestComing = true;
  for (let i = 0; i < CUSTOMERS; i++) serve();
  expect(game.served.amount).toBe(CUSTOMERS);
  serve();
  until(() => events.onGift.mock.calls.length > 0);
  expect(events.onGift.mock.calls[0]?.[0].isSpecial).toBe(true);
  expect(events.onEnd).not.toHaveBeenCalled();
  game.close();
  until(() => events.onEnd.mock.calls.length > 0);
});

it('brings each customer sooner than the one before', () => {
  const { game, pass, serve } = open();
  const waits = [1, 2].map(() => {
    serve();
    const [served] = game.customers;
    let ms = 0;
    for (; game.customers[0] === served; ms += 16) pass(16);
    return ms;
  });
  expect(waits[1]).toBeLessThan(0.9 * (waits[0] ?? 0));
});

it('needs no guest to end', () => {
  const { until, serve } = open();
  for (let i = 0; i < CUSTOMERS; i++) serve();
  until(() => events.onEnd.mock.calls.length > 0);
  expect(events.onGift).not.toHaveBeenCalled();
});

it.each([
  { name: 'a wrong food', end: ({ press }: ReturnType<typeof open>) => press(false) },
  { name: 'the clock', end: ({ pass }: ReturnType<typeof open>) => pass(7100) },
])('$name loses a customer, and not the game', ({ end }) => {
  const bakery = open();
  const first = bakery.greet();
  bakery.press();
  end(bakery);
  // Whatever comes now is too late for this order.
  bakery.press();
  bakery.pass(400);
  expect(first?.look).toBe('bad');
  expect(sounds('fail')).toHaveLength(1);
  expect(bakery.game.served.amount).toBe(0);
  const next = bakery.greet();
  expect(next).not.toBe(first);
  expect(next?.data).not.toBe(first?.data);
  bakery.serve();
  expect(bakery.game.served.amount).toBe(1);
});

it('lets the heart beat before the time is up', () => {
  const { game, pass, greet } = open();
  const customer = greet();
  pass(4000);
  expect([sounds('beat').length, customer?.isRestless]).toEqual([0, false]);
  pass(2500);
  expect([sounds('beat').length, customer?.isRestless]).toEqual([5, true]);
  expect(customer && isOrdering(customer)).toBe(true);
  expect(game.timer.look).toBe('9');
});
