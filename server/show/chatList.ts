import type { CHAT_TYPE_ID } from '../../src/api/enums';
import type { ChatLine } from '../../src/api/records';
import { chat } from '../content/chat/chat';
import type { Script } from '../content/chat/Script';
import { translations, type Words } from '../content/words';
import { draw, pick } from '../core/chance';

const VIEWERS = ['dancer', 'painter', 'penguin', 'bunny', 'grandpa', 'reader', 'skater', 'frog'];

const SUPER_CHAT_CHANCE = 0.5;
/** One in four is a big one. `superChatType` 1 is worth 100 money, 2 is worth 1000. */
const SUPER_CHATS = [
  { superChatType: 1, amount: 100 },
  { superChatType: 1, amount: 100 },
  { superChatType: 1, amount: 100 },
  { superChatType: 2, amount: 1000 },
] as const;

const line = (chatTypeId: CHAT_TYPE_ID, text: Words, avatar: string): ChatLine => ({
  chatTypeId,
  content: text.en,
  chatTranslations: translations(text, 'content'),
  profileImagePath: `/content/avatars/${avatar}.png`,
  superChatType: 0,
});

export const viewerLine = (type: CHAT_TYPE_ID, text: Words, random: () => number): ChatLine =>
  line(type, text, pick(VIEWERS, random));

interface Drawn {
  chatList: ChatLine[];
  /** What the super chats among them are worth together. */
  superChats: number;
}

const drawScript = (
  type: CHAT_TYPE_ID,
  script: Script,
  all: boolean,
  random: () => number,
): Drawn => {
  const { lines, byStreamer, superChats } = script;
  const count = all ? lines.length : (script.draw ?? lines.length);
  const chatList = draw(lines, count, random).map((text) =>
    byStreamer ? line(type, text, 'streamer') : viewerLine(type, text, random),
  );
  if (!superChats || random() >= SUPER_CHAT_CHANCE) return { chatList, superChats: 0 };

  // The game pays a super chat when the next line comes, so it is never the last one.
  const { superChatType, amount } = pick(SUPER_CHATS, random);
  const place = Math.floor(random() * chatList.length);
  const superChat = { ...viewerLine(type, pick(superChats, random), random), superChatType };
  return { chatList: chatList.toSpliced(place, 0, superChat), superChats: amount };
};

/** The lines for these situations; of those in `complete` every one. */
export const drawChat = (
  types: readonly CHAT_TYPE_ID[],
  complete: readonly CHAT_TYPE_ID[],
  random: () => number,
): Drawn => {
  const parts = types.flatMap((type) => {
    const script = chat[type];
    return script ? [drawScript(type, script, complete.includes(type), random)] : [];
  });
  return {
    chatList: parts.flatMap((part) => part.chatList),
    superChats: parts.reduce((sum, part) => sum + part.superChats, 0),
  };
};
