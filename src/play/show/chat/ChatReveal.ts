const TICK = 800;
/** After a tick the column has slided and the new line has faded in. */
const SETTLED = 400;
const END_NOTICE = 1000;

export interface ChatEvents {
  show: (line: number) => void;
  hide: (line: number) => void;
  /** The last line has come to rest. */
  quiet: () => void;
  end: () => void;
}

/**
 * Lets the lines of a chat in one by one, and the old ones out, so that three stay. Lines are
 * numbers here: the nth that was ever added.
 */
export class ChatReveal {
  private held = 0;
  private line = 0;
  private lastShown = -1;
  private ticking?: ReturnType<typeof setInterval>;
  private readonly settling = new Set<ReturnType<typeof setTimeout>>();

  constructor(private readonly events: ChatEvents) {}

  /** Lines that come later queue behind those still waiting. */
  add(count: number) {
    this.held += count;
    clearInterval(this.ticking);
    if (this.held > 0) this.ticking = setInterval(() => this.tick(), TICK);
  }

  stop() {
    clearInterval(this.ticking);
    for (const timer of this.settling) clearTimeout(timer);
  }

  private tick() {
    if (this.line > this.lastShown) {
      this.lastShown = this.line;
      this.events.show(this.line);
    }
    if (this.isLast()) {
      clearInterval(this.ticking);
      // The owner hears of the end even when the panel has gone by then.
      setTimeout(this.events.end, END_NOTICE);
      return;
    }
    this.line += 1;
    this.after(SETTLED, () => this.makeRoom());
  }

  private makeRoom() {
    if (this.line < 4) return;
    this.events.hide(this.line - 4);
    if (!this.isLast()) return;
    this.after(TICK, () => {
      this.events.hide(this.line - 3);
      this.events.quiet();
    });
  }

  private isLast() {
    return this.line === this.held - 1;
  }

  private after(ms: number, step: () => void) {
    const timer = setTimeout(() => {
      this.settling.delete(timer);
      step();
    }, ms);
    this.settling.add(timer);
  }
}
