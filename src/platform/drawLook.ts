import type { Look } from './contract';
import { ANY_LANGUAGE } from './fonts.web';

const load = async (address: string) => {
  const image = new Image();
  // Else the browser keeps what comes from another host away from the canvas.
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return image;
};

/** A look as a browser's canvas takes it, no larger than `side` pixels. */
export const drawLook = async (look: Look, side: number): Promise<HTMLCanvasElement> => {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: side, height: side });
  const context = canvas.getContext('2d');
  if (typeof look === 'object' && 'text' in look) {
    const font = `${0.75 * side}px ${ANY_LANGUAGE}`;
    await document.fonts.load(font, look.text);
    Object.assign(context ?? {}, { font, textAlign: 'center', textBaseline: 'middle' });
    context?.fillText(look.text, side / 2, side / 2);
    return canvas;
  }
  if (typeof look === 'object' && 'juiceOf' in look) {
    const image = await load(look.juiceOf);
    // From below the fruit's leaves.
    const [width, height] = [image.naturalWidth / 9, image.naturalHeight / 9];
    context?.arc(side / 2, side / 2, side / 2, 0, 2 * Math.PI);
    context?.clip();
    context?.drawImage(image, 4 * width, 5 * height, width, height, 0, 0, side, side);
    return canvas;
  }
  // The bundler turns a shipped picture into its address.
  const image = await load(typeof look === 'object' ? look.uri : String(look));
  const scale = Math.min(1, side / Math.max(image.naturalWidth, image.naturalHeight));
  canvas.width = Math.ceil(scale * image.naturalWidth);
  canvas.height = Math.ceil(scale * image.naturalHeight);
  context?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas;
};
