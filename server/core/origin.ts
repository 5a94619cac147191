/** A picture's or sound's path in an answer: alone, in a list with commas, or in JSON text. */
const PATH = /(?<=["',]\s?)\/[^"',\\\s]+\.(?:png|webp|gif|jpg|svg|mp3|wav)\b/g;

/** Records store paths; what leaves the server holds whole addresses. */
export const withOrigin = (json: string, origin: string): string =>
  json.replace(PATH, (path) => origin + path);
