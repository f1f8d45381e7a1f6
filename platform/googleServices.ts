import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';

interface Services extends TurboModule {
  androidGetPlayServicesStatus(): Promise<{ isAvailable: boolean }>;
}

/** Whether the phone has the services of Google that it needs. An iPhone needs none. */
export async function hasGoogleServices(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  // The package's own function asks for the settings of the analytics, which not every build has.
  const services = TurboModuleRegistry.get<Services>('NativeRNFBTurboUtils');
  return (await services?.androidGetPlayServicesStatus())?.isAvailable ?? true;
}
