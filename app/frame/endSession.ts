import { deleteTokenAndExitApp } from '@/core/store';

import type { Navigation } from '../routes';
import { storeLastTime } from '../session/storeSession';

/** Leads to "Login", with or without a network. */
export function endSession(navigation: Pick<Navigation, 'replace'>): void {
  // A restart would go on with a session whose sign-in was just now.
  void storeLastTime(10);
  // By itself the shell would open "Login" with the notice that a session has run out.
  navigation.replace('Login');
  void deleteTokenAndExitApp();
}
