import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface Services extends TurboModule {
  androidGetPlayServicesStatus(): Promise<{ isAvailable: boolean }>;
}

/** True on iOS, where the app needs no Google services. */
export async function hasGoogleServices(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  // Firebase's own function for this needs the settings for analytics, which some builds don't have.
  const services = TurboModuleRegistry.get<Services>('NativeRNFBTurboUtils');
  return (await services?.androidGetPlayServicesStatus())?.isAvailable ?? true;
}
