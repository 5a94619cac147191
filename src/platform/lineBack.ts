import type { Off } from './contract';
import { Device } from './device';
import { Listeners } from './Listeners';

/** So long nothing came before an answer that tells of a line, in ms. */
const SILENCE = 4000;

const listeners = new Listeners();
let lastAnswer = 0;

/** A clock that was set back tells nothing of the line. */
const silence = () => Math.abs(Date.now() - lastAnswer);

/**
 * For whatever has come over the line. Most tunnels are none for a browser: so the first answer after a
 * silence lets all that failed meanwhile try again, but not every answer, or else what always fails would
 * never rest.
 */
export const noteAnswer = (): void => {
  const isFirst = silence() > SILENCE;
  lastAnswer = Date.now();
  if (isFirst) listeners.tell();
};

/** Something has just come, however slowly. */
export const isLineAlive = (): boolean => silence() < SILENCE;

/** The line is back after a while without any, as far as anybody can tell. */
export const onLineBack = (listener: () => void): Off => {
  const offs = [Device.onOnline(listener), listeners.add(listener)];
  return () => {
    for (const off of offs) off();
  };
};
