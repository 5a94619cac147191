import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { UserAPI } from '../../../api/UserAPI';
import { throttle } from '../../../kit/utils/throttle';

const PAUSE = 3000;

/** The viewers' lines: a new list whenever the last one has been said and something is eaten. */
export const useCollabChat = () => {
  const [chatList, setChatList] = useState<ChatLine[]>([]);
  /** A list is on its way, or being said. */
  const isBusy = useRef(false);
  const onSaid = useRef<() => void>(undefined);

  const show = useCallback((lines: ChatLine[], done?: () => void) => {
    isBusy.current = lines.length > 0;
    onSaid.current = done;
    if (lines.length > 0) setChatList(lines);
  }, []);

  const ask = useCallback(async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      const { chatList } = await UserAPI.getChatList({
        targetIdList: [CHAT_TYPE_ID.COLLAB_EATING],
      });
      // The player may have asked something meanwhile: that comes first.
      if (!onSaid.current) show(chatList);
    } catch (error) {
      console.warn((error as Error).message);
      isBusy.current = false;
    }
  }, [show]);
  useEffect(() => void ask(), [ask]);

  return {
    chatList,
    show,
    fireChat: useMemo(() => throttle(() => void ask(), PAUSE), [ask]),
    onChatEnd: useCallback(() => {
      isBusy.current = false;
      onSaid.current?.();
      onSaid.current = undefined;
    }, []),
    /** What was said last, for an answer that fits. */
    recentChatList: () =>
      chatList.map(({ chatTypeId, content }) => ({
        role: chatTypeId === CHAT_TYPE_ID.LIVE_START ? ('user' as const) : ('assistant' as const),
        content,
      })),
  };
};
