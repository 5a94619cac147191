import { type CHAT_TYPE_ID, SUPER_CHAT_TYPE } from '../../src/api/enums';
import type { ChatLine } from '../../src/api/records';
import { draw } from '../core/chance';
import type { Player } from '../core/player';
import { inEach, textsIn, translations, type Words, wordsFor } from '../core/words';
import { aboutPlayer } from './chat/about';
import type { Line, Place } from './chat/book';
import { choose } from './chat/choose';
import { scenes } from './chat/scenes';

interface Show {
  player: Player;
  random: () => number;
}

/** Who says what no regular viewer says. */
const FACES = [
  'cook',
  'panda',
  'curls',
  'octopus',
  'tailor',
  'lion',
  'gardener',
  'elephant',
  'astronaut',
  'sheep',
];

const SUPER_CHAT_CHANCE = 0.5;

const { NORMAL, HUND, THOU } = SUPER_CHAT_TYPE;

/** The line in every language, with what it says of the player. */
const wordsOf = ({ id, en, ko }: Line, known: { [Name in Place]?: Words }): Words =>
  inEach((languageCode) => {
    const text = { en, ko }[languageCode] ?? textsIn(languageCode, 'chat')[id] ?? en;
    return text.replace(/%\{(\w+)\}/g, (_, place: Place) =>
      wordsFor(known[place] ?? { en: '' }, languageCode),
    );
  });

/** Lines as the game shows them, each with a face. */
export const chatLines = (
  { player, random }: Show,
  chatTypeId: CHAT_TYPE_ID,
  lines: readonly Line[],
): ChatLine[] => {
  const faces = draw(FACES, FACES.length, random);
  const known = aboutPlayer(player).words;
  return lines.map((line, i) => {
    const text = wordsOf(line, known);
    const face = scenes[chatTypeId]?.byStreamer ? 'streamer' : line.by;
    return {
      chatTypeId,
      content: text.en,
      chatTranslations: translations(text, 'content'),
      profileImagePath: `/content/avatars/${face ?? faces[i % faces.length]}.webp`,
      superChatType: NORMAL,
    };
  });
};

interface Drawn {
  chatList: ChatLine[];
  /** What the super chats among them are worth together. */
  superChats: number;
}

const drawScene = (show: Show, type: CHAT_TYPE_ID, isPaid: boolean): Drawn => {
  const scene = scenes[type];
  if (!scene) return { chatList: [], superChats: 0 };
  const parts = (show.player.day >= 3 && scene.laterParts) || scene.parts;
  const chatList = chatLines(show, type, choose(show, parts));
  const hasSuperChat = isPaid && scene.superChats && show.random() < SUPER_CHAT_CHANCE;
  if (!scene.superChats || !hasSuperChat) return { chatList, superChats: 0 };

  const [line] = choose(show, [{ from: scene.superChats, count: 1 }]);
  if (!line) return { chatList, superChats: 0 };
  // The game pays a super chat when the next line comes, so it is never the last one.
  const place = Math.floor(show.random() * chatList.length);
  const superChatType = line.worth ? THOU : HUND;
  const [superChat] = chatLines(show, type, [line]);
  if (superChat) chatList.splice(place, 0, { ...superChat, superChatType });
  return { chatList, superChats: line.worth ?? 100 };
};

/** What viewers say in each of these situations. Some send money with it, unless nobody would pay it out. */
export const drawChat = (show: Show, types: readonly CHAT_TYPE_ID[], isPaid = true): Drawn => {
  const scenes = [...new Set(types)].map((type) => drawScene(show, type, isPaid));
  return {
    chatList: scenes.flatMap((scene) => scene.chatList),
    superChats: scenes.reduce((sum, scene) => sum + scene.superChats, 0),
  };
};
