import { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { shuffleArray } from '../../../kit/utils/shuffleArray';
import { type BubbleHandle, ChatColumn } from './ChatColumn';

export interface ChatBubbleHandle extends BubbleHandle {
  showKeyboardAnim: (height: number) => void;
  hideKeyboardAnim: () => void;
}

/** Of these phases only a few lines are picked; the others are said in full. */
const RANDOM_PHASES = [CHAT_TYPE_ID.EATING_START, CHAT_TYPE_ID.EATING_PAUSE];
const ANSWER_INTERVAL = 800;
const OWN_LINE_STEP = 100;

/** What viewers say in a live show: each phase has its lines, and an answer comes before all of them. */
export class ChatRing extends ChatColumn<ChatBubbleHandle> {
  private currentChatType: CHAT_TYPE_ID | null = null;
  private readonly said = new Set<ChatLine>();

  constructor(
    private readonly lines: readonly ChatLine[],
    /** The viewers are about to answer a question, or doing so. */
    private readonly isAnswering: () => boolean,
  ) {
    super();
  }

  /** The opening, the eating, the pauses and the farewell of a show. */
  firePresetChat(type: CHAT_TYPE_ID, interval: number): void {
    if (this.isRunning && (type === this.currentChatType || type === CHAT_TYPE_ID.EATING_PAUSE))
      return;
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

  protected override fireChat(line: ChatLine, duration: number): void {
    this.said.add(line);
    super.fireChat(line, duration);
  }
}
