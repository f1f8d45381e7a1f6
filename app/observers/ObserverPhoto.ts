import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { portraitUrl } from '@/services/portraits';

import { Observable } from './Observable';

const { KEY_FOTO_USER } = constantesLocales;

/** The portrait of the member whose session it is. A sign-in brings it, and tells everybody, too. */
class ObservablePhoto extends Observable<[address?: string]> {
  /** Nothing while there is none, and after a restart until `getPhoto` has read it. */
  photo?: string;

  async getPhoto(): Promise<string | undefined> {
    if (this.photo) return this.photo;
    const stored = portraitUrl(await getValueFromAsyncStorage(KEY_FOTO_USER));
    return (this.photo ??= stored);
  }

  async notify(address: string): Promise<void> {
    await setObjectFromAsyncStorage(KEY_FOTO_USER, address);
    this.photo = portraitUrl(address);
    this.announce(this.photo);
  }
}

export const ObserverPhoto = new ObservablePhoto();
