// Native modules for the phone's features. The simulated member grants every permission.
import { randomUUID } from 'node:crypto';

import { cacheOf } from './files';
import type { NativeFunction, NativeModule } from './modules';
import type { Phone } from './phone';

/**
 * Both functions share `status` through the closure. Until `request` is called, `state` reports
 * 'undetermined' and not granted; afterwards it reports 'granted' for the rest of this phone's
 * life.
 */
function permission() {
  let status = 'undetermined';
  const state = async () => ({ status, granted: status === 'granted', canAskAgain: true, expires: 'never' });
  const request = () => {
    status = 'granted';
    return state();
  };
  return { state, request };
}

/**
 * By default, a picker behaves as if the member closed it without a choice. A test that needs a
 * file or picture replaces the function with `phone.answer`.
 */
const pickNothing = async () => ({ canceled: true, assets: null });

/**
 * A function rather than a constant, so that each position carries the time of its own request.
 */
const position = () => ({
  coords: {
    latitude: 4.65,
    longitude: -74.06,
    accuracy: 10,
    altitude: 0,
    altitudeAccuracy: 1,
    heading: 0,
    speed: 0,
  },
  timestamp: Date.now(),
});

interface Service {
  server?: string;
  service?: string;
}

/** On Android, the app only uses this to identify the sensor and to delete passwords of earlier versions. */
function keychain({ isAndroid, data: { keychain: entries } }: Phone): NativeModule {
  // Internet credentials are named by `server` and generic passwords by `service`. One map holds
  // both kinds, so the same name means the same entry.
  const nameIn = (options?: Service) => options?.server ?? options?.service ?? '';
  const has = async (options?: Service) => entries.has(nameIn(options));
  // Returns true even if there was no such entry, so deleting twice does no harm.
  const remove = async (options?: Service) => {
    entries.delete(nameIn(options));
    return true;
  };
  return {
    getSupportedBiometryType: async () => (isAndroid ? 'Fingerprint' : 'FaceID'),
    hasInternetCredentialsForOptions: has,
    hasGenericPasswordForOptions: has,
    resetInternetCredentialsForOptions: remove,
    resetGenericPasswordForOptions: remove,
    async setInternetCredentialsForServer(service: string, username, password, { storage }) {
      entries.set(service, { service, username, password, storage });
      return { service, storage };
    },
    // A missing entry gives false, not null, so callers can test the result directly.
    getInternetCredentialsForServer: async (service: string) => entries.get(service) ?? false,
  };
}

/** Holds passwords on Android, and the app's encryption key on both systems. */
function secureStore({ data: { keychain: entries } }: Phone): NativeModule {
  // This shares the map with `keychain`, but adds the service to the key: key 'pin' of service
  // 'app' is stored as 'app/pin'. Reading with another `keychainService` therefore finds nothing.
  const nameOf = (key: string, { keychainService = '' }) => `${keychainService}/${key}`;
  return {
    // `void` hides the map that `set` returns, so the app gets undefined. The same text can be
    // read with the synchronous and asynchronous functions, because both use `nameOf`.
    setValueWithKeySync: (text: string, key: string, options: object) => void entries.set(nameOf(key, options), text),
    getValueWithKeySync: (key: string, options: object) => entries.get(nameOf(key, options)) ?? null,
    canUseBiometricAuthentication: () => true,
    setValueWithKeyAsync: async (text: string, key: string, options: object) =>
      void entries.set(nameOf(key, options), text),
    getValueWithKeyAsync: async (key: string, options: object) => entries.get(nameOf(key, options)) ?? null,
    deleteValueWithKeyAsync: async (key: string, options: object) => void entries.delete(nameOf(key, options)),
  };
}

/** Copies each picture to a new file without changing it. */
const imageManipulator = (phone: Phone): NativeModule => ({
  manipulate(source: string) {
    const { files } = phone;
    const size = { width: 100, height: 100 };
    const release = () => {};
    // The source is read when saving, not when `manipulate` is called, so the promise rejects if
    // the source has been deleted in between. The random name keeps repeated saves apart, and
    // base64 is only returned on request.
    const saveAsync = async ({ base64 = false }) => {
      const uri = `${cacheOf(phone)}ImageManipulator/${randomUUID()}.jpg`;
      files.write(uri, files.read(source));
      return { uri, ...size, base64: base64 ? files.read(uri).toString('base64') : undefined };
    };
    // Each editing step returns this same object, so steps can be chained in any order before
    // `renderAsync`. The reported size stays 100 x 100 whatever the steps ask for.
    const context = {
      resize: () => context,
      crop: () => context,
      rotate: () => context,
      renderAsync: async () => ({ ...size, saveAsync, release }),
      release,
    };
    return context;
  },
});

interface AndroidDialog {
  title?: string;
  message?: string;
  buttonNeutral?: string;
  buttonNegative?: string;
  buttonPositive?: string;
}

interface IosDialog {
  title?: string;
  message?: string;
  buttons: Record<string, string>[];
}

