/**
 * What stands ready but is off for players. `SWITCHES=globalMission,adFree npm start` turns it on.
 *
 * - `globalMission`: the event that counts every finished game on a stamp board.
 * - `adventCalendar`: its button, also when it isn't December.
 * - `adFree`: nobody sees ads, and everybody gets their rewards.
 * - `testAccounts`: signing in with Google or Apple offers accounts to try it with. On in
 *   development.
 */
export type Switch = 'globalMission' | 'adventCalendar' | 'adFree' | 'testAccounts';
