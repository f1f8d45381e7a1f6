/*
 * Starts with the photo `ObserverPhoto` already holds, requests it on mount and follows later
 * changes, under a key of its own per instance.
 */
import { useId, useState } from 'react';

import { ObserverPhoto } from '../../observers';
import { useOnMount, useSubscription } from '../../screen';

export function useMemberPhoto(): string | undefined {
  const key = useId();
  const [photo, setPhoto] = useState(ObserverPhoto.photo);

  useOnMount(async () => setPhoto(await ObserverPhoto.getPhoto()));
  useSubscription((listener: (url?: string) => void) => ObserverPhoto.subscribe(listener, key), setPhoto);

  return photo;
}
