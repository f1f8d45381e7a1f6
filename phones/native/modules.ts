/*
 * Stands between the app and the simulated native modules. The default answers of both module
 * files form one table, which a test can change at any time through `answer`. The app receives one
 * proxy per module, and each call looks up its answer anew, so a replacement works even for
 * functions the app has already kept.
 */
import { inspect } from 'node:util';

import { coreModules } from './coreModules';
import { deviceModules } from './deviceModules';
import type { Phone } from './phone';

// The parameters and the result depend on the package that calls the function.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type NativeFunction = (...args: any[]) => unknown;

export type NativeModule = Record<string, NativeFunction | string | number | boolean | object | null | undefined>;

/** Modules that releases don't have, or that the app would use instead of the ones defined here. */
const missing = new Set(['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage', 'EXDevLauncher', 'ExpoUpdates', 'ExpoGo']);

const isSubscription = (key: string) => /^(on[A-Z]|addListener|removeListeners)/.test(key);

const opensScreen = /Picker\.(launch|getDocument)|^FileViewerTurbo\.open$/;

const truncate = (text: string) => (text.length > 150 ? `${text.slice(0, 150)}…` : text);

export class NativeModules {
  private unloggedModules: Record<string, NativeModule>;
  private answers: Record<string, NativeModule>;
  private proxies: Record<string, NativeModule> = {};

  constructor(private phone: Phone) {
    this.unloggedModules = coreModules(phone);
    this.answers = { ...this.unloggedModules, ...deviceModules(phone) };
  }

  answer(name: string, answer: NativeFunction) {
    const [module, key] = name.split('.') as [string, string];
    (this.answers[module] ??= {})[key] = answer;
  }

  find = (module: string): NativeModule | undefined => {
    // The engine's proxies pass on whatever key they are asked for, which can be a symbol.
    if (typeof module !== 'string' || missing.has(module)) return undefined;
    this.answers[module] ??= {};
    return (this.proxies[module] ??= this.createProxy(module));
  };

  private createProxy(module: string): NativeModule {
    return new Proxy<NativeModule>(
      {},
      {
        get: (functions, key) => {
          // If `then` were a function, awaiting a module would treat it as a promise and never
          // finish.
          if (typeof key === 'symbol' || key === 'then') return undefined;
          const answer = this.answers[module]![key];
          const isConstant = answer !== undefined && typeof answer !== 'function';
          // Constants are returned as they are. Everything else becomes a function, created once
          // per key so that its identity stays the same.
          return isConstant ? answer : (functions[key] ??= (...args: unknown[]) => this.call(module, key, args));
        },
      },
    );
  }

  private call(module: string, key: string, args: unknown[]) {
    const answer = this.answers[module]![key] as NativeFunction | undefined;
    // Subscriptions return before the log and the answers; events reach the app through
    // `Phone.emit` instead.
    if (isSubscription(key)) return { remove() {} };
    if (key === 'getConstants') return answer?.() ?? {};
    if (!(module in this.unloggedModules)) this.logCall(`${module}.${key}`, args);
    if (opensScreen.test(`${module}.${key}`)) this.phone.views.openSystemScreen(key);
    // A function without an answer resolves to null, so the app can call modules that nobody has
    // described.
    return answer ? answer(...args) : Promise.resolve(null);
  }

  private logCall(name: string, args: unknown[]) {
    this.phone.calls.push({ name, args });
    this.phone.note(
      'native',
      `${name}(${truncate(args.map((arg) => inspect(arg, { breakLength: Infinity })).join(', '))})`,
    );
  }
}
