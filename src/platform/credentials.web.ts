/** The server's cookie knows the player when the browser has forgotten what scripts had stored. */
export const credentials = 'same-origin';
