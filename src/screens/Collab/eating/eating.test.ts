import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeFruit } from '../../../../test/fakeFruit';
import { CharacterStatus, type EaterEntity } from '../../../play/skewer/sticks/EaterEntity';
import { GlacetteStickStatus } from '../../../play/skewer/sticks/StickEntity';
import { CollabEatingManager } from './CollabEatingManager';

const { Default, AfterEating, Reaction } = CharacterStatus;

let table: CollabEatingManager;
const events = { onBite: vi.fn(), onPick: vi.fn(), onRelease: vi.fn() };

beforeEach(() => {
  vi.useFakeTimers();
  const fruit = (id: number) => fakeFruit({ id, eatingSound: null, afterEatingImage: 'face.png' });
  table = new CollabEatingManager([fruit(1), fruit(2)], [fruit(3), fruit(4), fruit(5)], events);
});
afterEach(() => {
  table.close();
  vi.useRealTimers();
});

const take = (index: number) => {
  const stick = table.glacetteStickEntities[index];
  if (!stick) throw new Error('No such stick');
  stick.pick(stick.x, stick.y);
  return stick;
};

const pass = (ms: number) => {
  for (let left = ms; left > 0; left -= 16) {
    for (const host of table.hosts) host.update();
    for (const stick of table.glacetteStickEntities) stick.update(16);
    vi.advanceTimersByTime(16);
  }
};

/** Brings the next fruit of the stick in the hand to a mouth. */
const hold = ({ mousePosition: { x, y } }: EaterEntity) => {
  const stick = table.pickedStick;
  if (!stick) throw new Error('The hand is empty');
  for (let i = 0; i < 4; i += 1) {
    const target = stick.fruitInfoList[stick.currentTargetFruitIndex];
    const below = stick.y - (target?.pickedY ?? stick.y);
    const aside = stick.x - (target?.pickedX ?? stick.x);
    stick.move(x + aside, y + below + 0.1 * stick.height);
    stick.update(0);
  }
};

it.each([
  { who: 'the guest', left: true },
  { who: 'the player', left: false },
])('is eaten by $who alone when it is held there, and the other one looks on', ({ left }) => {
  const { myCharacterEntity: me, guestCharacterEntity: guest } = table;
  const [eater, other] = left ? [guest, me] : [me, guest];
  const stick = take(1);
  hold(eater);
  pass(100);
  expect(stick.lastEatenFruit?.id).toBe(5);
  expect(stick.currentTargetFruitIndex).toBe(1);
  expect(events.onBite).toHaveBeenCalled();
  stick.unPick();
  expect([eater.status, other.status]).toEqual([AfterEating, Reaction]);
  expect(stick.fruitList).toHaveLength(2);
});

it('gives the last fruit to one mouth, however quickly it is swung to the other', () => {
  const { myCharacterEntity: me, guestCharacterEntity: guest } = table;
  const stick = take(0);
  hold(guest);
  pass(32);
  expect(stick.currentTargetFruitIndex).toBe(1);
  hold(me);
  pass(32);
  hold(guest);
  pass(2000);
  expect(stick.status).toBe(GlacetteStickStatus.END);
  expect(stick.lastEater).toBe(me);
  expect(stick.currentTargetFruitIndex).toBe(2);
});

it('bites nobody off who only touches a skewer', () => {
  const stick = take(2);
  pass(500);
  expect(stick.currentTargetFruitIndex).toBe(0);
  stick.unPick();
  expect(table.hosts.map(({ status }) => status)).toEqual([Default, Default]);
});
