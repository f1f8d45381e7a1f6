/** Subscribers under names of their own, called in the order in which their names first came. */
export class Observable<Values extends unknown[]> {
  observers = new Map<string, (...values: Values) => void>();

  /** Takes the place of an earlier subscriber of that name. Answers the function that ends it. */
  subscribe(callback: (...values: Values) => void, key: string): () => void {
    this.observers.set(key, callback);
    return () => {
      if (this.observers.get(key) === callback) this.unsubscribe(key);
    };
  }

  unsubscribe(key: string): void {
    this.observers.delete(key);
  }

  protected announce(...values: Values): void {
    for (const callback of [...this.observers.values()]) callback(...values);
  }
}
