/*
 * Holds a key-value store in memory, and a frozen set of constants that can be extended while the
 * app runs. `addStringConstants` puts new values over the current ones and then calls the
 * subscribers, which read the result from `StringConstants`. `parameter` searches these constants
 * first, then the built-in ones, then the fallbacks.
 */
import { constantesAmbiente, constantesLocales, type RemoteName, remoteParameterFallbacks } from '../constants';

/** Values from the server are strings. Built-in values can have any type. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type StringConstants = Readonly<Record<string, any>>;

/**
 * If both sources have a name, `constantesLocales` wins. `parameter` returns to this object when a
 * current value is missing or empty, so later additions must not alter it.
 */
const builtIn: StringConstants = Object.freeze({ ...constantesAmbiente, ...constantesLocales });

type BuiltInName =
  keyof typeof constantesAmbiente | keyof typeof constantesLocales | keyof typeof remoteParameterFallbacks;

export type ParameterName = BuiltInName | RemoteName;

/** Data in memory: values that must not be stored on the phone, and the current parameters. */
class GlobalStorage {
  storage = new Map<string, unknown>();
  observers: { StringConstants: (() => void)[] } = { StringConstants: [] };
  private allConstants = builtIn;

  key(index: number): string | undefined {
    // Keys come in the order in which they were first set. An index out of range gives undefined.
    return [...this.storage.keys()][index];
  }

  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  getItem(key: string): any {
    return this.storage.get(key);
  }

  setItem(key: string, value: unknown): void {
    this.storage.set(key, value);
  }

  removeItem(key: string): void {
    this.storage.delete(key);
  }

  clear(): void {
    // A map obtained earlier from `getStorage` keeps its old entries. Constants and observers are
    // not affected.
    this.storage = new Map();
  }

  viewInConsole(): void {
    console.log([...this.storage.keys()]);
  }

  getStorage(): Map<string, unknown> {
    return this.storage;
  }

  get length(): number {
    return this.storage.size;
  }

  /** `addStringConstants` replaces this object, so read it again each time. */
  get StringConstants(): StringConstants {
    return this.allConstants;
  }

  set StringConstants(_values: StringConstants) {
    const message = 'Las StringConstants no se pueden modificar de esta manera. revisar docs';
    console.error(message);
    throw new Error(message);
  }

  addStringConstants(values: StringConstants): void {
    // Adding `{ b: 2 }` to `{ a: 1, b: 1 }` gives `{ a: 1, b: 2 }`. The new object must be in
    // place before the observers run, or they would read the old values.
    this.allConstants = Object.freeze({ ...this.allConstants, ...values });
    this.notifyObservers('StringConstants');
  }

  /**
   * The function isn't called for the current values, only after the next addition. If it is added
   * twice, it runs twice.
   */
  suscribeToStringConstants(fn: () => void): void {
    this.observers.StringConstants.push(fn);
  }

  notifyObservers(topic: keyof GlobalStorage['observers']): void {
    for (const observer of this.observers[topic]) {
      if (typeof observer === 'function') observer();
    }
  }
}

export const GlobalData = new GlobalStorage();

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export const parameter = (name: ParameterName, given: StringConstants = GlobalData.StringConstants): any =>
  given[name] || builtIn[name] || remoteParameterFallbacks[name as keyof typeof remoteParameterFallbacks];
