import type { CHAT_TYPE_ID } from '../../src/api/enums';
import type { ChatLine } from '../../src/api/records';
import { draw, pick } from '../core/chance';
import { translations, type Words } from '../core/words';
import { chat } from './chat/chat';
import type { Script } from './chat/Script';

const VIEWERS = ['dancer', 'painter', 'penguin', 'bunny', 'grandpa', 'reader', 'skater', 'frog'];

const SUPER_CHAT_CHANCE = 0.5;
/** One in four is a big one. `superChatType` 1 is worth 100 money, 2 is worth 1000. */
const SUPER_CHATS = [
  { superChatType: 1, amount: 100 },
  { superChatType: 1, amount: 100 },
  { superChatType: 1, amount: 100 },
  { superChatType: 2, amount: 1000 },
] as const;

/** The viewers in a random order, so that nobody speaks twice in a row. */
export const viewers = (random: () => number) => draw(VIEWERS, VIEWERS.length, random);

export const chatLines = (
  chatTypeId: CHAT_TYPE_ID,
  texts: readonly Words[],
  speakers: readonly string[],
): ChatLine[] =>
  texts.map((text, i) => ({
    chatTypeId,
    content: text.en,
    chatTranslations: translations(text, 'content'),
    profileImagePath: `/content/avatars/${speakers[i % speakers.length]}.png`,
    superChatType: 0,
  }));

interface Drawn {
  chatList: ChatLine[];
  /** What the super chats among them are worth together. */
  superChats: number;
}

const drawScript = (
  type: CHAT_TYPE_ID,
  { lines, draw: some = lines.length, superChats, byStreamer }: Script,
  complete: boolean,
  random: () => number,
): Drawn => {
  const texts = draw(lines, complete ? lines.length : some, random);
  const speakers = byStreamer ? ['streamer'] : viewers(random);
  const chatList = chatLines(type, texts, speakers);
  if (!superChats || random() >= SUPER_CHAT_CHANCE) return { chatList, superChats: 0 };

  // The game pays a super chat when the next line comes, so it is never the last one.
  const place = Math.floor(random() * chatList.length);
  const { superChatType, amount } = pick(SUPER_CHATS, random);
  const [superChat] = chatLines(type, [pick(superChats, random)], viewers(random));
  if (superChat) chatList.splice(place, 0, { ...superChat, superChatType });
  return { chatList, superChats: amount };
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
