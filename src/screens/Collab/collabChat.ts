import type { UserProfile } from '../../api/records';
import { type ChatSettings, LIVE_CHAT } from '../../play/show/chat/LiveChat';

/** A line with the names of those it speaks of. */
export const nameIn = (text: string, names: { readonly [place: string]: string | undefined }) =>
  text.replace(/\{(\w+)\}/g, (place, name) => names[name] ?? place);

/** What viewers write while a guest is there. */
export const collabChat = (
  { creatorName, viewerName }: UserProfile,
  guestName: string,
): ChatSettings => ({
  textOf: (line) => nameIn(LIVE_CHAT.textOf(line), { viewerName, guestName, creatorName }),
  earning: { action: 'collaboration', label: 'collab_chat' },
});
