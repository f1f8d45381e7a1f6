import * as SplashScreen from 'expo-splash-screen';

/** Call this before the first render. */
export const keepSplash = (): void => void SplashScreen.preventAutoHideAsync();

export const hideSplash = (): void => SplashScreen.hide();
