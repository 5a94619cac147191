import { Dimensions, type GestureResponderEvent, type View, type ViewProps } from 'react-native';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Off } from './contract';
import { stage as size } from './phoneStage';
import { addTouchView, offerTouches, stageTouches } from './phoneTouches';
import type { Taker } from './Touches';

/** A view as React keeps it, with what lies around it. */
const instanceOf = (view: object, around: object | null, currentProps: ViewProps = {}) => ({
  return: around,
  stateNode: { node: {}, canonical: { currentProps, publicInstance: view } },
});

const stage = {} as View;
Object.assign(stage, { __internalInstanceHandle: instanceOf(stage, null) });

let heard: string[] = [];
let closers: Off[] = [];

const addView = (
  name: string,
  around: object | null = null,
  { takes = true, slideOn = false } = {},
) => {
  const box = { left: 0, top: 0, right: size.width, bottom: size.height };
  const view = { getBoundingClientRect: () => box } as unknown as View;
  const taker: Taker = {
    start: () => {
      heard.push(`${name} ${takes ? 'takes' : 'refuses'}`);
      return takes;
    },
    move: () => {},
    end: (_, cancelled) => heard.push(`${name} ${cancelled ? 'loses' : 'lets go'}`),
  };
  closers.push(addTouchView(view, taker, slideOn));
  return { taker, instance: instanceOf(view, around) };
};

const table = () => addView('table');
const buttonIn = (around: object, isDisabled = false) =>
  instanceOf({}, around, { onStartShouldSetResponder: () => !isDisabled });

/** What lies on top where a finger comes down: its number is its place. */
let under: (object | null)[] = [];

beforeEach(() => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ ...size, scale: 1, fontScale: 1 });
  // A first finger ends what is left of others.
  begin([0], [0]);
  heard = [];
  under = [];
  Object.assign(stageTouches.ref ?? {}, { current: stage });
  vi.stubGlobal('nativeFabricUIManager', {
    findNodeAtPoint: (_: object, x: number, __: number, tell: (top: object | null) => void) =>
      tell(under[x] ?? null),
  });
});
afterEach(() => {
  for (const close of closers) close();
  closers = [];
});

const event = (all: number[], changed: number[]) => {
  const touch = (identifier: number) => ({ identifier, pageX: identifier, pageY: 0 });
  const nativeEvent = { touches: all.map(touch), changedTouches: changed.map(touch) };
  return { nativeEvent } as unknown as GestureResponderEvent;
};

const begin = (all: number[], changed: number[]) => {
  const begun = event(all, changed);
  stageTouches.onStartShouldSetResponderCapture?.(begun);
  return begun;
};

it('gives a second finger to what lies under it, though Android names the first view', () => {
  const [left, right] = [addView('left'), addView('right')];
  under = [left.instance, right.instance];
  expect(offerTouches(begin([0], [0]), left.taker)).toBe(true);
  begin([0, 1], [1]);
  stageTouches.onTouchEnd?.(event([0], [1]));
  expect(heard).toEqual(['left takes', 'right takes', 'right lets go']);
});

it.each([
  ['the inner view first', () => addView('food', table().instance), ['food takes']],
  [
    'then those around it',
    () => addView('lid', table().instance, { takes: false }),
    ['lid refuses', 'table takes'],
  ],
  ['nothing below a button', () => ({ instance: buttonIn(table().instance) }), []],
  [
    'but what is around a closed one',
    () => ({ instance: buttonIn(table().instance, true) }),
    ['table takes'],
  ],
])('asks %s about a second finger', (_, lay, expected) => {
  under = [null, lay().instance];
  begin([0], [0]);
  begin([0, 1], [1]);
  expect(heard).toEqual(expected);
});

it('tells two thumbs that land in the same moment apart', () => {
  const [left, right] = [addView('left'), addView('right')];
  under = [left.instance, right.instance];
  // An iPhone tells each view of both.
  for (const { taker } of [left, right]) {
    expect(offerTouches(begin([0, 1], [0, 1]), taker)).toBe(true);
  }
  expect(heard).toEqual(['left takes', 'right takes']);
});

it('leaves a button its finger while another one touches the view around it', () => {
  const { taker, instance } = table();
  under = [buttonIn(instance), instance];
  begin([0], [0]);
  expect(offerTouches(begin([0, 1], [1]), taker)).toBe(false);
  expect(heard).toEqual(['table takes']);
});

it.each([
  ['a finger from beside', {}, ['tool takes']],
  ['no finger from a card above', { accessibilityViewIsModal: true }, []],
])('lets %s slide onto a view', (_, props, expected) => {
  addView('tool', null, { slideOn: true });
  under = [instanceOf({}, null, props)];
  stageTouches.onStartShouldSetResponder?.(begin([0], [0]));
  stageTouches.onTouchMove?.(event([0], [0]));
  expect(heard).toEqual(expected);
});
