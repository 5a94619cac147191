import type { Sponsorship } from '../../src/api/records';
import { pick } from '../core/chance';
import { earnMoney, type Player } from '../core/player';
import { translations } from '../core/words';
import { isPayable, type Show, showOf } from './showOf';
import { sponsors } from './sponsors';

const CHANCE = 0.5;
const REWARD = 500;

/** None comes on the first day: what they pay costs an ad. */
export const drawSponsor = (
  { player, random }: { player: Player; random: () => number },
  show: Show,
): Sponsorship | null => {
  if (player.day === 1 || random() >= CHANCE) return null;
  const { avatar, text } = pick(sponsors, random);
  show.hasSponsor = true;
  return {
    id: show.id,
    profileImagePath: `/content/avatars/${avatar}.webp`,
    content: text.en,
    sponsorshipTranslations: translations(text, 'content'),
    rewardAmount: REWARD,
  };
};

/** What was paid: 0 for a show without a sponsor, and for one who has paid before. */
export const claimSponsor = (player: Player, id: number | undefined, now: number): number => {
  const show = showOf(player).shows.find((each) => each.id === id);
  if (!show?.hasSponsor || !isPayable(player, show, now)) return 0;
  show.hasSponsor = false;
  earnMoney(player, REWARD);
  return REWARD;
};
