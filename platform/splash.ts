import * as SplashScreen from 'expo-splash-screen';

/** The splash screen stays until it is hidden. Called before anything is drawn. */
export const keepSplash = (): void => void SplashScreen.preventAutoHideAsync();

export const hideSplash = (): void => SplashScreen.hide();
