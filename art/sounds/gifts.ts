/** A gift on its way: steps, magic, and the stamp that says it has arrived. */
import {
  at,
  bubble,
  GLASS,
  hiss,
  mix,
  note,
  ring,
  room,
  STEEL,
  tone,
  WOOD,
} from './synth/index.ts';

/** Soft paws on a cloud, with a bell on the collar that rings at every second step. */
export const walking = () => {
  const steps = Array.from({ length: 11 }, (_, i) => {
    const [time, side] = [i * 0.27, i % 2 ? 0.25 : -0.25];
    const fading = 1 - (i / 11) * 0.25;
    return [
      at(
        time,
        tone({ length: 0.09, pitch: i % 2 ? 360 : 410, to: 210, decay: 0.022 }),
        0.8 * fading,
        side,
      ),
      at(
        time,
        hiss({ length: 0.06, pitch: 1100, sharp: 1.2, attack: 0.003, decay: 0.014 }),
        0.5 * fading,
        side,
      ),
      ...(i % 2 ? [] : [at(time + 0.02, ring(note(i % 4 ? 'E7' : 'G7'), GLASS), 0.16, side)]),
    ];
  });
  return room(mix(steps.flat()), 0.18);
};

/** Air is drawn in, a puff, and stars fall out of the cloud. */
export const change = () => {
  const stars = ['C7', 'E7', 'G7', 'D7', 'B6', 'G7', 'C8'].map((name, i) =>
    at(0.34 + i * 0.075, ring(note(name), STEEL), 0.3 - i * 0.025, i % 2 ? 0.5 : -0.5),
  );
  return room(
    mix([
      at(0, hiss({ length: 0.3, pitch: 500, to: 3400, sharp: 1.6, attack: 0.26 }), 0.5),
      at(0.27, tone({ length: 0.2, pitch: 300, to: 90, decay: 0.06 }), 1),
      at(
        0.27,
        hiss({ length: 0.7, pitch: 1500, to: 500, sharp: 0.6, attack: 0.012, decay: 0.16 }),
        1,
      ),
      at(0.3, bubble(620), 0.4, 0.2),
      ...stars,
    ]),
    0.25,
  );
};

/** Rubber on paper: a soft thump, the wood of the handle, and paper that gives way. */
export const stamping = () =>
  mix([
    at(0, tone({ length: 0.18, pitch: 230, to: 90, attack: 0.002, decay: 0.045 }), 1),
    at(0.002, ring(410, WOOD), 0.3),
    at(0, hiss({ length: 0.16, pitch: 900, to: 400, sharp: 0.8, attack: 0.002, decay: 0.03 }), 0.8),
    at(0.1, hiss({ length: 0.12, pitch: 2600, sharp: 1, attack: 0.03, decay: 0.03 }), 0.16),
  ]);

/** A phone trembles on the desk twice, and each time it pings. */
export const phoneAlarm = () => {
  const buzz = Array.from({ length: 11 }, (_, i) =>
    at(
      i * 0.026,
      tone({ length: 0.026, pitch: 196, wave: 'reed', attack: 0.005, decay: 0.012 }),
      0.55,
    ),
  );
  const rattle = hiss({
    length: 0.3,
    pitch: 1700,
    sharp: 1.6,
    attack: 0.02,
    hold: 0.22,
    decay: 0.02,
  });
  const call = (names: string[]) => [
    ...buzz,
    at(0, rattle, 0.16),
    ...names.map((name, i) => at(0.05 + i * 0.11, ring(note(name), STEEL), 0.55, i * 0.3 - 0.15)),
  ];
  const later = call(['G6', 'C7']).map((part) => ({ ...part, time: part.time + 0.48 }));
  return room(mix([...call(['E6', 'A6']), ...later]), 0.15);
};
