import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, useEffect } from 'react';

import { cdns, environments, Jwe } from '@/core/relay';
import { setRouteStackGetter } from '@/core/requests';
import { onSessionEnd } from '@/core/store';
import { Config, OstrivanProvider, theme } from '@/design-system';
import { onBackButton } from '@/platform/backButton';

import {
  backBtnPress,
  getRouteStack,
  handleChangeRoute,
  handleIdleChange,
  holdNavigator,
  IdleTimer,
  onAction,
  routeNames,
  type RouteParams,
  stackRouter,
} from './routes';
import { RouteTable } from './routes/RouteTable';
import { ScreenBoundary } from './ScreenBoundary';
import { colores, getStatusBarStyle, TouchShield } from './ui';

const WORKER_COUNT = 8;
const IDLE_LIMIT_MS = 300000;

const Stack = createNativeStackNavigator<RouteParams>();

onSessionEnd(onAction);
setRouteStackGetter(getRouteStack);

export function MyStack() {
  // Called before the navigator's back handler: a parent's effects run last, and the newest handler is called first.
  useEffect(() => onBackButton(backBtnPress), []);

  return (
    <NavigationContainer
      ref={holdNavigator}
      // By default, development builds log unhandled actions with all their parameters, which can include passwords.
      onUnhandledAction={({ type }) => console.warn(`Nothing to do for ${type}`)}
    >
      {Array.from({ length: WORKER_COUNT }, (_, index) => (
        <Jwe key={index} cdn={index % 2 === 0 ? cdns.CLOUDFLARE : cdns.JSDELIVR} environment={environments.pre} />
      ))}
      <IdleTimer limit={IDLE_LIMIT_MS} onAction={handleIdleChange}>
        <OstrivanProvider theme={theme} config={Config}>
          <Stack.Navigator
            initialRouteName="OnBoarding"
            screenOptions={({ route }) => ({
              headerShown: false,
              gestureEnabled: true,
              // By default, from iOS 26 on, a swipe anywhere on the screen goes back, even on a web page or a form.
              fullScreenGestureEnabled: false,
              statusBarStyle: getStatusBarStyle(route),
              contentStyle: { backgroundColor: colores.blanco.blanco100 },
            })}
            UNSTABLE_router={stackRouter}
            screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
            screenListeners={{ state: handleChangeRoute }}
          >
            {routeNames.map((name) => (
              <Stack.Screen key={name} name={name} getComponent={RouteTable[name] as () => ComponentType} />
            ))}
          </Stack.Navigator>
          <TouchShield />
        </OstrivanProvider>
      </IdleTimer>
    </NavigationContainer>
  );
}
