/** 1234567 becomes "1,234,567", in every language. */
export const addCommas = (amount: number): string =>
  String(amount).replace(/\B(?=(\d{3})+$)/g, ',');
