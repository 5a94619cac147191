import { loadAsync } from 'expo-font';
import type * as Contract from './contract';

const FILES: Record<string, number> = {
  'Ownglyph_minini-Rg': require('../assets/fonts/Ownglyph_minini-Rg.ttf'),
  'NatsuzemiMaruGothic-Black': require('../assets/fonts/NatsuzemiMaruGothic-Black.ttf'),
  'GenSenRounded2TW-B': require('../assets/fonts/GenSenRounded2TW-B.ttf'),
  'Mitr-Medium': require('../assets/fonts/Mitr-Medium.ttf'),
};

/** For texts of the platform itself, which doesn't know the player's language. */
export const ANY_LANGUAGE = 'Ownglyph_minini-Rg';

/** The same letters and the Korean ones, which need higher lines. */
const KOREAN: number = require('../assets/fonts/Ownglyph_minini-Rg.korean.ttf');

export const Fonts: Contract.Fonts = {
  async load(family, text) {
    const files: Record<string, number> = {};
    for (const name of [family, ANY_LANGUAGE]) {
      const isKorean = name === ANY_LANGUAGE && /[가-힣]/.test(text ?? '');
      const file = isKorean ? KOREAN : FILES[name];
      if (file) files[name] = file;
    }
    await loadAsync(files).catch(console.warn);
  },
};
