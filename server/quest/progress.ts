import { type DecorKind, memory, type Player } from '../core/player';
import { owns } from '../decor/wardrobe';
import { type QuestStep, quest } from './quest';

export const questOf = memory('quest', () => ({
  /** Steps whose reward was taken. */
  received: [] as number[],
  /** Steps that were done and wait for that. */
  done: [] as number[],
}));

export const currentStep = (player: Player): QuestStep | undefined =>
  quest.find(({ id }) => !questOf(player).received.includes(id));

const SHOP: DecorKind[] = ['character', 'background', 'desk', 'deskItem', 'pet'];
const isDecor = (area: string): area is DecorKind => SHOP.some((kind) => kind === area);

/** What the player has counts whenever it came; what the player does counts from the step on. */
export const isDone = (player: Player, { id, area, type, targets = [] }: QuestStep): boolean => {
  if (questOf(player).done.includes(id)) return true;
  if (type === 'setProfile') return player.profile !== null;
  return isDecor(area) && type === 'buy' && targets.some((target) => owns(player, area, target));
};

/**
 * Tells the quest what the player has just done, and with which things: the fruits of a skewer, the
 * foods that were eaten.
 */
export const noteDone = (
  player: Player,
  area: QuestStep['area'],
  type: QuestStep['type'],
  things: readonly number[] = [],
) => {
  const step = currentStep(player);
  if (step?.area !== area || step.type !== type) return;
  if (step.targets && !step.targets.some((target) => things.includes(target))) return;
  questOf(player).done.push(step.id);
};
