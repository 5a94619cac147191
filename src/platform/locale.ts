/** From a language tag such as "zh-Hant-TW". Android still calls Indonesian "in". */
export const readLocale = (tag: string): { language: string; country: string } => {
  const [language = '', ...rest] = tag.split(/[-_]/);
  const country = rest.find((part) => /^([A-Za-z]{2}|\d{3})$/.test(part))?.toUpperCase();
  const script = rest.find((part) => part.length === 4)?.toLowerCase();
  const byScript = { hant: 'TW', hans: 'CN' }[script ?? ''];
  return { language: language === 'in' ? 'id' : language, country: country ?? byScript ?? '' };
};

export const timeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

export const utcOffset = () => new Date().getTimezoneOffset() / 60;
