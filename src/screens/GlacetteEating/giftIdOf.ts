/** The gift that a waiting link names: 1 to 15 digits, or nothing that can be opened. */
export const giftIdOf = (link: string): number | undefined => {
  const digits = /^gifticonId=(\d{1,15})$/.exec(link)?.[1];
  return digits ? Number(digits) : undefined;
};
