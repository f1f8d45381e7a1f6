import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface Services extends TurboModule {
  androidGetPlayServicesStatus(): Promise<{ isAvailable: boolean }>;
}

/** Whether the phone has the Google services that the app needs. On iOS, it needs none. */
export async function hasGoogleServices(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  // Firebase's own function for this needs the settings for analytics, which some builds don't have. So call the native
  // module directly.
  const services = TurboModuleRegistry.get<Services>('NativeRNFBTurboUtils');
  return (await services?.androidGetPlayServicesStatus())?.isAvailable ?? true;
}
