import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';

/** The navigator for code outside of the screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();

/**
 * To be given to the navigator as its `ref`. Where Android makes the screen of the app anew, as after a change of the
 * letters' size, the old navigator ends when the new one is there already.
 */
export function holdNavigator(navigator: NavigationContainerRef<RouteParams> | null) {
  navigationRef.current = navigator;
  return () => {
    if (navigationRef.current === navigator) navigationRef.current = null;
  };
}
