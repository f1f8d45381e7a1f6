import type { Navigation } from '../routes';

/** Goes back to the screen beneath, or opens the route in place of this one when there is none. */
export const goBackOr = (navigation: Navigation, ...route: Parameters<Navigation['replace']>): void =>
  navigation.canGoBack() ? navigation.goBack() : navigation.replace(...route);
