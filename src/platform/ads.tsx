import { useEffect, useState, useSyncExternalStore } from 'react';
import { AdCard, loadAdCard } from './AdCard';
import { Back } from './back';
import type * as Contract from './contract';
import { Listeners } from './Listeners';

type Unit = { [Event in keyof Contract.AdEvents]: Listeners<Parameters<Contract.AdEvents[Event]>> };

const newUnit = (): Unit => ({
  loaded: new Listeners(),
  loadFailed: new Listeners(),
  displayed: new Listeners(),
  paid: new Listeners(),
  reward: new Listeners(),
  closed: new Listeners(),
  displayFailed: new Listeners(),
});

const units: Record<Contract.AdKind, Unit> = { interstitial: newUnit(), rewarded: newUnit() };

const LOAD_TIME = 150;
const SECONDS = 3;
/** So long there is no interstitial after the last one, in ms. */
const REST = 180_000;

/**
 * Tests set `globalThis.__ads` to "none", so that nothing loads, to "broken", so that a show fails, or
 * to "hanging", so that nothing more is heard of a show.
 */
const trouble = () => (globalThis as { __ads?: 'none' | 'broken' | 'hanging' }).__ads;

const ready = new Set<Contract.AdKind>();
const changes = new Listeners();
let layers = 0;
let showing: {
  kind: Contract.AdKind;
  number: number;
  prize?: Contract.PictureSource;
} | null = null;
/** Begins anywhere, or every start of the game would bring the same ad first. */
let shown = Math.floor(Math.random() * 100);
let restUntil = 0;

const setShowing = (next: typeof showing) => {
  showing = next;
  changes.tell();
};

/** While no ad service is set up, the game advertises itself. */
export const Ads: Contract.Ads = {
  async init() {},
  askConsent() {},
  load(kind) {
    loadAdCard(shown + 1);
    setTimeout(() => {
      if (trouble() === 'none') return units[kind].loadFailed.tell();
      ready.add(kind);
      units[kind].loaded.tell();
    }, LOAD_TIME);
  },
  isReady: async (kind) => ready.has(kind) && (kind === 'rewarded' || Date.now() >= restUntil),
  show(kind, prize) {
    const isReady = ready.delete(kind);
    if (!isReady || showing || layers === 0 || trouble() === 'broken') {
      return units[kind].displayFailed.tell();
    }
    if (trouble() === 'hanging') return;
    shown += 1;
    setShowing({ kind, number: shown, prize });
    units[kind].displayed.tell();
    units[kind].paid.tell({ networkName: 'Glacette', revenue: 0, adUnitId: kind });
  },
  on: (kind, event, listener) =>
    (units[kind][event] as Listeners<never[]>).add(listener as (...args: never[]) => void),
};

interface LayerProps {
  /** In the player's language. */
  closeLabel?: string;
}

const Show = ({
  kind,
  number,
  prize,
  closeLabel = 'Close',
}: NonNullable<typeof showing> & LayerProps) => {
  const [secondsLeft, setSecondsLeft] = useState(SECONDS);

  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft((seconds) => Math.max(0, seconds - 1)), 1000);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    if (secondsLeft === 0 && kind === 'rewarded') units.rewarded.reward.tell();
  }, [secondsLeft, kind]);

  const close = () => {
    if (showing?.number !== number) return;
    if (kind === 'interstitial') restUntil = Date.now() + REST;
    setShowing(null);
    units[kind].closed.tell();
  };

  useEffect(() => Back.handle(() => true), []);

  return (
    <AdCard
      number={number}
      prize={prize}
      secondsLeft={secondsLeft}
      canClose={secondsLeft < SECONDS}
      closeLabel={closeLabel}
      onClose={close}
    />
  );
};

/** Mounted inside the stage, above the screens. */
export const AdLayer = (props: LayerProps) => {
  const show = useSyncExternalStore(
    (onChange) => changes.add(onChange),
    () => showing,
  );
  useEffect(() => {
    layers += 1;
    return () => {
      layers -= 1;
      // Nobody could close it any more, and no other would come.
      if (layers === 0) setShowing(null);
    };
  }, []);
  return show && <Show key={show.number} {...show} {...props} />;
};
