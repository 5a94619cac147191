import type { GemGift, MoneyGift } from './gifts';

/** The sections of the wheel on Home, from the one under the pointer anticlockwise. */
export const wheel: { id: number; sections: (MoneyGift | GemGift)[] } = {
  id: 1,
  sections: [
    { kind: 'money', amount: 100 },
    { kind: 'gem', amount: 1 },
    { kind: 'money', amount: 500 },
    { kind: 'money', amount: 300 },
    { kind: 'gem', amount: 3 },
    { kind: 'money', amount: 1000 },
  ],
};
