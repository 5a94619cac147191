import { fireEvent, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { connect, onNewDevice, rest, see, until } from '../../../test/connect';
import { App } from '../../app/App';
import { navigationRef } from '../../kit/navigationStack';

onNewDevice();

const INK = 'data:image/png;base64,';

it('begins the meeting with the first stroke, whatever is drawn before it opens', async () => {
  await connect('allGames');
  render(<App />);
  fireEvent.click(await see('Fan Sign'));
  const pad = await until('the pad', () => document.querySelector('iframe'));
  const source = pad.contentWindow;
  for (const data of [`${INK}first`, `${INK}second`]) {
    window.dispatchEvent(new MessageEvent('message', { source, data }));
    await rest();
  }
  const meeting = await until('the meeting', () => {
    const route = navigationRef.getCurrentRoute();
    return route?.name === 'FanSignGamePlay' ? route : undefined;
  });
  expect(meeting.params).toMatchObject({ signImage: `${INK}first` });
  await rest();
});
