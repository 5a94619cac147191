interface Weighted {
  weight?: number;
}

const weightOf = ({ weight }: Weighted) => weight || 1;

/** One of a list, the likelier the more it weighs: 1 where it doesn't say so. Undefined of an empty list. */
export const drawByWeight = <Item extends Weighted>(items: readonly Item[]): Item | undefined => {
  let left = Math.random() * items.reduce((sum, item) => sum + weightOf(item), 0);
  return items.find((item) => {
    left -= weightOf(item);
    return left < 0;
  });
};
