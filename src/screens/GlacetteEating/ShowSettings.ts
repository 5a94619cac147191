import type { ChatLine, UserInfo } from '../../api/records';
import type { ShowChat } from '../../play/show/chat/ShowChat';
import type { QuestionSettings } from '../../play/show/question/useTypedQuestion';

/** What one form of the live show has different from the other. */
export interface ShowSettings {
  /** The first skewer's place and the way to the next one, in shares of the stage. */
  sticks: { x: number; apart: number; y: number };
  question: Pick<QuestionSettings, 'limit' | 'firstDay' | 'ownType'>;
  createChat: (lines: readonly ChatLine[], isAnswering: () => boolean) => ShowChat;
  /** On the way home, with the player as the show has left them. */
  onLeave?: (player: UserInfo) => void;
}
