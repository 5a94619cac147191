/** What may come between a game and its result. */
export const END_AD = {
  ad_env_name: 'zeriz_game',
  ad_unit_name: 'mini_game_end',
  label_name: 'mini_game_end',
};
