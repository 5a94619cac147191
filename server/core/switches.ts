/**
 * What stands ready but is off for players. `SWITCHES=globalMission,adFree npm start` turns it on.
 *
 * - `globalMission`: the event that counts every finished game on a stamp board.
 * - `adFree`: nobody sees ads, and everybody gets their rewards.
 */
export type Switch = 'globalMission' | 'adFree';
