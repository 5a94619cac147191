import { Translator } from '../../i18n/Translator';
import { addCommas } from '../../kit/utils/addCommas';

/** For screen readers: on screen, a picture beside the number says what is paid with. */
export const priceInWords = (price: number, currency: 'Money' | 'Gem'): string =>
  `${addCommas(price)} ${Translator.t(currency)}`;
