/**
 * Keeps one callback per key and lets subclasses call them all through `announce`.
 */
export class Observable<Values extends unknown[]> {
  observers = new Map<string, (...values: Values) => void>();

  /** Replaces an earlier subscriber with the same key. */
  subscribe(callback: (...values: Values) => void, key: string): () => void {
    this.observers.set(key, callback);
    return () => {
      // Once the key has a newer callback, the older subscriber's function must not remove it.
      if (this.observers.get(key) === callback) this.unsubscribe(key);
    };
  }

  unsubscribe(key: string): void {
    this.observers.delete(key);
  }

  protected announce(...values: Values): void {
    // The copy keeps this round unchanged if a callback subscribes or unsubscribes.
    for (const callback of [...this.observers.values()]) callback(...values);
  }
}
