import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { fakeFruit as anyFruit } from '../../../test/fakeFruit';
import type { KitchenFruit } from '../../api/KitchenInfo';
import { GameObject } from '../../engine/GameObject';
import { SCREEN_HEIGHT as H } from '../../kit/layout';
import { BubbleChat } from '../../play/show/chat/BubbleChat';
import { CharacterStatus } from '../../play/skewer/sticks/EaterEntity';
import { PICKED_SCALE } from '../../play/skewer/sticks/layOutFruits';
import { GlacetteStickStatus } from '../../play/skewer/sticks/StickEntity';
import { makeEatingEntities } from './EatingEntities';
import { GlacetteEatingManager } from './GlacetteEatingManager';

const { Default, Shine, Wang, Eating, AfterEating } = CharacterStatus;

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  GlacetteEatingManager.close();
  vi.useRealTimers();
});

/** It is eaten with the usual sound, which nobody has to fetch. */
const fakeFruit = (changes: Partial<KitchenFruit> = {}) =>
  anyFruit({ eatingSound: null, ...changes });

/** The skewers rest so far down the screen. */
const startShow = (fruits = [fakeFruit(), fakeFruit(), fakeFruit()], y = 0.65) => {
  const entities = makeEatingEntities(
    fruits,
    { cooldown: 1000, sticks: { x: 0.15, apart: 0.16, y } },
    new BubbleChat([], () => false, GlacetteEatingManager),
  );
  GlacetteEatingManager.start(entities, fruits, null);
  const { myCharacterEntity: streamer, glacetteStickEntities } = entities;
  const [stick, other] = glacetteStickEntities;
  if (!stick || !other) throw new Error('No sticks');

  const pass = (ms: number) => {
    for (let left = ms; left > 0; left -= 16) {
      streamer.update();
      for (const each of glacetteStickEntities) each.update(16);
      vi.advanceTimersByTime(16);
    }
  };
  /** Brings the next fruit so far below the mouth, in shares of the screen's height. */
  const hold = (gap: number) => {
    const { x, y } = streamer.mousePosition;
    // The stick stands upright below the mouth, held in its middle.
    for (let i = 0; i < 3; i += 1) {
      const target = stick.fruitInfoList[stick.currentTargetFruitIndex];
      const below = stick.y - (target?.pickedY ?? stick.y);
      stick.move(x, y + gap * H + below);
      stick.update(0);
    }
  };
  const pick = () => stick.pick(stick.x, stick.y);
  const eaten = () => fruits.length - stick.fruitList.length + stick.currentTargetFruitIndex;
  return { ...entities, streamer, stick, other, pass, hold, pick, eaten };
};

