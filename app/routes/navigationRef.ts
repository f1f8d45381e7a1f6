import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';

/** Gives code outside the screens access to the navigator. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/**
 * The `ref` for the navigator. When Android recreates the activity, for example after the font size has changed, the
 * old navigator is unmounted after the new one has mounted. Only the current one may reset `navigationRef`.
 */
export function holdNavigator(navigator: NavigationContainerRef<RouteParams> | null) {
  navigationRef.current = navigator;
  return () => {
    if (navigationRef.current === navigator) navigationRef.current = null;
  };
}
