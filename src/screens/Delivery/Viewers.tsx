import { type Ref, useEffect, useState } from 'react';
import { DeliveryAPI } from '../../api/DeliveryAPI';
import { CHAT_TYPE_ID } from '../../api/enums';
import type { ChatLine } from '../../api/records';
import { SCREEN_HEIGHT } from '../../kit/layout';
import { PassingChat, type PassingChatHandle } from '../../play/show/chat/PassingChat';
import type { OnTable } from './useDeliveryShow';

interface Props {
  onTable: OnTable;
  ref?: Ref<PassingChatHandle>;
}

/** They see the parcel first, and then hear every bite. */
export const Viewers = ({ onTable, ref }: Props) => {
  const [chatList, setChatList] = useState<ChatLine[]>([]);
  useEffect(() => {
    DeliveryAPI.startEat()
      .then((answer) => setChatList(answer.chatList))
      .catch(console.warn);
  }, []);
  const now = onTable === 'parcel' ? CHAT_TYPE_ID.BEFORE_EAT : CHAT_TYPE_ID.EATING_START;
  return (
    <PassingChat
      key={now}
      ref={ref}
      lines={chatList.filter(({ chatTypeId }) => chatTypeId === now)}
      isOn={onTable === 'parcel' || onTable === 'dishes'}
      style={{ top: 0.125 * SCREEN_HEIGHT, zIndex: 25 }}
    />
  );
};
