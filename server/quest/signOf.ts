import type { QuestStep } from './quest';

/** Tasks that look the same wherever they are done. The others have a sign for their area. */
const SIGNS: { [Type in QuestStep['type']]?: string } = {
  chat: 'chat',
  mission: 'mission',
  gift: 'gift',
  promoCode: 'promoCode',
};

/** The picture that says what to do. */
export const signOf = ({ area, type }: Pick<QuestStep, 'area' | 'type'>) => {
  const name = (SIGNS[type] ?? area).replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);
  return `/content/quests/${name}.webp`;
};
