import { Type } from 'typebox';

/** The fruit ids of a skewer, from the lowest to the tip. */
export const Skewer = Type.Array(Type.Integer(), { minItems: 1, maxItems: 10 });
