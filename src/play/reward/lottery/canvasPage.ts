import { PixelRatio } from 'react-native';

interface CanvasPageOptions {
  title: string;
  width: number;
  height: number;
  /** Markup that lies below the canvas, from the same corner. */
  below?: string;
  /**
   * What the strokes do. It finds `canvas`, its drawing context `pen` and the game's `sendToGame`,
   * and leaves `start`, `move` and `end` behind: functions of a point on the canvas. `end` also hears
   * whether the system took the stroke away.
   */
  script: string;
}

/** A finger hides what lies below it, a mouse doesn't. */
const ABOVE_FINGER = 20;

/**
 * A page with a canvas to draw on or to rub off. One pointer at a time, mouse and finger alike, and a
 * stroke that the system takes away ends like any other.
 */
export const canvasPage = ({ title, width, height, below = '', script }: CanvasPageOptions) => `
<!doctype html>
<html>
<head>
<title>${title}</title>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>
  html, body { margin: 0; overflow: hidden; background: transparent; }
  body { -webkit-touch-callout: none; -webkit-user-select: none; user-select: none; }
  body, canvas { position: absolute; left: 0; top: 0; width: ${width}px; height: ${height}px; }
  canvas { touch-action: none; }
</style>
</head>
<body>
${below}
<canvas></canvas>
<script>
  const canvas = document.querySelector('canvas');
  const sharpness = ${PixelRatio.get()};
  canvas.width = ${width} * sharpness;
  canvas.height = ${height} * sharpness;
  const pen = canvas.getContext('2d');
  pen.scale(sharpness, sharpness);
  pen.imageSmoothingQuality = 'high';
  ${script}

  let pointer = null;
  const pointOf = (event) => {
    const { left, top } = canvas.getBoundingClientRect();
    const lift = event.pointerType === 'mouse' ? 0 : ${ABOVE_FINGER};
    return { x: event.clientX - left, y: event.clientY - top - lift };
  };
  const finish = (event) => {
    if (event.pointerId !== pointer) return;
    pointer = null;
    end(pointOf(event), event.type === 'pointercancel');
  };
  canvas.addEventListener('pointerdown', (event) => {
    event.preventDefault();
    if (pointer !== null || event.button !== 0) return;
    pointer = event.pointerId;
    canvas.setPointerCapture(pointer);
    start(pointOf(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    if (event.pointerId === pointer) move(pointOf(event));
  });
  canvas.addEventListener('pointerup', finish);
  canvas.addEventListener('pointercancel', finish);
  // A finger that rests would open a menu, and lose its stroke.
  window.addEventListener('contextmenu', (event) => event.preventDefault());
</script>
</body>
</html>`;
