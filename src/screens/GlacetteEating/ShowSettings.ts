import type { ChatLine, Sponsorship, UserInfo } from '../../api/records';
import type { ShowChat } from '../../play/show/chat/ShowChat';
import type { QuestionSettings } from '../../play/show/question/useTypedQuestion';
import type { ShowTill } from '../../play/show/ShowTill';
import type { SkewerRow } from '../../play/skewer/sticks/SkewerShow';

/** What one form of the live show has different from the other. */
export interface ShowSettings {
  sticks: SkewerRow;
  /** From one bite to the next opening of the mouth, in ms. */
  cooldown: number;
  /** So long the sponsor's offer stands, in ms. */
  sponsorWaits: number;
  /** A gift is for somebody else than its maker. */
  refusesOwnGift?: boolean;
  question: Pick<QuestionSettings, 'limit' | 'firstDay' | 'ownType'>;
  createChat: (lines: readonly ChatLine[], isAnswering: () => boolean, till: ShowTill) => ShowChat;
  onSponsor?: (sponsorship: Sponsorship) => void;
  /** The server has paid the show. `earned` is what the reports are told of it. */
  onPaid?: (earned: { action: string; label: string; value: number }) => void;
  /** On the way home, with the player as the show has left them. */
  onLeave?: (player: UserInfo) => void;
}
