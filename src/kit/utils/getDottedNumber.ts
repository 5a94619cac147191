export { addCommas as getDottedNumber } from './addCommas';
