import { useAdBreak } from '../../ads/useAdBreak';
import type { QuestionSettings } from '../../play/show/question/useTypedQuestion';
import type { GlacetteEatingManager } from './GlacetteEatingManager';
import type { ShowSettings } from './ShowSettings';

/** How this show's viewers are asked: in its chat, which makes room for the keyboard. */
export const useShowQuestion = (
  { chats, silence }: GlacetteEatingManager,
  { question }: ShowSettings,
) => {
  const pause = useAdBreak('question');
  const settings: QuestionSettings = {
    ...question,
    pause,
    recentChatList: () => chats.recentChatList(),
    onAsk: (line) => chats.fireMyChat(line),
    onAnswer: (answers, done) => chats.fireViewerChats(answers, done),
  };
  return {
    settings,
    onOpen: () => silence.clear(),
    onKeyboard: (height: number) => chats.makeRoom(height),
  };
};