describe('a skewer held to the mouth', () => {
  it.each([
    { gap: 0.11, face: Shine },
    { gap: 0.06, face: Wang },
  ])('$gap screen heights away gives face $face', ({ gap, face }) => {
    const { streamer, pick, hold, pass, eaten } = startShow();
    pick();
    hold(gap);
    pass(500);
    expect(streamer.status).toBe(face);
    expect(eaten()).toBe(0);
  });

  it.each([
    { part: 'its tip', share: 0.5 },
    { part: 'its middle', share: 0 },
    { part: 'its lower end', share: -0.5 },
  ])('stays under the finger that holds it at $part', ({ share }) => {
    const { streamer, stick } = startShow();
    /** Where the touched part of the stick is drawn. */
    const touched = (length: number) => {
      const lean = GameObject.convertToRadian(stick.degree);
      return [stick.x + share * length * Math.sin(lean), stick.y - share * length * Math.cos(lean)];
    };
    const [x = 0, y = 0] = touched(stick.height);
    stick.pick(x, y);
    for (const finger of [
      [x, y],
      [x + 50, y - 20],
      [streamer.mousePosition.x, 0.5 * H],
    ] as const) {
      stick.move(...finger);
      expect(touched(PICKED_SCALE * stick.height).map(Math.round)).toEqual(finger.map(Math.round));
    }
  });

  it('is not eaten by a finger that only touches it', () => {
    // It rests before her mouth.
    const { streamer, stick, pass, eaten } = startShow(undefined, 0.5);
    stick.x = streamer.mousePosition.x;
    const { x, y } = stick;
    stick.pick(x, y);
    stick.move(x + 1, y);
    pass(500);
    expect([eaten(), streamer.status]).toEqual([0, Wang]);
    stick.move(x, y - 0.011 * H);
    pass(32);
    expect(eaten()).toBe(1);
  });

  it.each([
    { way: 'slowly', step: 0.01 },
    { way: 'in one frame', step: 0.4 },
  ])('does not turn over when it is pushed up past the mouth $way', ({ step }) => {
    const { streamer, stick, pick } = startShow();
    pick();
    const { x, y } = streamer.mousePosition;
    for (let below = 0.2; below > -0.21; below -= step) stick.move(x + 1, y + below * H);
    expect(Math.abs(stick.degree)).toBeLessThan(10);
    stick.move(x + 0.1 * H, y + 0.3 * H);
    expect(stick.degree).toBeLessThan(-10);
  });

  it('is bitten at once, and again only after the chewing and with an open mouth', () => {
    const { streamer, pick, hold, pass, eaten } = startShow();
    pick();
    hold(0);
    pass(32);
    expect(eaten()).toBe(1);
    expect(streamer.status).toBe(Eating);
    hold(0);
    pass(1100);
    expect(eaten()).toBe(1);
    expect(streamer.status).toBe(Wang);
    pass(150);
    expect(eaten()).toBe(2);
  });

  it('goes back to its place, and what is left moves up to the tip', () => {
    const fruits = [1, 2, 3].map((id) => fakeFruit({ id }));
    const { stick, pick, hold, pass } = startShow(fruits);
    pick();
    hold(0);
    pass(32);
    stick.unPick();
    expect(stick).toMatchObject({ ...stick.initialPosition, degree: 10, isArranged: true });
    expect(stick.fruitList.map(({ id }) => id)).toEqual([2, 1]);
    expect(stick.fruitInfoList[0]?.top).toBe(-(stick.fruitInfoList[0]?.height ?? 0) / 2);
  });

  it('puts the bare end of its stick into the mouth, and shows all of it at rest', () => {
    const { stick, pick, hold, pass } = startShow();
    const shorten = vi.fn();
    const nothing = () => {};
    stick.setCmp({
      containerRef: null,
      showPickAnim: nothing,
      showUnpickAnim: nothing,
      disableResponder: nothing,
      showStick: nothing,
      shorten,
    });
    pick();
    hold(0);
    stick.render();
    expect(shorten).not.toHaveBeenCalled();
    pass(32);
    hold(0);
    stick.render();
    const beyond = stick.fruitInfoList[1]?.top ?? 0;
    expect(shorten.mock.lastCall?.[0]).toBeGreaterThan(beyond);
    expect(shorten.mock.lastCall?.[0]).toBeLessThan(0.3 * stick.height);
    stick.unPick();
    stick.render();
    expect(shorten).toHaveBeenLastCalledWith(0);
  });

  it('loses nothing when it is let go before the mouth closes', () => {
    const { stick, pick, hold, pass, eaten } = startShow();
    pick();
    hold(0);
    pass(32);
    hold(0);
    pass(1050);
    stick.unPick();
    pass(1000);
    expect(eaten()).toBe(1);
  });

  it('leaves the face of the last fruit, if that has one', () => {
    const { streamer, stick, pick, hold, pass } = startShow([
      fakeFruit({ afterEatingImage: null }),
      fakeFruit({ afterEatingImage: 'sour.png' }),
    ]);
    const faces: unknown[] = [];
    streamer.setCmp({
      containerRef: null,
      setCurrentFace: (face) => faces.push(face),
      showBiteAnim: () => {},
      showEnterAnim: () => {},
    });
    for (const status of [AfterEating, Default]) {
      pick();
      hold(0);
      pass(32);
      stick.unPick();
      expect(streamer.status).toBe(status);
    }
    expect(faces).toContain('sour.png');
  });
});

describe('the last fruit', () => {
  it('ends the stick, which goes when it is let go and can never be taken again', () => {
    const { streamer, stick, pick, hold, pass } = startShow([fakeFruit()]);
    pick();
    hold(0);
    pass(1200);
    expect(stick.status).toBe(GlacetteStickStatus.END);
    expect(streamer.status).toBe(Shine);
    stick.unPick();
    expect(stick.status).toBe(GlacetteStickStatus.REMOVED);
    expect(pick()).toBe(false);
  });

  it('of the second stick calls the sponsor', () => {
    const { sponsorEntity, glacetteStickEntities, pass } = startShow([fakeFruit()]);
    const showPhoneAnim = vi.fn();
    sponsorEntity.setCmp({ containerRef: null, showPhoneAnim });
    const calls = glacetteStickEntities.map((stick) => {
      stick.pick(stick.x, stick.y);
      stick.eatOneFood();
      stick.unPick();
      pass(16);
      return showPhoneAnim.mock.calls.length;
    });
    expect(calls).toEqual([0, 1, 1, 1, 1]);
  });
});

it('a second finger takes the skewer out of the first one', () => {
  const { stick, other, pick } = startShow();
  pick();
  other.pick(other.x, other.y);
  stick.move(0, 0);
  stick.unPick();
  expect(stick).toMatchObject(stick.initialPosition);
  expect(GlacetteEatingManager.pickedStick).toBe(other);
});
