import { CommonActions, StackActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { connect, onNewDevice, rest, see } from '../../test/connect';
import { placeOf } from '../kit/navigation';
import { getNavigationStack, navigationRef } from '../kit/navigationStack';
import { Back } from '../platform/back';
import { App } from './App';
import { routes } from './routes';
import { samples } from './samples';

onNewDevice();

/** What the back key does on a screen that has just opened. */
const press = () => {
  const [...before] = getNavigationStack();
  act(() => void Back.press());
  if (screen.queryByText('Done for today?')) return 'asks to quit';
  if (screen.queryByText(/you won't be eligible for rewards/)) return 'warns of a lost reward';
  if (screen.queryByRole('alert')) return 'asks';
  return getNavigationStack().length < before.length ? 'leaves' : 'does nothing';
};

it('answers the back key by one rule on every screen', async () => {
  await connect();
  render(<App />);
  await see('Start LIVE');
  const answers: Record<string, string[]> = {};
  for (const { name, load } of routes) {
    await load?.();
    const sample: unknown = (samples as Record<string, unknown>)[name];
    const parameters = typeof sample === 'function' ? await sample() : sample;
    const [place, given] = placeOf(name, parameters);
    await act(async () => navigationRef.dispatch(CommonActions.navigate(place, given)));
    const answer = press();
    answers[answer] = [...(answers[answer] ?? []), name];
    act(() => {
      if (screen.queryByRole('alert')) Back.press();
      navigationRef.dispatch(StackActions.popTo('Home'));
    });
  }
  expect(answers).toEqual({
    'asks to quit': ['Home', 'GlacetteEating'],
    asks: [
      'GrillFireRevamp',
      'GrillMergedFoodBBQ',
      'GrillEating',
      'RecapIntro',
      'RecapAnimation',
      'ConvenienceStand',
      'ConvenienceCheckout',
      'ConvenienceEating',
      'LunchEating',
      'HotSpring',
      'ChristmasStand',
      'ChristmasPackage',
      'ChristmasEating',
      'LunchBeverage',
      'LunchDispenser',
      'GrillMatch',
      'ParfaitWhippedCream',
      'ParfaitEating',
      'ParfaitDeco',
      'ParfaitIcecream',
      'MiniMartStand',
      'MiniMartCheckout',
      'MiniMartEating',
    ],
    'warns of a lost reward': [
      'FanSignGamePlay',
      'CollabEating',
      'CollabResult',
      'CatchPhotoGame',
      'GrillResult',
      'PuzzleEating',
      'Delivery',
      'ChristmasResult',
      'LunchResult',
      'ParfaitResult',
      'MiniMartResult',
    ],
    // Nothing has begun yet, or a quick game has.
    leaves: [
      'Goodbye',
      'Setting',
      'Shop',
      'TycoonGame',
      'FanSignGameIntro',
      'Inquiry',
      'CollabEntering',
      'InappPurchase',
      'GemDraw',
      'MoleGame',
      'MoleGamePoppingTime',
      'MoleGameResult',
      'CategorizeGame',
      'CategorizeGameResult',
      'CatchPhotoGameLoading',
      'CatchPhotoGameResult',
      'RecapResult',
      'Puzzle',
      'AdventCalendar',
      'HotSpringLobby',
      'HotSpringLoading',
      'LunchScoop',
      'GrillScoop',
      'ParfaitStack',
    ],
    'does nothing': [
      'Kitchen',
      'Sugar',
      'TycoonGameReward',
      'FanSignGameResult',
      'CollabKitchen',
      'CollabSugar',
      // It shows the award first.
      'RecapShare',
      'PuzzleResult',
      // The phone still slides in.
      'DeliveryOrder',
      // It stands in place of Home.
      'EventAttendance',
    ],
  });
  await rest();
});
