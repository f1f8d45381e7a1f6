export type { AffiliatedPerson, Affiliation, AffiliationDetailParams } from './AffiliationParams';
export type { AuthorizationAction, ChosenMember, RenewalServiceDetail, RequestChoices } from './AuthorizationParams';
export { IdleTimer } from './IdleTimer';
export { isClockBefore } from './idleTime';
export { holdNavigator, navigationRef } from './navigationRef';
export {
  backBtnPress,
  enterHome,
  handleChangeRoute,
  isLocked,
  onAction,
  onIdle,
  onIdleTime,
  openRoutes,
  PublicRoutes,
  unlock,
} from './policy';
export type { EditorParams, Navigation, PlainRouteName, RouteParams, ScreenProps } from './RouteParams';
export { type RouteName, routeNames } from './routeNames';
export { stackRouter } from './stackRouter';
