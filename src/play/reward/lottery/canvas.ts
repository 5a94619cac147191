import type { StampEvent } from '../../../api/StampEventAPI';
import { canvasPage } from './canvasPage';
import { inMarkup, inScript } from './written';

/** Where the prize lies on the ticket, in percent of the ticket. */
export interface PrizeOnTicket {
  width: number;
  height: number;
  /** Below the ticket's middle. */
  lowered: number;
}

/** How much a finger rubs off. */
const RADIUS = 20;
const FADE_S = 0.5;

/** A scratch ticket. It says "stop" when the finger is lifted, however little was scratched. */
export const canvas = (
  rewardImage: string,
  { drawTicketFront, drawTicketBack }: StampEvent,
  { width, height }: { width: number; height: number },
  prize: PrizeOnTicket,
) =>
  canvasPage({
    title: 'Scratch Card',
    width,
    height,
    below: `
<style>
  img { position: absolute; left: 0; top: 0; }
  #back { width: 100%; height: 100%; }
  #prize {
    visibility: hidden;
    object-fit: contain;
    left: ${(100 - prize.width) / 2}%;
    top: ${(100 - prize.height) / 2 + prize.lowered}%;
    width: ${prize.width}%;
    height: ${prize.height}%;
  }
</style>
<img id="back" alt="" src="${inMarkup(drawTicketBack)}">
<img id="prize" alt="" src="${inMarkup(rewardImage)}">`,
    script: `
  const front = new Image();
  front.onload = () => pen.drawImage(front, 0, 0, ${width}, ${height});
  front.src = ${inScript(drawTicketFront)};
  const move = ({ x, y }) => {
    pen.globalCompositeOperation = 'destination-out';
    pen.lineWidth = ${2 * RADIUS};
    pen.lineCap = 'round';
    pen.lineTo(x, y);
    pen.stroke();
    pen.beginPath();
    pen.moveTo(x, y);
  };
  const start = ({ x, y }) => {
    document.querySelector('#prize').style.visibility = 'visible';
    pen.beginPath();
    pen.moveTo(x, y);
    // A line without length leaves no dot.
    move({ x: x + 0.1, y });
  };
  const end = () => {
    canvas.style.transition = 'opacity ${FADE_S}s linear, visibility 0s ${FADE_S}s';
    canvas.style.opacity = 0;
    canvas.style.visibility = 'hidden';
    sendToGame('stop');
  };`,
  });
