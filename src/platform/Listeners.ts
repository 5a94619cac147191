import type { Off } from './contract';

/** Those who want to hear of something. One that fails never keeps the others from hearing it. */
export class Listeners<Args extends unknown[] = []> {
  private readonly all = new Set<{ call: (...args: Args) => void }>();

  add(call: (...args: Args) => void): Off {
    const entry = { call };
    this.all.add(entry);
    return () => {
      this.all.delete(entry);
    };
  }

  tell(...args: Args): void {
    for (const { call } of [...this.all]) {
      try {
        call(...args);
      } catch (error) {
        console.error(error);
      }
    }
  }
}
