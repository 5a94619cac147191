import { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { GameObject, type ViewHandle } from '../../../engine/GameObject';
import { shuffleArray } from '../../../kit/utils/shuffleArray';

export const NUM_OF_CHAT_BUBBLE = 5;

export interface ChatBubbleHandle extends ViewHandle {
  setChat: (line: ChatLine) => void;
  /** One slot up; from the last one back to the first. */
  move: (duration: number) => void;
  showKeyboardAnim: (height: number) => void;
  hideKeyboardAnim: () => void;
}

export class ChatBubbleEntity extends GameObject<ChatBubbleHandle> {
  constructor(readonly index: number) {
    super(0, 0, 0, 0);
  }
}

/** Of these phases only a few lines are picked; the others are said in full. */
const RANDOM_PHASES = [CHAT_TYPE_ID.EATING_START, CHAT_TYPE_ID.EATING_PAUSE];
const ANSWER_INTERVAL = 800;
const OWN_LINE_STEP = 100;

/**
 * The viewers' lines, which rise in five bubbles that are used again and again. One list runs at a
 * time: a new one stops the one before, whose `onDone` never runs then.
 */
export class ChatRing {
  readonly bubbles = Array.from(
    { length: NUM_OF_CHAT_BUBBLE },
    (_, index) => new ChatBubbleEntity(index),
  );
  private numOfFiredChatBubble = 0;
  private currentChatType: CHAT_TYPE_ID | null = null;
  private readonly said = new Set<ChatLine>();
  private fireChatInterval: ReturnType<typeof setInterval> | null = null;

  constructor(
    private readonly lines: readonly ChatLine[],
    /** The viewers are about to answer a question, or doing so. */
    private readonly isAnswering: () => boolean,
  ) {}

  /** The opening, the eating, the pauses and the farewell of a show. */
  firePresetChat(type: CHAT_TYPE_ID, interval: number): void {
    const isRunning = this.fireChatInterval !== null;
    if (isRunning && (type === this.currentChatType || type === CHAT_TYPE_ID.EATING_PAUSE)) return;
    if (this.isAnswering()) return;
    const preset = this.lines.filter(({ chatTypeId }) => chatTypeId === type);
    this.currentChatType = type;
    this.fireChatList(RANDOM_PHASES.includes(type) ? this.pickFew(preset) : preset, interval);
  }

  /** What this show hasn't heard yet comes first. */
  private pickFew(preset: readonly ChatLine[]): ChatLine[] {
    const isSaid = (line: ChatLine) => Number(this.said.has(line));
    return shuffleArray(preset)
      .sort((a, b) => isSaid(a) - isSaid(b))
      .slice(0, 3 + Math.floor(3 * Math.random()));
  }

  fireViewerChats(answers: readonly ChatLine[], onDone: () => void): void {
    this.fireChatList(answers, ANSWER_INTERVAL, onDone);
  }

  /** What the player has typed shows at once. */
  fireMyChat(line: ChatLine): void {
    this.stopChat();
    this.fireChat(line, OWN_LINE_STEP);
  }

  stopChat(): void {
    if (this.fireChatInterval !== null) clearInterval(this.fireChatInterval);
    this.fireChatInterval = null;
  }

  private fireChatList(list: readonly ChatLine[], interval: number, onDone?: () => void): void {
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
  private fireChat(line: ChatLine, duration: number): void {
    this.said.add(line);
    const next = this.numOfFiredChatBubble % NUM_OF_CHAT_BUBBLE;
    this.bubbles[next]?.cmpRef?.setChat(line);
    for (const { index, cmpRef } of this.bubbles) {
      if (index <= this.numOfFiredChatBubble) cmpRef?.move(duration);
    }
    this.numOfFiredChatBubble += 1;
  }
}
