import type { DecorKind } from '../core/player';
import type { Words } from '../core/words';

export interface MoneyGift {
  kind: 'money';
  amount: number;
}

export interface GemGift {
  kind: 'gem';
  amount: number;
}

export interface DecorGift {
  kind: DecorKind;
  id: number;
}

export type Gift = MoneyGift | GemGift | DecorGift;

/** Every player finds these at Home, one after the other. The ids are saved with the player. */
export const redeemGifts: { id: number; name: Words; gift: Gift }[] = [
  { id: 1, name: { en: 'Welcome money', ko: '환영 머니' }, gift: { kind: 'money', amount: 1500 } },
  { id: 2, name: { en: 'Welcome gems', ko: '환영 보석' }, gift: { kind: 'gem', amount: 5 } },
];

/** What the code machines take, each once per player. */
export const codes: { code: string; gift: Gift; until?: string }[] = [
  { code: 'STRAWBERRY', gift: { kind: 'money', amount: 2000 } },
  { code: 'CRUNCH', gift: { kind: 'gem', amount: 10 } },
  { code: 'QUACK', gift: { kind: 'pet', id: 3 } },
  /** The store's code machine hints at this one. */
  { code: 'YUMMY', gift: { kind: 'money', amount: 1000 } },
  { code: 'OPENING', gift: { kind: 'money', amount: 5000 }, until: '2026-02-01' },
];
