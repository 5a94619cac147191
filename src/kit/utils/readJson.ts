/** What a text of the server holds. Null for nothing, and for what can't be read: no screen may hang on a record. */
export const readJson = (text: string | null | undefined): unknown => {
  try {
    return JSON.parse(text || 'null');
  } catch {
    return null;
  }
};
