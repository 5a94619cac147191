/** As the train rocks, so do all who ride in it. */
export const ROCKING = { duration: 2000, steps: [{ at: 0 }, { at: 0.5, y: 7 }, { at: 1 }] };
