import type { Off } from './contract';

/** Newest first; the one that returns true has consumed the press. */
export class BackHandlers {
  private all: { handler: () => boolean }[] = [];

  add(handler: () => boolean): Off {
    const entry = { handler };
    this.all = [entry, ...this.all];
    return () => {
      this.all = this.all.filter((other) => other !== entry);
    };
  }

  press(): boolean {
    return this.all.some(({ handler }) => handler());
  }
}
