import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';

import { shieldScreen } from '../look/TouchShield';
import { ObserverRoute } from '../observers';
import { navigationRef } from './navigationRef';
import type { RouteParams } from './RouteParams';
import type { RouteName } from './routeNames';

/** The routes on which somebody can be without a session. */
export const PublicRoutes: readonly string[] = [
  'Login',
  'OnBoarding',
  'Registro',
  'SeleccionarEnvioCodigo',
  'IngresarCodigoConfirmacion',
  'Terminos',
  'ProteccionDatos',
] satisfies RouteName[];

function returnToLogin(params?: RouteParams['Login']) {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getCurrentRoute();
  if (route && !PublicRoutes.includes(route.name)) navigationRef.dispatch(StackActions.replace('Login', params));
}

/** Called with false when nobody has used the app for a while, and when a session has ended. */
export function onAction(active: boolean, showMessage = true): void {
  if (!active) returnToLogin({ showMessage });
}

/** What the back button does on a screen that has no use for it. The press never goes further. */
export function backBtnPress(): boolean {
  returnToLogin();
  return true;
}

/** Announces the bottom route of the stack at each change. The second half of a double tap ends here. */
export function handleChangeRoute({ data: { state } }: { data: { state: NavigationState } }): void {
  shieldScreen();
  ObserverRoute.notify(state.routes[0]!.name);
}

/** Where a sign-in ends: nothing of what was open before stays beneath. */
export function enterHome(params?: RouteParams['Home']): void {
  navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'Home', params }] }));
}

/** Their names, from the bottom of the stack to the one in front. */
export const openRoutes = (): string[] => navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [];
