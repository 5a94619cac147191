import { useAdBreak } from '../../ads/useAdBreak';
import type { ShowChat } from '../../play/show/chat/ShowChat';
import type { QuestionSettings } from '../../play/show/question/useTypedQuestion';
import { GlacetteEatingManager } from './GlacetteEatingManager';
import type { ShowSettings } from './ShowSettings';

const AD = {
  ad_env_name: 'glacette',
  ad_unit_name: 'send_text_interstitial',
  label_name: 'send_text_interstitial',
};

/** How this show's viewers are asked: in its chat, which makes room for the keyboard. */
export const useShowQuestion = (chats: ShowChat, { question }: ShowSettings) => {
  const pause = useAdBreak('chat', AD);
  const settings: QuestionSettings = {
    ...question,
    pause,
    recentChatList: () => chats.recentChatList(),
    onAsk: (line) => chats.fireMyChat(line),
    onAnswer: (answers, done) => chats.fireViewerChats(answers, done),
  };
  return {
    settings,
    onOpen: () => GlacetteEatingManager.clearEatingPauseChatTimeout(),
    onKeyboard: (height: number) => chats.makeRoom(height),
  };
};
