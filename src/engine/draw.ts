/** A number from `least` up to, but not including, `most`. */
export const draw = (least: number, most: number): number => least + Math.random() * (most - least);

/** One of a list, or undefined of an empty one. */
export const drawOne = <Item>(items: readonly Item[]): Item | undefined =>
  items[Math.floor(Math.random() * items.length)];
