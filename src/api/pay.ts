/** What games pay, in money, where no record of the server says it. Both sides read it here. */

/** The zones of every roulette, from left to right: so many times its smallest one. */
export const ROULETTE_ZONES = [1, 3, 4, 5, 4, 3, 1] as const;

/** The smallest zone. In quick games it depends on the score. */
export const ROULETTE_PAYS = { show: 200, grill: 300, fanMeeting: 300 } as const;

/** The famous fan at the end of a meeting. */
export const FAMOUS_FAN_PAYS = 1000;
