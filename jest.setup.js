require('@expo/env').load(__dirname, { silent: true });

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: jest.fn(), logEvent: jest.fn() }));

jest.mock('react-native-file-viewer-turbo', () => ({ open: jest.fn(async () => {}) }));

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));

// Use Android's `BackHandler` on iOS as well, so that `pressBack` works in every screen test.
jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);

// Turn off endless animations, which would keep the tests of loading screens busy.
jest.mock('@/app/ui/useReducedMotion', () => ({ useReducedMotion: () => true }));

// A modal inside another one waits for `onLayout`. Tests have no layout, so this mock calls it.
jest.mock('react-native-screens', () => ({
  ...jest.requireActual('react-native-screens'),
  FullWindowOverlay({ children }) {
    require('react').useEffect(() => children.props.onLayout(), []);
    return children;
  },
}));
