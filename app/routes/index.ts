export { IdleTimer } from './IdleTimer';
export { navigationRef } from './navigationRef';
export { backBtnPress, enterHome, handleChangeRoute, onAction, openRoutes, PublicRoutes } from './policy';
export type { Navigation, RouteParams, ScreenProps } from './RouteParams';
export { type RouteName, routeNames } from './routeNames';
export { stackRouter } from './stackRouter';
