import { Platform } from 'react-native';

/** Longer than iOS takes to close a window, in milliseconds. */
const CLOSING = 500;

/**
 * For a change of route that is asked for in a window, which is told to close first: iOS makes none while a window is
 * still closing. It takes place although whoever asks for it has gone with the window.
 */
export function afterWindow(changeRoute: () => void): void {
  if (Platform.OS === 'ios') setTimeout(changeRoute, CLOSING);
  else changeRoute();
}
