import { BackHandler } from 'react-native';

/**
 * Hears the phone's back button. The last listener is asked first; one that answers true has taken the press.
 * Answers the function that ends it.
 */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = (): void => BackHandler.exitApp();
