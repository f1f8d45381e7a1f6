// Native modules that are at work all the time. Their calls tell nobody anything.
import type { NativeFunction, NativeModule } from './modules';
import type { Phone } from './phone';

/** A module all of whose functions do the same. */
const everyFunction = (answer: NativeFunction) =>
  new Proxy<NativeModule>({}, { get: (own, key: string) => own[key] ?? answer });

const nothingIsOn = () => everyFunction((tell) => typeof tell === 'function' && tell(false));

const window = { width: 360, height: 760, scale: 2, fontScale: 1 };
const screen = { ...window, height: 800 };
const inPixels = (size: typeof window) => ({
  ...size,
  width: size.width * 2,
  height: size.height * 2,
  densityDpi: 320,
});

interface Movement {
  toValue: number;
  frames?: number[];
  iterations?: number;
}

/** Movements that the native side carries out by itself. It only tells their end. */
function animations(): NativeModule {
  const running = new Map<number, { timer?: NodeJS.Timeout; toValue: number; tell: NativeFunction }>();
  const end = (id: number, finished: boolean) => {
    const animation = running.get(id);
    running.delete(id);
    clearTimeout(animation?.timer);
    animation?.tell({ finished, value: finished ? animation.toValue : undefined });
  };
  return {
    // Another way to ask for all of this.
    queueAndExecuteBatchedOperations: null,
    startAnimatingNode(id, _node, { frames = [], toValue, iterations = 1 }: Movement, tell) {
      const time = (frames.length * iterations * 1000) / 60;
      running.set(id, { timer: iterations > 0 ? setTimeout(() => end(id, true), time) : undefined, toValue, tell });
    },
    stopAnimation: (id) => end(id, false),
  };
}

/** Android can't read an entry back that is longer. */
const LONGEST_ENTRY = 2 * 1024 * 1024;

/** How long the phone takes to read or to write, in milliseconds. A screen is drawn before. */
const STORING = 20;

const keyValueStore = ({ isAndroid, data: { store }, fail }: Phone): NativeModule => ({
  multiGet(keys: string[], answer) {
    const entries = keys.map((key) => [key, store.get(key) ?? null]);
    setTimeout(answer, STORING, null, entries);
  },
  multiSet(pairs: [string, string][], answer) {
    for (const [key, text] of pairs) {
      if (isAndroid && text.length > LONGEST_ENTRY) fail('the store', `What is stored as "${key}" is too long`);
      store.set(key, text);
    }
    setTimeout(answer, STORING, null);
  },
  multiRemove(keys: string[], answer) {
    for (const key of keys) store.delete(key);
    setTimeout(answer, STORING, null);
  },
  getAllKeys: (answer) => setTimeout(answer, STORING, null, [...store.keys()]),
});

const android = { Version: 34, Release: '14', Model: 'Phone', Brand: 'test', Manufacturer: 'test', uiMode: 'normal' };
const ios = { osVersion: '17.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false };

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
  // Each flag keeps the value that the code has for it.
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
