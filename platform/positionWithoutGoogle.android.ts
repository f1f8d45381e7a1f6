import Geolocation from '@react-native-community/geolocation';

import { hasGoogleServices } from './googleServices';
import type { Position } from './position';

/** It gives up by itself, since nobody else could end the search. */
const options = { maximumAge: 10_000, timeout: 15_000 };

/** Asks satellites and network at once: the former are not seen indoors, the latter not on every phone. */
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
  // The member has been asked already, and may have allowed a rough position only.
  Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });
  return findPhone();
}
