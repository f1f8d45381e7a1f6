import { BackHandler } from 'react-native';

/** The listener that was added last is called first. If it returns true, the others are not called. */
export function onBackButton(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

export const exitApp = (): void => BackHandler.exitApp();
