import { glockenspiel, whistle } from './band.ts';
import { playTune, type Section } from './tune.ts';

const lullaby: Section = {
  chords: 'Fmaj7 . | Am7 . | Dm7 . | Bbmaj7 . | Gm7 . | C7 . | Fmaj7 . | C7 .',
  strums: [1, 3],
  voices: [
    [
      glockenspiel,
      `C5 . . A4 C5 . E5 . | G5 . E5 . C5 . . . | D5 . . F5 A5 . F5 . | D5 . . . F5 . . . |
       Bb4 . . D5 F5 . D5 . | E5 . . G5 Bb5 . G5 . | A5 . . . F5 . . . | G5 . E5 . C5 . . .`,
    ],
  ],
};

const answered: Section = {
  ...lullaby,
  voices: [
    ...lullaby.voices,
    [
      whistle,
      `- . . . . . . . | - . . . E6 . D6 . | C6 . . . . . . - | - . . . D6 . C6 . |
       Bb5 . . . . . . - | - . . . G5 . A5 . | C6 . . . . . . . | - . . . . . . .`,
    ],
  ],
};

/** Slow and starry: for a kitchen in the evening. */
export const nightMusic = () => playTune([lullaby, answered], 84);
