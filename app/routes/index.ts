export type { AffiliatedPerson, Affiliation, AffiliationDetailParams } from './AffiliationParams';
export type { AuthorizationAction, ChosenMember, RenewalServiceDetail, RequestChoices } from './AuthorizationParams';
export { IdleTimer } from './IdleTimer';
export { wasClockSetBack } from './idleTime';
export { holdNavigator, navigationRef } from './navigationRef';
export {
  backBtnPress,
  enterHome,
  getRouteStack,
  handleChangeRoute,
  handleIdleChange,
  isSessionLocked,
  onAction,
  onIdle,
  PublicRoutes,
  unlockSession,
} from './sessionGuard';
export type { EditorParams, Navigation, PlainRouteName, RouteParams, ScreenProps } from './RouteParams';
export { type RouteName, routeNames } from './routeNames';
export { stackRouter } from './stackRouter';
