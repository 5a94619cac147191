import { CommonActions, StackActions } from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { connect, onNewDevice, rest, see } from '../../test/connect';
import { INITIAL } from '../contexts/AuthState';
import { fetchUserInfo } from '../contexts/fetchUserInfo';
import { navigationRef } from '../kit/navigationStack';
import type { PictureSource } from '../platform/contract';
import { Pictures } from '../platform/pictures';
import { sampleEvent } from '../screens/EventAttendance/sampleEvent';
import { homePictures } from '../screens/Home/homePictures';
import { App } from './App';
import { routes } from './routes';
import { samples } from './samples';

onNewDevice();

type Sources = readonly (PictureSource | null | undefined)[];

const sampleOf = async (screen: keyof typeof samples): Promise<object> => {
  const sample: unknown = samples[screen];
  return { ...(typeof sample === 'function' ? await sample() : sample) };
};

/** Its path, whatever the size in which it is asked for: the game's own server has only one. */
const nameOf = (picture: unknown) =>
  String(picture).replace(/^https?:\/\/[^/]+(\/cdn-cgi\/image\/[^/]+)?/, '');

const images = () => [...document.querySelectorAll('img')];
const pictureIn = (image: Element) => nameOf(image.getAttribute('src'));

/** A screen's elements, as they are when it opens. Styles are slow here: each is computed once. */
let seen = new WeakMap<Element, boolean>();
const isSeen = (element: Element): boolean => {
  const known = seen.get(element);
  if (known !== undefined) return known;
  const { display, opacity, visibility } = getComputedStyle(element);
  const { parentElement: parent } = element;
  const answer =
    display !== 'none' && opacity !== '0' && visibility !== 'hidden' && (!parent || isSeen(parent));
  seen.set(element, answer);
  return answer;
};

it('has fetched what each step of a game opens with', async () => {
  await connect('allGames', 'recap', 'christmasMarket', 'adventCalendar');
  render(<App />);
  await see('Start LIVE');
  for (const { load } of routes) await load?.();
  const player = {
    ...INITIAL,
    ...(await fetchUserInfo()).changes,
    eventAttendanceInfo: { ...sampleEvent(1), activateTodayReward: true as const },
  };

  /** By the screens themselves, while they are open. */
  let asked: Sources[] = [];
  const { preload, ahead } = Pictures;
  vi.spyOn(Pictures, 'preload').mockImplementation((sources) => {
    asked.push(sources);
    return preload(sources);
  });
  vi.spyOn(Pictures, 'ahead').mockImplementation((sources, use) => {
    asked.push(sources);
    return ahead(sources, use);
  });

  vi.spyOn(Element.prototype, 'checkVisibility').mockImplementation(function (this: Element) {
    return isSeen(this);
  });

  const missing: Record<string, string[]> = {};
  for (const game of new Set(routes.flatMap(({ getGames }) => getGames?.() ?? []))) {
    const fetched = new Set(homePictures(player).map(nameOf));
    const fetch = (sources: Sources) => {
      for (const source of sources) fetched.add(nameOf(source));
    };
    for (const [i, { screen, opens, ends }] of game.entries()) {
      const parameters = await sampleOf(screen);
      fetch(opens(i > 0 ? parameters : {}, player));
      const below = new Set(images());
      asked = [];
      seen = new WeakMap();
      await act(async () => navigationRef.dispatch(CommonActions.navigate(screen, parameters)));
      const holes = images().filter(
        (image) =>
          image.src && !below.has(image) && !fetched.has(pictureIn(image)) && isSeen(image),
      );
      if (holes.length > 0) missing[screen] = [...new Set(holes.map(pictureIn))];
      // The server's first answer names what the whole game shows.
      if (i === 0) await act(rest);
      fetch([...asked.flat(), ...ends(parameters, player)]);
      act(() => navigationRef.dispatch(StackActions.popTo('Home')));
    }
  }
  expect(missing).toEqual({
    // One of six, drawn by lot: nobody shall wait for the others.
    CatchPhotoGameLoading: [expect.stringMatching(/^catchPobbi\dP/)],
  });
  await rest();
});
