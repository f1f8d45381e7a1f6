import { constantesLocales } from '@/core/constants';
import { setObjectFromAsyncStorage } from '@/core/store';

import { Observable } from './Observable';

/** The portrait of the member whose session it is. */
class ObservablePhoto extends Observable<[address: string]> {
  async notify(address: string): Promise<void> {
    await setObjectFromAsyncStorage(constantesLocales.KEY_FOTO_USER, address);
    this.announce(address);
  }
}

export const ObserverPhoto = new ObservablePhoto();
