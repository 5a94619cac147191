import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { Back } from './back';
import { DialogLayer, Dialogs } from './dialogs';
import { Sounds } from './sounds';

const show = (title: string, calls: string[], isDismissable = true) =>
  act(() =>
    Dialogs.show({
      title,
      buttons: [{ text: `${title}!`, onPress: () => calls.push(title) }],
      onDismiss: isDismissable ? () => calls.push(`no ${title}`) : undefined,
    }),
  );

it('shows one after the other, and runs exactly one action of each', () => {
  const calls: string[] = [];
  const open = vi.spyOn(Sounds, 'open');
  render(<DialogLayer />);
  show('stay', calls);
  show('leave', calls);
  expect(screen.queryByText('leave')).toBeNull();

  const button = screen.getByText('stay!');
  fireEvent.click(button);
  fireEvent.click(button);
  expect(calls).toEqual(['stay']);
  expect(open).toHaveBeenCalledWith('tap.mp3', expect.anything());

  act(() => Back.press());
  expect(calls).toEqual(['stay', 'no leave']);
  expect(screen.queryByText('leave')).toBeNull();
});

it('keeps the back key from everybody else while it must be answered', () => {
  const goBack = vi.fn(() => true);
  const off = Back.handle(goBack);
  render(<DialogLayer />);
  show('answer', [], false);
  act(() => Back.press());
  expect(goBack).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('answer!'));
  Back.press();
  expect(goBack).toHaveBeenCalledOnce();
  off();
});
