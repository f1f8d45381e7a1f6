import type { Navigation } from '../routes';

/** Goes back to the previous screen, or opens the given route if there is none. */
export const goBackOr = (navigation: Navigation, ...route: Parameters<Navigation['replace']>): void =>
  navigation.canGoBack() ? navigation.goBack() : navigation.replace(...route);
