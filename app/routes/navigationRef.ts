import { createNavigationContainerRef } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';

/** The navigator for code outside of the screens. */
export const navigationRef = createNavigationContainerRef<RouteParams>();
