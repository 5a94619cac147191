/** A picture's or sound's path: alone, in a list with commas, or in JSON text. */
const PATH = /(?<=^|["',]\s?)\/[^"',\\\s]+\.(?:png|webp|gif|jpg|svg|mp3|wav)\b/g;

/** Fields with the words of players and viewers: what looks like a path there is none. */
const WORDS = ['creatorName', 'viewerName', 'nickname', 'content', 'email'];

/** Records store paths; what leaves the server holds whole addresses. */
export const withOrigin = (answer: object, origin: string): string =>
  JSON.stringify(answer, (key, value) =>
    typeof value === 'string' && !WORDS.includes(key)
      ? value.replace(PATH, (path) => origin + path)
      : value,
  );
