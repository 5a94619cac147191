import type * as Contract from './contract';

/** How long another tab may take to speak up, in ms. */
const PATIENCE = 300;

interface Message {
  kind: 'question' | 'answer';
  name: string;
}

const held = new Set<string>();

/** Unlike the browser's own locks it is there on plain http, too. */
const open = () => {
  if (typeof BroadcastChannel === 'undefined') return null;
  const channel = new BroadcastChannel('glacette');
  channel.addEventListener('message', ({ data: { kind, name } }: MessageEvent<Message>) => {
    if (kind === 'question' && held.has(name)) channel.postMessage({ kind: 'answer', name });
  });
  return channel;
};
let opened: BroadcastChannel | null | undefined;

const ask = (channel: BroadcastChannel, name: string) =>
  new Promise<boolean>((resolve) => {
    const end = (isHeld: boolean) => {
      channel.removeEventListener('message', hear);
      clearTimeout(timer);
      resolve(isHeld);
    };
    const hear = ({ data }: MessageEvent<Message>) => {
      if (data.kind === 'answer' && data.name === name) end(true);
    };
    const timer = setTimeout(end, PATIENCE, false);
    channel.addEventListener('message', hear);
    channel.postMessage({ kind: 'question', name });
  });

export const Tabs: Contract.Tabs = {
  hold(name) {
    opened ??= open();
    held.add(name);
    return () => held.delete(name);
  },
  async isHeld(name) {
    opened ??= open();
    return held.has(name) || (opened !== null && ask(opened, name));
  },
};
