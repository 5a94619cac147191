import { useAdBreak } from '../../ads/useAdBreak';
import type { QuestionSettings } from '../../play/question/useTypedQuestion';
import type { EatingEntities } from './EatingEntities';
import { GlacetteEatingManager } from './GlacetteEatingManager';

/** How this show's viewers are asked: in the chat's bubbles, which make room for the keyboard. */
export const useShowQuestion = ({ chats }: EatingEntities) => {
  const pause = useAdBreak('chat', {
    ad_env_name: 'glacette',
    ad_unit_name: 'send_text_interstitial',
    label_name: 'send_text_interstitial',
  });
  const settings: QuestionSettings = {
    limit: 5,
    firstDay: 1,
    ownType: -1,
    pause,
    onAsk: (line) => chats.fireMyChat(line),
    onAnswer: (answers, done) => chats.fireViewerChats(answers, done),
  };
  return {
    settings,
    onOpen: () => GlacetteEatingManager.clearEatingPauseChatTimeout(),
    onKeyboard: (height: number) => {
      for (const { cmpRef } of chats.bubbles) {
        if (height) cmpRef?.showKeyboardAnim(height);
        else cmpRef?.hideKeyboardAnim();
      }
    },
  };
};
