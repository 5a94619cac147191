import { useImperativeHandle, useRef } from 'react';
import { PixelRatio } from 'react-native';
import type * as Contract from './contract';
import { HtmlPage } from './HtmlPage';

const page = (width: number, height: number, brush: number) => `
<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<style>
  html, body { margin: 0; overflow: hidden; background: transparent; }
  canvas { display: block; width: ${width}px; height: ${height}px; }
</style>
<canvas></canvas>
<script>
  const canvas = document.querySelector('canvas');
  const sharpness = ${PixelRatio.get()};
  canvas.width = ${width} * sharpness;
  canvas.height = ${height} * sharpness;
  const pen = canvas.getContext('2d');
  pen.scale(sharpness, sharpness);
  const show = (source) => {
    const image = new Image();
    image.onload = () => {
      pen.drawImage(image, 0, 0, ${width}, ${height});
      pen.globalCompositeOperation = 'destination-out';
      pen.lineWidth = ${brush};
      pen.lineCap = 'round';
      sendToGame('ready');
    };
    image.onerror = () => setTimeout(show, 3000, source);
    image.src = source;
  };
  const wipe = ([fromX, fromY, toX, toY]) => {
    pen.beginPath();
    pen.moveTo(fromX, fromY);
    pen.lineTo(toX, toY);
    pen.stroke();
  };
  window.addEventListener('message', ({ data }) => {
    const { source, stroke } = JSON.parse(data);
    if (source) show(source);
    else wipe(stroke);
  });
  sendToGame('open');
</script>`;

/** The address goes there as a message, never as part of the page. */
export const WipedPicture = ({
  ref,
  source,
  brush,
  onReady,
  width,
  height,
}: Contract.WipedPictureProps) => {
  const html = useRef<Contract.HtmlPageHandle>(null);
  const post = (message: object) => html.current?.post(JSON.stringify(message));
  useImperativeHandle(ref, () => ({
    wipe: (from, to) => post({ stroke: [from.x, from.y, to.x, to.y] }),
  }));
  return (
    <HtmlPage
      ref={html}
      html={page(width, height, brush)}
      onMessage={(message) => (message === 'open' ? post({ source }) : onReady())}
      style={{ position: 'absolute', left: 0, top: 0, width, height, pointerEvents: 'none' }}
    />
  );
};
