import { useId, useState } from 'react';

import { ObserverPhoto } from '../../observers';
import { useOnMount, useSubscription } from '../../screen';

/** The member's own portrait, also when it changes; nothing while there is none. */
export function useMemberPhoto(): string | undefined {
  const key = useId();
  const [photo, setPhoto] = useState(ObserverPhoto.photo);

  useOnMount(async () => setPhoto(await ObserverPhoto.getPhoto()));
  useSubscription((listener: (address?: string) => void) => ObserverPhoto.subscribe(listener, key), setPhoto);

  return photo;
}
