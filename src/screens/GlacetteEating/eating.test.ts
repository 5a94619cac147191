import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fakeFruit } from '../../../test/fakeFruit';
import { CHAT_TYPE_ID } from '../../api/enums';
import { BubbleChat } from '../../play/show/chat/BubbleChat';
import { GlacetteEatingManager } from './GlacetteEatingManager';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

const open = () => {
  const settings = { cooldown: 1000, sticks: { x: 0.15, apart: 0.16, y: 0.65 } };
  const manager = new GlacetteEatingManager(
    [fakeFruit()],
    null,
    settings,
    (till) => new BubbleChat([], () => false, till),
  );
  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= 20) manager.update(20, true);
  };
  return { manager, sticks: manager.table.sticks, pass };
};

test('the second skewer that is eaten up calls the sponsor', () => {
  const { manager, sticks } = open();
  const showPhoneAnim = vi.fn();
  manager.sponsor.setCmp({ containerRef: null, showPhoneAnim });
  const calls = sticks.map((stick) => {
    stick.pick(stick.x, stick.y);
    manager.table.hand.eatFood();
    stick.unPick();
    return showPhoneAnim.mock.calls.length;
  });
  expect(calls).toEqual([0, 1, 1, 1, 1]);
});

test('the viewers begin to talk when nobody has taken a skewer for five seconds', () => {
  const { manager, sticks, pass } = open();
  const talk = vi.spyOn(manager.chats, 'firePresetChat');
  const [stick] = sticks;
  const touch = () => {
    stick?.pick(stick.x, stick.y);
    pass(100);
    stick?.unPick();
  };
  touch();
  pass(4900);
  touch();
  pass(4900);
  expect(talk).not.toHaveBeenCalled();
  pass(100);
  expect(talk.mock.calls).toEqual([[CHAT_TYPE_ID.EATING_PAUSE, 700]]);
});
