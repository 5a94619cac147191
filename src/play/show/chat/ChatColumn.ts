import type { ChatLine } from '../../../api/records';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';

export const NUM_OF_CHAT_BUBBLE = 5;

export interface BubbleHandle extends ViewHandle {
  setChat: (line: ChatLine) => void;
  /** One slot up; from the last one back to the first. */
  move: (duration: number) => void;
}

export class ChatBubbleEntity<Handle extends BubbleHandle> extends GameObject<Handle> {
  constructor(readonly index: number) {
    super(0, 0, 0, 0);
  }
}

/**
 * Lines that rise in five bubbles, which are used again and again. One list runs at a time: a new one
 * stops the one before, whose `onDone` never runs then.
 */
export class ChatColumn<Handle extends BubbleHandle> {
  readonly bubbles = Array.from(
    { length: NUM_OF_CHAT_BUBBLE },
    (_, index) => new ChatBubbleEntity<Handle>(index),
  );
  private numOfFiredChatBubble = 0;
  private fireChatInterval: ReturnType<typeof setInterval> | null = null;

  protected get isRunning(): boolean {
    return this.fireChatInterval !== null;
  }

  stopChat(): void {
    if (this.fireChatInterval !== null) clearInterval(this.fireChatInterval);
    this.fireChatInterval = null;
  }

  protected fireChatList(list: readonly ChatLine[], interval: number, onDone?: () => void): void {
    this.stopChat();
    const waiting = [...list];
    if (!waiting.length) return;
    this.fireChatInterval = setInterval(() => {
      const line = waiting.shift();
      if (line) this.fireChat(line, interval / 2);
      if (waiting.length) return;
      this.stopChat();
      onDone?.();
    }, interval);
  }

  /** The bubble that has come back to the start takes the line, then all move up by one. */
  protected fireChat(line: ChatLine, duration: number): void {
    const next = this.numOfFiredChatBubble % NUM_OF_CHAT_BUBBLE;
    this.bubbles[next]?.cmpRef?.setChat(line);
    for (const { index, cmpRef } of this.bubbles) {
      if (index <= this.numOfFiredChatBubble) cmpRef?.move(duration);
    }
    this.numOfFiredChatBubble += 1;
  }
}
