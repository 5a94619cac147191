import type { Flight, FlightsHandle, Look } from '../platform/contract';
import { planFlight, type Thrown } from './planFlight';

interface Toss {
  /** In ms, until it leaves. */
  delay?: number;
  /**
   * Runs exactly once: with true when it is over, with false when it could not fly to its end,
   * because the sky was full or its screen has closed.
   */
  onEnd?: (isOver: boolean) => void;
}

interface Flying extends Pick<Toss, 'onEnd'> {
  look: Look;
  flight: Flight;
  leftAt: number;
  landing: ReturnType<typeof setTimeout>;
}

/**
 * Where things fly that nobody steers, hundreds at a time: their way is worked out when they are
 * tossed, and the platform plays it. A SkyView shows them.
 */
export class Sky<Shown extends Look = Look> {
  private readonly flying = new Map<number, Flying>();
  private cmpRef: FlightsHandle | null = null;
  private isOpen = true;

  /** So many things fly at once. What is tossed into a full sky isn't seen. */
  constructor(readonly size = 30) {}

  get isEmpty(): boolean {
    return this.flying.size === 0;
  }

  setCmp(cmpRef: FlightsHandle | null): void {
    this.cmpRef = cmpRef;
    for (const place of this.flying.keys()) this.show(place);
  }

  toss(thing: Thrown<Shown>, options: Toss = {}): void {
    let place = 0;
    while (this.flying.has(place)) place += 1;
    if (this.isOpen && place < this.size) this.start(place, thing, options);
    else options.onEnd?.(false);
  }

  /** For the view. Returns how to close it, which clears it. */
  open(): () => void {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
      this.clear();
    };
  }

  /** Ends all that still flies. */
  clear(): void {
    for (const place of this.flying.keys()) this.end(place, false);
  }

  /** The clock tells when it is over, not the view: pages that are hidden don't draw. */
  private start(place: number, thing: Thrown<Shown>, { delay, onEnd }: Toss): void {
    const flight = planFlight(thing, delay);
    const landing = setTimeout(() => {
      if (thing.comesAgain?.()) this.start(place, thing, { onEnd });
      else this.end(place, true);
    }, flight.duration);
    this.flying.set(place, { look: thing.look, flight, leftAt: Date.now(), landing, onEnd });
    this.show(place);
  }

  private show(place: number): void {
    const flying = this.flying.get(place);
    if (!flying) return;
    this.cmpRef?.play(place, flying.look, flying.flight, Date.now() - flying.leftAt);
  }

  private end(place: number, isOver: boolean): void {
    const flying = this.flying.get(place);
    clearTimeout(flying?.landing);
    this.flying.delete(place);
    this.cmpRef?.stop(place);
    flying?.onEnd?.(isOver);
  }
}
