/*
 * Keeps the member's photo in memory, backed by storage. A new one is stored first, then kept and
 * announced.
 */
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { portraitUrl } from '@/services/portraits';

import { Observable } from './Observable';

const { KEY_FOTO_USER } = constantesLocales;

class ObservablePhoto extends Observable<[url?: string]> {
  /** Undefined if there is none, and after a restart until `getPhoto` has loaded it. */
  photo?: string;

  async getPhoto(): Promise<string | undefined> {
    if (this.photo) return this.photo;
    const stored = portraitUrl(await getValueFromAsyncStorage(KEY_FOTO_USER));
    // If `notify` sets a photo while the storage is being read, that newer photo wins over the
    // stored one.
    return (this.photo ??= stored);
  }

  async notify(url: string): Promise<void> {
    await setObjectFromAsyncStorage(KEY_FOTO_USER, url);
    this.photo = portraitUrl(url);
    this.announce(this.photo);
  }
}

export const ObserverPhoto = new ObservablePhoto();
