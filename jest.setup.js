// The settings of the build, as the bundler reads them from `.env`.
require('@expo/env').load(__dirname, { silent: true });

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: jest.fn(), logEvent: jest.fn() }));

jest.mock('react-native-file-viewer-turbo', () => ({ open: jest.fn(async () => {}) }));

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));

// With the back button of Android also where a test runs as iOS, so that `pressBack` works in every test of a screen.
jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);

// A movement without an end would keep every test of a waiting screen busy.
jest.mock('@/app/ui/useReducedMotion', () => ({ useReducedMotion: () => true }));

// Nothing here tells that a window is there.
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  FullWindowOverlay({ children }) {
    require('react').useEffect(() => children.props.onLayout(), []);
    return children;
  },
}));
