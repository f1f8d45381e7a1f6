import Geolocation from '@react-native-community/geolocation';

import { hasGoogleServices } from './googleServices';
import type { Position } from './position';

/** The search needs its own timeout, because the app can't cancel it. */
const options = { maximumAge: 10_000, timeout: 15_000 };

/** Uses GPS and the network at the same time. GPS often fails indoors, and some phones can't use the network. */
const findPhone = () =>
  new Promise<Position>((resolve, reject) => {
    let failures = 0;
    const fail = ({ message }: { message: string }) => {
      failures += 1;
      if (failures === 2) reject(new Error(message));
    };
    Geolocation.getCurrentPosition(resolve, fail, { ...options, enableHighAccuracy: true });
    Geolocation.getCurrentPosition(resolve, fail, { ...options, enableHighAccuracy: false });
  });

export async function positionWithoutGoogle(): Promise<Position | undefined> {
  if (await hasGoogleServices()) return undefined;
  // By default, the package asks for permission again if the member has allowed only an approximate position.
  Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });
  return findPhone();
}
