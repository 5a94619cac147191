import type * as Contract from './contract';
import { embedFonts } from './embedFonts';

/** What a browser says when the player has closed the sheet. */
const isClosed = ({ name }: Error) => name === 'AbortError';

const download = (address: string, name: string) => {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  return true;
};

const PICTURE = 'glacette.png';
/** Stands for a picture that can't be had: it mustn't keep the others from being shared. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

export const Share: Contract.Share = {
  async text(text, url) {
    if (!navigator.canShare?.({ text, url })) return false;
    return navigator.share({ text, url }).then(() => true, isClosed);
  },
  async capture(view) {
    // Few players share a picture, so the others needn't load this.
    const { toPng } = await import('html-to-image');
    const fontEmbedCSS = await embedFonts();
    const draw = () =>
      toPng(view as unknown as HTMLElement, {
        pixelRatio: 2,
        imagePlaceholder: NOTHING,
        fontEmbedCSS,
      });
    // Safari doesn't wait for the pictures inside a picture. The second time it has them.
    if (navigator.vendor.startsWith('Apple')) await draw();
    return draw();
  },
  /** Where a browser has no share sheet for pictures, the player gets the file. */
  async file(address) {
    const picture = await (await fetch(address)).blob();
    const files = [new File([picture], PICTURE, { type: picture.type })];
    if (!navigator.canShare?.({ files })) return download(address, PICTURE);
    return navigator.share({ files }).then(
      () => true,
      // Else the picture took longer than a browser waits after a touch.
      (error) => isClosed(error) || download(address, PICTURE),
    );
  },
};
