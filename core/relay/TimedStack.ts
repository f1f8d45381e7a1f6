/** Collects items until `timeLimit` milliseconds after the first one. */
export class TimedStack<Item extends { key: string }> {
  /**
   * Set by the first item and not cleared, so an instance has a single window. The next batch
   * needs a new instance.
   */
  private idTimeOut?: ReturnType<typeof setTimeout>;
  pushOpen = true;
  private elements: Item[] = [];
  private close!: () => void;
  /**
   * The executor runs at once, so `close` is set before the timer can call it. Waiting also works
   * after the window has closed.
   */
  private closed = new Promise<void>((resolve) => {
    this.close = resolve;
  });

  constructor(private readonly timeLimit: number) {}

  push(item: Item): boolean {
    // Later items don't extend the window: with a limit of 100, items at 0 and 50 ms both leave at
    // 100.
    this.startWindow();
    if (!this.pushOpen) {
      console.log('Tiempo agotado, no se puede hacer push.');
      return false;
    }
    this.elements.push(item);
    return true;
  }

  getElements(): Item[] {
    // This is the live array, which `removeByKey` shortens.
    return this.elements;
  }

  removeByKey(key: string) {
    const index = this.elements.findIndex((item) => item.key === key);
    if (index >= 0) this.elements.splice(index, 1);
  }

  /** Adds the items even if the time is up. */
  addAll(list: readonly Item[]) {
    this.startWindow();
    this.elements.push(...list);
  }

  waitForTimeLimit(): Promise<void> {
    return this.closed;
  }

  get length(): number {
    return this.elements.length;
  }

  private startWindow() {
    this.idTimeOut ??= setTimeout(() => {
      this.pushOpen = false;
      this.close();
    }, this.timeLimit);
  }
}
