import { BackHandler } from 'react-native';

/**
 * Adds a listener for Android's back button. The listener that was added last is called first. If it returns true, the
 * others are not called. Returns a function that removes the listener.
 */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = (): void => BackHandler.exitApp();
