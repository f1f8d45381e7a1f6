import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';

export const navigationRef = createNavigationContainerRef<RouteParams>();

/** When Android recreates the activity, the old navigator is unmounted last, and must not clear the new ref. */
export function holdNavigator(navigator: NavigationContainerRef<RouteParams> | null) {
  navigationRef.current = navigator;
  return () => {
    if (navigationRef.current === navigator) navigationRef.current = null;
  };
}
