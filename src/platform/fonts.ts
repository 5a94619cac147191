import { loadAsync } from 'expo-font';
import type * as Contract from './contract';

export const Fonts: Contract.Fonts = {
  load: () =>
    loadAsync({
      'Ownglyph_minini-Rg': require('../assets/fonts/Ownglyph_minini-Rg.ttf'),
      'NatsuzemiMaruGothic-Black': require('../assets/fonts/NatsuzemiMaruGothic-Black.ttf'),
      'GenSenRounded2TW-B': require('../assets/fonts/GenSenRounded2TW-B.ttf'),
      'Mitr-Medium': require('../assets/fonts/Mitr-Medium.ttf'),
    }).catch(console.error),
};

/** For texts of the platform itself, which doesn't know the player's language. */
export const ANY_LANGUAGE = 'Ownglyph_minini-Rg';
