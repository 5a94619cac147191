import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { fakeAuth } from '../../../../test/fakeAuth';
import { fakeFruit } from '../../../../test/fakeFruit';
import { KitchenAPI } from '../../../api/KitchenAPI';
import { AuthContext, BalanceContext } from '../../../contexts/AuthContext';
import { DialogLayer } from '../../../platform/dialogs';
import { Reports } from '../../../platform/reports';
import { PurchaseModal } from './PurchaseModal';

afterEach(() => vi.restoreAllMocks());

const fruit = fakeFruit({ id: 7, price: 300, owned: false });

const open = ({ money = 300 } = {}) => {
  const changes = { money: 0 };
  const onOwned = vi.fn();
  const setUserCoinAmount = (next: unknown) => {
    changes.money += typeof next === 'function' ? next(0) : 0;
  };
  render(
    <AuthContext value={fakeAuth({ setUserCoinAmount })}>
      <BalanceContext value={{ userCoinAmount: money, userGemAmount: 0 }}>
        <PurchaseModal fruitToPurchase={fruit} onOwned={onOwned} onClose={() => {}} />
      </BalanceContext>
      <DialogLayer />
    </AuthContext>,
  );
  const press = (times = 1) =>
    act(async () => {
      for (let i = 0; i < times; i += 1) fireEvent.click(screen.getByLabelText('Buy, 300 Money'));
    });
  /** Dialogs outlive a screen, so each is closed. They lie above the card, which may have a button too. */
  const readAndConfirm = (text: string) => {
    screen.getByText(text);
    for (const button of screen.getAllByText('Confirm').slice(-1)) fireEvent.click(button);
  };
  return { changes, onOwned, press, readAndConfirm };
};

describe('buying a fruit', () => {
  it.each([
    { statusCode: 201, owned: true, paid: -300, reports: 2, says: 'Purchased Strawberry' },
    { statusCode: 401, owned: false, paid: 0, reports: 0, says: 'Insufficient Money' },
    { statusCode: 402, owned: true, paid: 0, reports: 0, says: 'You already own this item' },
    { statusCode: 403, owned: false, paid: 0, reports: 0, says: 'Purchase Unavailable' },
  ])('with the answer $statusCode says "$says"', async (answer) => {
    const { statusCode, owned, paid, reports, says } = answer;
    // The server may leave the fruit out of its answer.
    vi.spyOn(KitchenAPI, 'buyFruit').mockResolvedValue({ statusCode });
    const events = [vi.spyOn(Reports, 'event'), vi.spyOn(Reports, 'attribution')];
    const { changes, onOwned, press, readAndConfirm } = open();
    await press();
    readAndConfirm(says);
    expect(onOwned.mock.calls).toEqual(owned ? [[7]] : []);
    expect(changes.money).toBe(paid);
    expect(events.flatMap((spy) => spy.mock.calls)).toHaveLength(reports);
  });

  it('sends one request for a double press, and may be tried again after a failure', async () => {
    const buyFruit = vi.spyOn(KitchenAPI, 'buyFruit').mockRejectedValue(new Error('API Error'));
    const { onOwned, press, readAndConfirm } = open();
    await press(2);
    expect(buyFruit).toHaveBeenCalledTimes(1);
    readAndConfirm('Oops, an error occurred');
    buyFruit.mockResolvedValue({ statusCode: 201 });
    await press();
    expect(onOwned).toHaveBeenCalledWith(7);
  });

  it('asks nobody when the player has too little money', async () => {
    const buyFruit = vi.spyOn(KitchenAPI, 'buyFruit');
    const { press, readAndConfirm } = open({ money: 299 });
    await press();
    readAndConfirm('Please purchase money in the store.');
    expect(buyFruit).not.toHaveBeenCalled();
  });
});
