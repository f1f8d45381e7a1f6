import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';

import { removeValue } from '@/core/store';
import { createEmitter } from '@/platform/emitter';

import { blockTouches } from '../ui/TouchShield';
import { ObserverRoute } from '../observers';
import { navigationRef } from './navigationRef';
import type { RouteParams } from './RouteParams';
import type { RouteName } from './routeNames';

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

/** Whether the idle limit has been reached since the last sign-in. */
export const isSessionLocked = () => locked;

/** Call this when the insurer has accepted a sign-in or its one-time code. */
export function unlockSession(): void {
  locked = false;
}

const idleTimes = createEmitter();

/** Use this to clear data that the next user must not see, such as a password. */
export const onIdle = idleTimes.subscribe;

/** Without the time of the sign-in, a restart opens "Login". */
const forgetSignIn = () => removeValue('lastTime');

function returnToLogin(params?: RouteParams['Login']) {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getCurrentRoute();
  if (!route || PublicRoutes.includes(route.name)) return;
  void forgetSignIn();
  navigationRef.dispatch(StackActions.replace('Login', params));
}

/** Called with false when the session has ended. */
export function onAction(active: boolean, showMessage = true): void {
  if (!active) returnToLogin({ showMessage });
}

/** Called with false when the idle limit is reached, which ends the session even if a public route is in front. */
export function handleIdleChange(active: boolean): void {
  if (active) return;
  locked = true;
  void forgetSignIn();
  idleTimes.emit();
  onAction(false);
}

/** Handles the back button if the screen doesn't. */
export function backBtnPress(): boolean {
  returnToLogin();
  return true;
}

export function handleChangeRoute({ data: { state } }: { data: { state: NavigationState } }): void {
  blockTouches();
  ObserverRoute.notify(state.routes[0]!.name);
}

export function enterHome(params?: RouteParams['Home']): void {
  navigationRef.dispatch(CommonActions.reset({ routes: [{ name: 'Home', params }] }));
}

export const getRouteStack = (): string[] =>
  navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [];
