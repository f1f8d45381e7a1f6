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

const WORKERS = 8;
const IDLE_TIME = 300000;

const Stack = createNativeStackNavigator<RouteParams>();

onSessionEnd(onAction);
setRouteStackGetter(getRouteStack);

/** What every screen lives in. */
export function MyStack() {
  // An effect of this component comes after those of the navigator, which has a back handler of its own.
  useEffect(() => onBackButton(backBtnPress), []);

  return (
    <NavigationContainer
      ref={holdNavigator}
      // Without this, a development build prints what a screen is opened with when it can't be opened.
      onUnhandledAction={({ type }) => console.warn(`Nothing to do for ${type}`)}
    >
      {Array.from({ length: WORKERS }, (_, index) => (
        <Jwe key={index} cdn={index % 2 === 0 ? cdns.CLOUDFLARE : cdns.JSDELIVR} environment={environments.pre} />
      ))}
      <IdleTimer limit={IDLE_TIME} onAction={handleIdleChange}>
        <OstrivanProvider theme={theme} config={Config}>
          <Stack.Navigator
            initialRouteName="OnBoarding"
            screenOptions={({ route }) => ({
              headerShown: false,
              gestureEnabled: true,
              // Or a swipe over the middle of a page or a form leads out, too, from iOS 26 on.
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
