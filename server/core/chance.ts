/** `random` gives numbers from 0 up to, but not including, 1. */
type Random = () => number;

export const pick = <Item>(items: readonly Item[], random: Random): Item => {
  const item = items[Math.floor(random() * items.length)];
  if (item === undefined) throw new Error('Nothing to pick from');
  return item;
};

/** `count` different ones in a random order; all of them when there are no more. */
export const draw = <Item>(items: readonly Item[], count: number, random: Random): Item[] => {
  const rest = [...items];
  const drawn: Item[] = [];
  while (drawn.length < count && rest.length > 0) {
    drawn.push(...rest.splice(Math.floor(random() * rest.length), 1));
  }
  return drawn;
};

/** One of them: `chance` says how often it comes beside the others. */
export const drawByChance = <Prize extends { chance: number }>(
  prizes: readonly Prize[],
  random: Random,
): Prize => {
  let left = random() * prizes.reduce((sum, { chance }) => sum + chance, 0);
  for (const prize of prizes) {
    left -= prize.chance;
    if (left < 0) return prize;
  }
  throw new Error('The chances have no end');
};
