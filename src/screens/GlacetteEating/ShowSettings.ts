import type { ReactNode } from 'react';
import type { CHAT_TYPE_ID } from '../../api/enums';
import type { ChatLine, UserInfo } from '../../api/records';
import type { RecentChat } from '../../api/UserAPI';
import type { QuestionSettings } from '../../play/show/question/useTypedQuestion';

/** What the viewers say, and how it is shown. */
export interface ShowChat {
  /** A phase of the show has begun. `interval` lies between its lines, in ms. */
  firePresetChat: (type: CHAT_TYPE_ID, interval: number) => void;
  fireMyChat: (line: ChatLine) => void;
  fireViewerChats: (answers: ChatLine[], onDone: () => void) => void;
  stopChat: () => void;
  /** The keyboard covers so much of the stage; 0 when it has gone. */
  makeRoom: (height: number) => void;
  recentChatList: () => RecentChat[];
  draw: () => ReactNode;
}

/** What one form of the live show has different from the other. */
export interface ShowSettings {
  /** The first skewer's place and the way to the next one, in shares of the stage. */
  sticks: { x: number; apart: number; y: number };
  question: Pick<QuestionSettings, 'limit' | 'firstDay' | 'ownType'>;
  createChat: (lines: readonly ChatLine[], isAnswering: () => boolean) => ShowChat;
  /** On the way home, with the player as the show has left them. */
  onLeave?: (player: UserInfo) => void;
}
