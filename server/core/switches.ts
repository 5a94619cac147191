/**
 * What stands ready but is off for players. `SWITCHES=globalMission,adFree npm start` turns it on.
 *
 * - `allGames`: Home has the buttons of all games at once, from the first day on.
 * - `globalMission`: the event that counts every finished game on a stamp board.
 * - `adventCalendar`: its button, also when it isn't December.
 * - `recap`: the button of the year's awards, also when it isn't December.
 * - `christmasMarket`: its button, also when it is neither December nor January.
 * - `anniversary`: 24 days of presents, each in place of Home when the game opens.
 * - `christmasLunch`: the canteen in its Christmas dress, with foods of its own.
 * - `adFree`: nobody sees ads, and everybody gets their rewards.
 * - `quickDays`: each log-in is a new day for stamp board and anniversary.
 * - `twoFaces`: the canteen's streamer has two views for all faces, to see whether phones like that better.
 * - `testAccounts`: signing in with Google or Apple offers accounts to try it with. On in
 *   development.
 */
export type Switch =
  | 'allGames'
  | 'globalMission'
  | 'adventCalendar'
  | 'recap'
  | 'christmasMarket'
  | 'anniversary'
  | 'christmasLunch'
  | 'quickDays'
  | 'adFree'
  | 'twoFaces'
  | 'testAccounts';
