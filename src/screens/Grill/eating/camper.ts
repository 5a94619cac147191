/** Where the streamer sits, in parts of the screen's height. */
export const CAMPER = { y: 0.395, size: 0.35, mouth: 0.423 };
