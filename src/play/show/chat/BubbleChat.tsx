import type { ChatLine } from '../../../api/records';
import type { ShowTill } from '../ShowTill';
import { ChatBubbleCmp } from './ChatBubbleCmp';
import { ChatRing } from './ChatRing';
import type { ShowChat } from './ShowChat';

/** The viewers' lines in bubbles that rise over the skewers. */
export class BubbleChat extends ChatRing implements ShowChat {
  constructor(
    lines: readonly ChatLine[],
    isAnswering: () => boolean,
    private readonly till: ShowTill,
  ) {
    super(lines, isAnswering);
  }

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
      <ChatBubbleCmp key={bubble.index} ref={(handle) => bubble.setCmp(handle)} {...this.till} />
    ));
  }
}
