const toDataUrl = async (address: string): Promise<string> => {
  const file = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
};

const isFontFace = (rule: CSSRule): rule is CSSFontFaceRule => rule instanceof CSSFontFaceRule;

const nameOf = (family: string, range: string) =>
  (family + range).replace(/["'\s]/g, '').toLowerCase();

/**
 * The page's fonts as text for a picture, which can't fetch any. Only those files that the page has needed:
 * the letters of all languages would take seconds.
 */
export const embedFonts = async (): Promise<string> => {
  const needed = [...document.fonts]
    .filter(({ status }) => status === 'loaded')
    .map(({ family, unicodeRange }) => nameOf(family, unicodeRange));
  const rules = [...document.styleSheets]
    .flatMap(({ cssRules }) => [...cssRules])
    .filter(isFontFace)
    .filter(({ style }) =>
      needed.includes(
        nameOf(style.getPropertyValue('font-family'), style.getPropertyValue('unicode-range')),
      ),
    );
  const texts = rules.map(async ({ cssText, parentStyleSheet }) => {
    const [, address = ''] = /url\("?([^")]+)/.exec(cssText) ?? [];
    const base = parentStyleSheet?.href ?? document.baseURI;
    return cssText.replace(address, await toDataUrl(new URL(address, base).href));
  });
  return (await Promise.all(texts)).join('\n');
};