const dialogs = (phone: Phone): Record<string, NativeModule> => ({
  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    // The rest pattern leaves the three button texts in `texts`. The answer comes when the test
    // presses a button, not when the dialog opens.
    showAlert({ title, message, ...texts }: AndroidDialog, _fail, answer: NativeFunction) {
      // The position in this list gives the button's constant: 0 - 3 is -3 for neutral, and 2 - 3
      // is -1 for positive. The index is taken before absent buttons are dropped, so a dialog with
      // only a positive button still answers -1.
      const buttons = [texts.buttonNeutral, texts.buttonNegative, texts.buttonPositive].flatMap((text, index) =>
        text ? { text, press: () => answer('buttonClicked', index - 3) } : [],
      );
      // Android never shows a dialog that is opened while another app is in front.
      if (!phone.isInBackground) phone.dialogs.push({ title, message, buttons });
    },
  },
  AlertManager: {
    alertWithArgs({ title, message, buttons }: IosDialog, answer: NativeFunction) {
      // Each button is an object whose key is its id and whose value is its text. From [{ 0: 'No'
      // }, { 1: 'Sí' }] come the pairs ['0', 'No'] and ['1', 'Sí'], and pressing 'Sí' answers with
      // the number 1.
      const texts = buttons.flatMap((button) => Object.entries(button));
      phone.dialogs.push({
        title,
        message,
        buttons: texts.map(([id, text]) => ({ text, press: () => answer(Number(id), '') })),
      });
    },
  },
});

interface DayPicker {
  value: number;
  minimumDate?: number;
  maximumDate?: number;
  dialogButtons: Record<'positive' | 'negative', { label: string }>;
}

/** Android's date picker. It only reports the day that the member confirms. */
const dayPicker = ({ dialogs: open }: Phone): NativeModule => ({
  // The promise stays pending until a button is pressed. The `days` entry is what lets
  // `Phone.pickDay` recognise this dialog and turn it to a day within the range.
  open: ({ value, dialogButtons: { positive, negative }, ...range }: DayPicker) =>
    new Promise((answer) => {
      // Starts at the day the app proposed, so confirming without picking reports that day. The
      // positive button reads the variable when pressed and thus sees the last `turnTo`.
      let timestamp = value;
      const turnTo = (time: number) => {
        timestamp = time;
      };
      open.push({
        days: { ...range, turnTo },
        buttons: [
          { text: negative.label, press: () => answer({ action: 'dismissedAction' }) },
          { text: positive.label, press: () => answer({ action: 'dateSetAction', timestamp, utcOffset: 0 }) },
        ],
      });
    }),
});

export function deviceModules(phone: Phone): Record<string, NativeModule> {
  // Each permission has its own status, so granting the location doesn't grant the camera. Every
  // new phone starts with all of them undetermined, even when it takes over the data of a closed
  // one.
  const location = permission();
  const tracking = permission();
  const camera = permission();
  const pictures = permission();
  return {
    RNKeychainManager: keychain(phone),
    ExpoSecureStore: secureStore(phone),
    ExpoImageManipulator: imageManipulator(phone),
    ...dialogs(phone),
    ToastAndroid: { getConstants: () => ({ SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 }) },
    PermissionsAndroid: {
      // Stays false even after a request, so an app that checks first has to ask each time.
      checkPermission: async () => false,
      requestPermission: async () => 'granted',
      requestMultiplePermissions: async (names: string[]) => Object.fromEntries(names.map((name) => [name, 'granted'])),
    },
    IntentAndroid: { canOpenURL: async () => true },
    LinkingManager: { canOpenURL: async () => true },
    FileViewerTurbo: {
      // Problems are recorded with `phone.fail`, so the app's call still resolves, and the test
      // fails at its next wait.
      async open(path: string) {
        if (phone.isInBackground) phone.fail('the document viewer', 'Another app is in front');
        // The real viewer would open without an error, but show nothing.
        if (!phone.files.has(path)) phone.fail('the document viewer', `There is no file ${path}`);
      },
    },
    RNCDatePicker: dayPicker(phone),
    ExpoDocumentPicker: { getDocumentAsync: pickNothing },
    ExponentImagePicker: {
      getCameraPermissionsAsync: camera.state,
      requestCameraPermissionsAsync: camera.request,
      getMediaLibraryPermissionsAsync: pictures.state,
      requestMediaLibraryPermissionsAsync: pictures.request,
      launchCameraAsync: pickNothing,
      launchImageLibraryAsync: pickNothing,
    },
    ExpoTrackingTransparency: { getPermissionsAsync: tracking.state, requestPermissionsAsync: tracking.request },
    ExpoLocation: {
      getForegroundPermissionsAsync: location.state,
      requestForegroundPermissionsAsync: location.request,
      hasServicesEnabledAsync: async () => true,
      getCurrentPositionAsync: async () => position(),
    },
    RNCGeolocation: { getCurrentPosition: (_options, tell) => tell(position()) },
    ExpoApplication: {
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
      getInstallationTimeAsync: async () => Date.now(),
    },
    ExpoDevice: {
      isDevice: true,
      brand: 'test',
      manufacturer: 'test',
      modelName: 'Phone',
      modelId: null,
      osName: phone.isAndroid ? 'Android' : 'iOS',
      osVersion: phone.isAndroid ? '14' : '17.0',
      osBuildId: 'test',
      productName: 'test',
      deviceName: 'Teléfono de prueba',
      deviceType: 1,
    },
  };
}
