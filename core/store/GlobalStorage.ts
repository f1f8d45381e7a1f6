import { constantesAmbiente, constantesLocales, type RemoteName, remoteParameterFallbacks } from '../constants';

/** Parameter names with their values: texts where they come from the server, of any kind where they are built in. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type StringConstants = Readonly<Record<string, any>>;

const builtIn: StringConstants = Object.freeze({ ...constantesAmbiente, ...constantesLocales });

type BuiltInName =
  keyof typeof constantesAmbiente | keyof typeof constantesLocales | keyof typeof remoteParameterFallbacks;

/** What can be asked for, so that a misspelt name fails the type check and not the member. */
export type ParameterName = BuiltInName | RemoteName;

/** What lives as long as the process: values that must not be stored, and the parameter dictionary. */
class GlobalStorage {
  storage = new Map<string, unknown>();
  observers: { StringConstants: (() => void)[] } = { StringConstants: [] };
  private allConstants = builtIn;

  key(index: number): string | undefined {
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

  /** The dictionary of this moment. A merge replaces it, so read it anew each time. */
  get StringConstants(): StringConstants {
    return this.allConstants;
  }

  set StringConstants(_values: StringConstants) {
    const message = 'Las StringConstants no se pueden modificar de esta manera. revisar docs';
    console.error(message);
    throw new Error(message);
  }

  addStringConstants(values: StringConstants): void {
    this.allConstants = Object.freeze({ ...this.allConstants, ...values });
    this.notifyObservers('StringConstants');
  }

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

/** A parameter out of the dictionary, or of the given one; the built-in value where that has none or an empty one. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export const parameter = (name: ParameterName, given: StringConstants = GlobalData.StringConstants): any =>
  given[name] || builtIn[name] || remoteParameterFallbacks[name as keyof typeof remoteParameterFallbacks];
