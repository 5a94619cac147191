type Listener = (...values: unknown[]) => void;

/** What Expo's script expects of everything that tells it something. */
export class Listened {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const all = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, all.add(listener));
    return { remove: () => all.delete(listener) };
  }

  removeAllListeners(name: string) {
    this.listeners.delete(name);
  }

  emit(name: string, ...values: unknown[]) {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener(...values);
  }
}
