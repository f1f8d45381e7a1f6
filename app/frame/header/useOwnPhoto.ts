import { useId, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { photoAddress } from '@/services/portraits';

import { ObserverPhoto } from '../../observers';
import { useOnOpen, useSubscription } from '../../screen';

/** The member's own portrait, also when it changes; nothing while there is none. */
export function useOwnPhoto(): string | undefined {
  const key = useId();
  const [photo, setPhoto] = useState<string>();
  const show = (stored: unknown) => setPhoto(photoAddress(stored));

  useOnOpen(async () => show(await getValueFromAsyncStorage(constantesLocales.KEY_FOTO_USER)));
  useSubscription((listener: (address: string) => void) => ObserverPhoto.subscribe(listener, key), show);

  return photo;
}
