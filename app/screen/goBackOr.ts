/*
 * Pops the current screen, or replaces it if nothing lies beneath.
 */
import type { Navigation } from '../routes';

export const goBackOr = (navigation: Navigation, ...route: Parameters<Navigation['replace']>): void =>
  navigation.canGoBack() ? navigation.goBack() : navigation.replace(...route);
