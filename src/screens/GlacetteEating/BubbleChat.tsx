import { ChatBubbleCmp } from './ChatBubbleCmp';
import { ChatRing } from './ChatRing';
import type { ShowChat } from './ShowSettings';

/** The viewers' lines in bubbles that rise over the skewers. */
export class BubbleChat extends ChatRing implements ShowChat {
  makeRoom(height: number): void {
    for (const { cmpRef } of this.bubbles) {
      if (height) cmpRef?.showKeyboardAnim(height);
      else cmpRef?.hideKeyboardAnim();
    }
  }

  /** These viewers answer the question alone. */
  recentChatList() {
    return [];
  }

  draw() {
    return this.bubbles.map((bubble) => (
      <ChatBubbleCmp key={bubble.index} ref={(handle) => bubble.setCmp(handle)} />
    ));
  }
}
