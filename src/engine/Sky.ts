import type { Flight, PictureSource } from '../platform/contract';
import { planFlight, type Thrown } from './planFlight';

export interface FlightHandle<Look extends PictureSource> {
  play(look: Look, flight: Flight, from: number): void;
  stop(): void;
}

interface Toss {
  /** In ms, until it leaves. */
  delay?: number;
  /**
   * Runs exactly once: with true when it is over, with false when it could not fly to its end,
   * because the sky was full or its screen has closed.
   */
  onEnd?: (isOver: boolean) => void;
}

/** Room for one thing in the air, with the view that shows it. */
export class FlightPath<Look extends PictureSource> {
  look: Look | undefined;
  private flight: Flight | null = null;
  private leftAt = 0;
  private landing?: ReturnType<typeof setTimeout>;
  private onEnd?: Toss['onEnd'];
  private cmpRef: FlightHandle<Look> | null = null;

  get isFree(): boolean {
    return this.flight === null;
  }

  setCmp(cmpRef: FlightHandle<Look> | null): void {
    this.cmpRef = cmpRef;
    this.show();
  }

  /** The clock tells when it is over, not the view: pages that are hidden don't draw. */
  start(thing: Thrown<Look>, { delay, onEnd }: Toss = {}): void {
    this.flight = planFlight(thing, delay);
    this.look = thing.look;
    this.leftAt = Date.now();
    this.onEnd = onEnd;
    this.landing = setTimeout(() => {
      if (thing.comesAgain?.()) this.start(thing, { onEnd });
      else this.end(true);
    }, this.flight.duration);
    this.show();
  }

  end(isOver: boolean): void {
    if (this.isFree) return;
    clearTimeout(this.landing);
    this.flight = null;
    this.cmpRef?.stop();
    this.onEnd?.(isOver);
  }

  private show(): void {
    if (!this.flight || this.look === undefined) return;
    this.cmpRef?.play(this.look, this.flight, Date.now() - this.leftAt);
  }
}

/**
 * Where things fly that nobody steers, hundreds at a time: their way is worked out when they are
 * tossed, and the platform plays it. A SkyView shows them.
 */
export class Sky<Look extends PictureSource = PictureSource> {
  readonly paths: readonly FlightPath<Look>[];
  private isOpen = true;

  /** So many things fly at once. What is tossed into a full sky isn't seen. */
  constructor(size = 30) {
    this.paths = Array.from({ length: size }, () => new FlightPath<Look>());
  }

  get isEmpty(): boolean {
    return this.paths.every(({ isFree }) => isFree);
  }

  toss(thing: Thrown<Look>, options: Toss = {}): void {
    const free = this.isOpen ? this.paths.filter(({ isFree }) => isFree) : [];
    // A view that shows the same already needs no new drawing.
    const path = free.find(({ look }) => look === thing.look) ?? free[0];
    if (path) path.start(thing, options);
    else options.onEnd?.(false);
  }

  /** For the view. Returns how to close it, which ends all that still flies. */
  open(): () => void {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
      for (const path of this.paths) path.end(false);
    };
  }
}
