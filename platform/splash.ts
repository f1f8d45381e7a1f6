import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash screen visible until `hideSplash` is called. Call this before the first render. */
export const keepSplash = (): void => void SplashScreen.preventAutoHideAsync();

export const hideSplash = (): void => SplashScreen.hide();
