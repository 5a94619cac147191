import type { ReactNode } from 'react';
import type { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import type { RecentChat } from '../../../api/UserAPI';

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
