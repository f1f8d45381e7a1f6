// Native modules that the app uses all the time. Their calls are not logged.
import type { NativeFunction, NativeModule } from './modules';
import type { Phone } from './phone';

/**
 * Gives every key the same function, so a module needs no list of its functions. A key set later
 * by `NativeModules.answer` lands on the empty target object and wins over the shared answer.
 */
const everyFunction = (answer: NativeFunction) =>
  new Proxy<NativeModule>({}, { get: (own, key: string) => own[key] ?? answer });

/**
 * Functions that take a callback first report false through it. Calls without one simply return
 * false.
 */
const nothingIsOn = () => everyFunction((tell) => typeof tell === 'function' && tell(false));

const window = { width: 360, height: 760, scale: 2, fontScale: 1 };
const screen = { ...window, height: 800 };
/**
 * The factor 2 repeats `scale`: the window of 360 x 760 becomes 720 x 1520, and the screen's
 * height of 800 becomes 1600.
 */
const inPixels = (size: typeof window) => ({
  ...size,
  width: size.width * 2,
  height: size.height * 2,
  densityDpi: 320,
});

interface AnimationConfig {
  toValue: number;
  frames?: number[];
  iterations?: number;
}

/** Only the end of an animation is simulated. */
function animations(): NativeModule {
  const running = new Map<number, { timer?: NodeJS.Timeout; toValue: number; tell: NativeFunction }>();
  // The entry is deleted before the callback runs, so an animation reports its end once. For an
  // unknown or finished id, the optional call skips its arguments too, and nothing happens.
  const end = (id: number, finished: boolean) => {
    const animation = running.get(id);
    running.delete(id);
    clearTimeout(animation?.timer);
    animation?.tell({ finished, value: finished ? animation.toValue : undefined });
  };
  return {
    // If this were defined, React Native would use it instead of the functions below.
    queueAndExecuteBatchedOperations: null,
    startAnimatingNode(id, _node, { frames = [], toValue, iterations = 1 }: AnimationConfig, tell) {
      // Frames are counted at 60 per second: 30 frames with 2 iterations take 1000 ms. Without
      // frames, the time is 0. An endless animation, with negative iterations, gets no timer and
      // ends only through `stopAnimation`.
      const time = (frames.length * iterations * 1000) / 60;
      running.set(id, { timer: iterations > 0 ? setTimeout(() => end(id, true), time) : undefined, toValue, tell });
    },
    stopAnimation: (id) => end(id, false),
  };
}

/** Android can store longer values, but can't read them. */
const MAX_ENTRY_CHARACTERS = 2 * 1024 * 1024;

/** Storage responds only after the first render, as on a real phone. */
const STORAGE_DELAY_MS = 20;

/**
 * Works directly on `phone.data.store`, so a phone reopened with that data finds the entries.
 * Reads and changes happen at once, and only the callback waits: a `multiGet` called right after a
 * `multiSet` already sees the new values.
 */
const keyValueStore = ({ isAndroid, data: { store }, fail }: Phone): NativeModule => ({
  multiGet(keys: string[], answer) {
    const entries = keys.map((key) => [key, store.get(key) ?? null]);
    setTimeout(answer, STORAGE_DELAY_MS, null, entries);
  },
  multiSet(pairs: [string, string][], answer) {
    for (const [key, text] of pairs) {
      // `fail` records an error and doesn't throw. The value is stored anyway, and the test stops
      // at its next wait. Exactly 2,097,152 characters still pass.
      if (isAndroid && text.length > MAX_ENTRY_CHARACTERS) fail('the store', `The value of "${key}" is too long`);
      store.set(key, text);
    }
    setTimeout(answer, STORAGE_DELAY_MS, null);
  },
  multiRemove(keys: string[], answer) {
    for (const key of keys) store.delete(key);
    setTimeout(answer, STORAGE_DELAY_MS, null);
  },
  getAllKeys: (answer) => setTimeout(answer, STORAGE_DELAY_MS, null, [...store.keys()]),
});

const android = { Version: 34, Release: '14', Model: 'Phone', Brand: 'test', Manufacturer: 'test', uiMode: 'normal' };
const ios = { osVersion: '17.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false };

/**
 * Runs inside the constructor of `Phone`, which must have set `data` before, because
 * `keyValueStore` takes the store out of it immediately.
 */
export const coreModules = (phone: Phone): Record<string, NativeModule> => ({
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 0, patch: 0, prerelease: null },
      ...(phone.isAndroid ? android : ios),
    }),
  },
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { window, screen, windowPhysicalPixels: inPixels(window), screenPhysicalPixels: inPixels(screen) },
    }),
  },
  Appearance: { getColorScheme: () => 'light' },
  AccessibilityInfo: nothingIsOn(),
  AccessibilityManager: nothingIsOn(),
  // With undefined, each feature flag keeps its default value.
  NativeReactNativeFeatureFlagsCxx: everyFunction(() => undefined),

  NativeMicrotasksCxx: { queueMicrotask },
  NativeDOMCxx: phone.views.manager,
  NativePerformanceCxx: { now: () => performance.now() },
  NativeAnimatedModule: animations(),
  NativeAnimatedTurboModule: animations(),
  ImageLoader: { getSize: async () => (phone.isAndroid ? { width: 100, height: 100 } : [100, 100]) },
  ExpoFontLoader: { getLoadedFonts: () => [], customNativeFonts: [] },

  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer) => answer({ app_state: 'active' }),
  },
  RNCAsyncStorage: keyValueStore(phone),
  ...phone.network.modules,
  ExpoAsset: {},
  ExpoSplashScreen: {},
  SoundManager: {},
  StatusBarManager: {},
});
