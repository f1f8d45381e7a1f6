/*
 * Runs the compiled app in a separate JavaScript context whose globals stand in for the phone's
 * engine and React Native's native side. `startApp` builds these globals, removes what the engine
 * lacks, runs the code file and starts the registered app. Calls from the app go to
 * `phone.modules`, `phone.views` and the file system; calls to the app go through the returned
 * function. `phone.modules` and `phone.files` must be set before it is called.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { format } from 'node:util';
import { createContext, runInContext } from 'node:vm';

import { fileSystem } from './files';
import type { Phone } from './phone';

/** Empty settings for the native views of React Native's old architecture. */
const oldViewConfigs = new Proxy<Record<string, object | undefined>>(
  {},
  {
    // `??=` keeps one object per view, so repeated lookups return the same settings. The excluded
    // names must stay undefined, or an empty object would look like a real value.
    get: (views, name) =>
      /^(ViewManagerNames|LazyView)/.test(String(name)) ? undefined : (views[String(name)] ??= {}),
  },
);

/** Removes what the phones' JavaScript engine doesn't have. */
const removeMissingGlobals = `
  delete Array.prototype.toSorted;
  for (const name of ['SharedArrayBuffer', 'Atomics', 'WebAssembly']) delete globalThis[name];
  for (const name of Object.getOwnPropertyNames(Intl)) {
    if (!['Collator', 'DateTimeFormat', 'NumberFormat'].includes(name)) delete Intl[name];
  }
`;

/** Returns a module that the app has registered for calls from the native side. */
export type FindCallableModule = (name: string) => Record<string, (...args: unknown[]) => unknown>;

export function startApp(phone: Phone, codeFile: string): FindCallableModule {
  const timer =
    (start: typeof setTimeout | typeof setInterval) =>
    (work: (...args: unknown[]) => void, time?: number, ...args: unknown[]) => {
      const fire = () => {
        if (phone.isClosed) return;
        // Overdue work is kept by timer id until `Phone` fires it on a change of state. An
        // interval that comes due several times in the background occupies one entry, so it runs
        // once on return, not once per missed turn.
        if (phone.isAndroid && phone.isInBackground) phone.overdueTimers.set(id, fire);
        else work(...args);
      };
      const id = start(fire, time);
      return id;
    };
  const clearTimer = (id?: NodeJS.Timeout) => {
    clearTimeout(id);
    // Without this, a timer that came due in the background and was then cleared would still run
    // on return.
    if (id) phone.overdueTimers.delete(id);
  };
  const registeredModules: Record<string, () => ReturnType<FindCallableModule>> = {};
  const findModule = phone.modules.find;

  const globals: Record<string, unknown> = {
    console: {
      log() {},
      info() {},
      debug() {},
      assert() {},
      warn: (...values: unknown[]) => phone.note('warning', format(...values)),
      error: (...values: unknown[]) => phone.fail('console.error', format(...values)),
    },
    setTimeout: timer(setTimeout),
    setInterval: timer(setInterval),
    clearTimeout: clearTimer,
    clearInterval: clearTimer,
    requestAnimationFrame: (draw: (time: number) => void) => timer(setTimeout)(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimer,
    nativePerformanceNow: () => performance.now(),
    TextEncoder,
    TextDecoder,
    btoa,
    atob,
    HermesInternal: { getRuntimeProperties: () => ({}), hasPromise: () => true },

    RN$Bridgeless: true,
    RN$handleException(error: unknown) {
      // The error is recorded, so the test fails at its next wait, and true marks the exception as
      // handled.
      phone.fail('exception', error);
      return true;
    },
    RN$registerCallableModule(name: string, find: () => ReturnType<FindCallableModule>) {
      registeredModules[name] = find;
    },
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(name as string) }),
    nativeFabricUIManager: phone.views.manager,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => oldViewConfigs,

    expo: {
      uuidv4: randomUUID,
      getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
      modules: new Proxy(
        { FileSystem: fileSystem(phone) },
        { get: (own, name) => own[name as 'FileSystem'] ?? findModule(name as string) },
      ),
    },
  };
  const context = createContext(globals);
  // `createContext` returns the `globals` object itself, so names added now are visible to the
  // app's code.
  for (const name of ['global', 'window', 'self']) globals[name] = context;
  // Must run before the app's code, which may choose polyfills on loading. It runs inside the
  // context because that has its own `Array` and `Intl`; Node's remain untouched.
  runInContext(removeMissingGlobals, context);
  runInContext(readFileSync(codeFile, 'utf8'), context, { filename: codeFile });

  const registry = registeredModules.AppRegistry!();
  // React Native registers 'LogBox' itself, so the first other key is the app.
  const appName = (registry.getAppKeys!() as string[]).find((name) => name !== 'LogBox');
  registry.runApplication!(appName, { rootTag: 1, initialProps: {}, fabric: true });
  return (name) => registeredModules[name]!();
}
