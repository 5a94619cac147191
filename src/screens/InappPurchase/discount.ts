interface Priced {
  price: number;
  fakePrice: number;
}

export const isReduced = ({ price, fakePrice }: Priced) => fakePrice > price;

/** Whole percents, never more than it is. */
export const percentOff = ({ price, fakePrice }: Priced) =>
  Math.floor(Math.round(((fakePrice - price) / fakePrice) * 10_000) / 100);
