import type { FloatingAdInfo } from '../../src/api/records';
import type { GemGift, MoneyGift } from '../presents/gifts';

interface Wheel extends FloatingAdInfo {
  /** How often a player may turn it. */
  spinsPerDay: number;
  /** From the one under the pointer anticlockwise, as its picture shows them. */
  sections: (MoneyGift | GemGift)[];
}

/** Somebody walks through Home with it. */
export const wheel: Wheel = {
  id: 1,
  moveCharacterImage: '/content/wheel/character.webp',
  frameImagePath: '/content/wheel/frame.webp',
  rouletteImagePath: '/content/wheel/wheel.webp',
  buttonColor: '#FF54AF',
  spinsPerDay: 10,
  sections: [
    { kind: 'money', amount: 100 },
    { kind: 'gem', amount: 1 },
    { kind: 'money', amount: 500 },
    { kind: 'money', amount: 300 },
    { kind: 'gem', amount: 3 },
    { kind: 'money', amount: 1000 },
  ],
};
