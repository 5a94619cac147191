import type { Sponsorship } from '../../src/api/records';
import { pick } from '../core/chance';
import { earnMoney, type Player } from '../core/player';
import { translations } from '../core/words';
import { showOf } from './showOf';
import { sponsors } from './sponsors';

const CHANCE = 0.5;
const REWARD = 500;

export const drawSponsor = (player: Player, random: () => number): Sponsorship | null => {
  const show = showOf(player);
  show.sponsor = null;
  if (random() >= CHANCE) return null;
  const { avatar, text } = pick(sponsors, random);
  show.sponsors += 1;
  show.sponsor = { id: show.sponsors, reward: REWARD };
  return {
    id: show.sponsors,
    profileImagePath: `/content/avatars/${avatar}.png`,
    content: text.en,
    sponsorshipTranslations: translations(text, 'content'),
    rewardAmount: REWARD,
  };
};

/** What was paid: 0 for another show's sponsor, and for one who has paid before. */
export const claimSponsor = (player: Player, id: number | undefined): number => {
  const show = showOf(player);
  if (!show.sponsor || show.sponsor.id !== id) return 0;
  const { reward } = show.sponsor;
  show.sponsor = null;
  earnMoney(player, reward);
  return reward;
};
