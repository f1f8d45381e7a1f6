import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';

import { removeValue } from '@/core/store';
import { createEmitter } from '@/platform/emitter';

import { blockTouches } from '../ui/TouchShield';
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

let locked = false;

/** Since the idle time has ended, and until the next sign-in, no private route comes to the front. */
export const isSessionLocked = () => locked;

/** To be called once the insurer has accepted a sign-in, or the code for one. */
export function unlock(): void {
  locked = false;
}

const idleTimes = createEmitter();

/** For what must not be left to whoever comes next. Answers the function that ends it. */
export const onIdle = idleTimes.subscribe;

/** Without the time of the sign-in, a restart leads to "Login". */
const forgetSignIn = () => removeValue('lastTime');

function returnToLogin(params?: RouteParams['Login']) {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getCurrentRoute();
  if (!route || PublicRoutes.includes(route.name)) return;
  void forgetSignIn();
  navigationRef.dispatch(StackActions.replace('Login', params));
}

/** Called with false when a session has ended. */
export function onAction(active: boolean, showMessage = true): void {
  if (!active) returnToLogin({ showMessage });
}

/** Called with false when nobody has used the app for a while. That also ends a session beneath a public route. */
export function handleIdleChange(active: boolean): void {
  if (active) return;
  locked = true;
  void forgetSignIn();
  idleTimes.announce();
  onAction(false);
}

/** What the back button does on a screen that has no use for it. The press never goes further. */
export function backBtnPress(): boolean {
  returnToLogin();
  return true;
}

/** Announces the bottom route of the stack at each change. The second half of a double tap ends here. */
export function handleChangeRoute({ data: { state } }: { data: { state: NavigationState } }): void {
  blockTouches();
  ObserverRoute.notify(state.routes[0]!.name);
}

/** Where a sign-in ends: nothing of what was open before stays beneath. */
export function enterHome(params?: RouteParams['Home']): void {
  navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'Home', params }] }));
}

/** Their names, from the bottom of the stack to the one in front. */
export const getRouteStack = (): string[] =>
  navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [];
