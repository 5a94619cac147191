import { CHAT_TYPE_ID } from '../../../api/enums';
import type { ChatLine } from '../../../api/records';
import { ofThisYear } from '../../../i18n/ofThisYear';
import { Translator } from '../../../i18n/Translator';
import { shuffleArray } from '../../../kit/utils/shuffleArray';
import { ASSET_HOST } from '../../../platform/settings';
import { type BubbleHandle, ChatColumn } from '../../../play/show/chat/ChatColumn';
import { RecapBubble } from './RecapBubble';

/** Situations that the streamer opens. */
const OWN_LINES = {
  [CHAT_TYPE_ID.RECAP_OPENING]: 'RecapIntroChat',
  [CHAT_TYPE_ID.RECAP_RACING]: 'RecapRacingStartChat',
} as const;

const OWN_FACE = `${ASSET_HOST}/glacette/main/creatorProfile.png`;

const ownLine = (type: CHAT_TYPE_ID): ChatLine[] => {
  const key = OWN_LINES[type as keyof typeof OWN_LINES];
  if (!key) return [];
  const content = ofThisYear(Translator.t(key));
  return [{ content, profileImagePath: OWN_FACE, chatTypeId: -1 }];
};

const MIXED_INTERVAL = 300;

/** The first of each list, then the second of each, and so on. */
const takeTurns = <Item,>(lists: readonly (readonly Item[])[]): Item[] => {
  const longest = Math.max(0, ...lists.map(({ length }) => length));
  return Array.from({ length: longest }, (_, i) =>
    lists.flatMap((list) => list.slice(i, i + 1)),
  ).flat();
};

/** What the guests of the gala say, in lines that rise in the lower left corner. */
export class RecapChat extends ChatColumn<BubbleHandle> {
  constructor(
    private readonly lines: readonly ChatLine[],
    /** Stands in the lines in place of "{creatorName}". */
    private readonly creatorName: string,
  ) {
    super();
  }

  /** Of everybody who may say something. */
  get faces(): string[] {
    return [OWN_FACE, ...this.lines.map(({ profileImagePath }) => profileImagePath)];
  }

  /** Up to `count` lines of one situation, `interval` ms apart. Without any, `onDone` never runs. */
  firePresetChat(type: CHAT_TYPE_ID, interval: number, count: number, onDone?: () => void): void {
    const list = [...ownLine(type), ...this.randomlyPickPresetChat(type, count)];
    this.fireChatList(list, interval, onDone);
  }

  /** Several situations, one after the other or in turns. */
  fireMixedChat(
    situations: readonly (readonly [type: CHAT_TYPE_ID, count: number])[],
    mode: 'sequential' | 'random',
  ): void {
    const picks = situations.map(([type, count]) => this.randomlyPickPresetChat(type, count));
    this.fireChatList(mode === 'random' ? takeTurns(picks) : picks.flat(), MIXED_INTERVAL);
  }

  private randomlyPickPresetChat(type: CHAT_TYPE_ID, count: number): ChatLine[] {
    return shuffleArray(this.lines.filter(({ chatTypeId }) => chatTypeId === type)).slice(0, count);
  }

  draw() {
    return this.bubbles.map((bubble) => (
      <RecapBubble
        key={bubble.index}
        ref={(handle) => bubble.setCmp(handle)}
        creatorName={this.creatorName}
      />
    ));
  }
}
