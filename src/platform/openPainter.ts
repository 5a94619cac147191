import { type Order, playFlights } from './playFlights';

type Layer = Omit<Extract<Order, { canvas: unknown }>, 'canvas'>;

export interface Painter {
  tell(order: Order): void;
  paintOn(canvas: HTMLCanvasElement, layer: Layer): void;
  /** Whatever flies under this name looks like this. */
  show(picture: string, drawn: HTMLCanvasElement): void | Promise<void>;
}

/** On a thread of its own, where nothing that the game does holds it up. */
const openThread = (): Painter => {
  const text = `const take = (${playFlights})(); onmessage = ({ data }) => take(data)`;
  const script = new Blob([text], { type: 'text/javascript' });
  const worker = new Worker(URL.createObjectURL(script));
  return {
    tell: (order) => worker.postMessage(order),
    paintOn(canvas, layer) {
      const offscreen = canvas.transferControlToOffscreen();
      worker.postMessage({ ...layer, canvas: offscreen }, [offscreen]);
    },
    async show(picture, drawn) {
      const bitmap = await createImageBitmap(drawn);
      worker.postMessage({ picture, bitmap }, [bitmap]);
    },
  };
};

/** Older browsers paint on the page alone. */
const openOnPage = (): Painter => {
  const tell = playFlights();
  return {
    tell,
    paintOn: (canvas, layer) => tell({ ...layer, canvas }),
    show: (picture, bitmap) => tell({ picture, bitmap }),
  };
};

export const openPainter = (): Painter =>
  'Worker' in globalThis && 'transferControlToOffscreen' in HTMLCanvasElement.prototype
    ? openThread()
    : openOnPage();
