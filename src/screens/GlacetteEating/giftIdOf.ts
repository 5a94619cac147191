/** The gift's number in a link, in either of its two forms: 1 to 15 digits. */
export const giftIdOf = (link: string): number | undefined => {
  const id = /gifticonId[/=](\d{1,15})(?!\d)/.exec(link)?.[1];
  return Number(id) || undefined;
};
