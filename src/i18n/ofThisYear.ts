const WRITTEN_IN = '2025';

/** The texts of a yearly event name the year of its first time. */
export const ofThisYear = (text: string): string =>
  text.replace(WRITTEN_IN, String(new Date().getFullYear()));
