// How the app finds native modules and calls them.
import { inspect } from 'node:util';

import { coreModules } from './coreModules';
import { facilities } from './facilities';
import type { Phone } from './phone';

// What it takes and answers is the affair of the package that calls it.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type NativeFunction = (...args: any[]) => unknown;

/** Functions and constants by their names. */
export type NativeModule = Record<string, NativeFunction | string | number | boolean | object | null | undefined>;

/** Modules that no release has, or that stand for another way to do what is done here. */
const absent = new Set(['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage', 'EXDevLauncher', 'ExpoUpdates', 'ExpoGo']);

const isSubscription = (key: string) => /^(on[A-Z]|addListener|removeListeners)/.test(key);

/** Camera, gallery, documents and the viewer of a PDF. */
const opensScreen = /Picker\.(launch|getDocument)|^FileViewerTurbo\.open$/;

const short = (text: string) => (text.length > 150 ? `${text.slice(0, 150)}…` : text);

export class NativeModules {
  private quiet: Record<string, NativeModule>;
  private answers: Record<string, NativeModule>;
  private made: Record<string, NativeModule> = {};

  constructor(private phone: Phone) {
    this.quiet = coreModules(phone);
    this.answers = { ...this.quiet, ...facilities(phone) };
  }

  /** Replaces a function, which is named like 'ExpoLocation.getCurrentPositionAsync'. */
  answer(name: string, answer: NativeFunction) {
    const [module, key] = name.split('.') as [string, string];
    (this.answers[module] ??= {})[key] = answer;
  }

  find = (module: string): NativeModule | undefined => {
    if (typeof module !== 'string' || absent.has(module)) return undefined;
    this.answers[module] ??= {};
    return (this.made[module] ??= this.make(module));
  };

  private make(module: string): NativeModule {
    return new Proxy<NativeModule>(
      {},
      {
        get: (functions, key) => {
          if (typeof key === 'symbol' || key === 'then') return undefined;
          const answer = this.answers[module]![key];
          const isConstant = answer !== undefined && typeof answer !== 'function';
          return isConstant ? answer : (functions[key] ??= (...args: unknown[]) => this.call(module, key, args));
        },
      },
    );
  }

  /** A function that has no answer here answers null. */
  private call(module: string, key: string, args: unknown[]) {
    const answer = this.answers[module]![key] as NativeFunction | undefined;
    if (isSubscription(key)) return { remove() {} };
    if (key === 'getConstants') return answer?.() ?? {};
    if (!(module in this.quiet)) this.tell(`${module}.${key}`, args);
    if (opensScreen.test(`${module}.${key}`)) this.phone.views.openSystemScreen(key);
    return answer ? answer(...args) : Promise.resolve(null);
  }

  private tell(name: string, args: unknown[]) {
    this.phone.calls.push({ name, args });
    this.phone.note(
      'native',
      `${name}(${short(args.map((arg) => inspect(arg, { breakLength: Infinity })).join(', '))})`,
    );
  }
}
