import { useId, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { photoAddress } from '@/services/portraits';

import { ObserverContracts, ObserverPhoto } from '../../observers';
import { useOnOpen, useSubscription } from '../../screen';

/** What was read last, by the contracts of the session: a screen that begins with it doesn't move when it is read. */
const lastShown = new WeakMap<typeof ObserverContracts.contracts, string | undefined>();

/** The member's own portrait, also when it changes; nothing while there is none. */
export function useOwnPhoto(): string | undefined {
  const key = useId();
  const [photo, setPhoto] = useState(() => lastShown.get(ObserverContracts.contracts));
  const show = (stored: unknown) => {
    const address = photoAddress(stored);
    lastShown.set(ObserverContracts.contracts, address);
    setPhoto(address);
  };

  useOnOpen(async () => show(await getValueFromAsyncStorage(constantesLocales.KEY_FOTO_USER)));
  useSubscription((listener: (address: string) => void) => ObserverPhoto.subscribe(listener, key), show);

  return photo;
}
