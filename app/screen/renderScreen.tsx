/*
 * Mounts a single real screen in a native stack that uses the app's `stackRouter`, so tests meet
 * the same navigation rules as the app. The helpers then press buttons, move the fake clock and
 * read the route in front through the shared `navigationRef`, so `renderScreen` has to come first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';

import { navigationRef, type RouteName, routeNames, type RouteParams, type ScreenProps, stackRouter } from '../routes';

const Stack = createNativeStackNavigator<RouteParams>();

const OtherScreen = ({ route }: ScreenProps<RouteName>) => <Text>{route.name}</Text>;

/** All other routes only show their names. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  Screen: ComponentType<ScreenProps<Name>>,
  { params, beneath = [] }: { params?: RouteParams[Name]; beneath?: RouteName[] } = {},
) {
  // `beneath` is listed from the bottom up, and the last route is the one in front.
  const routes = [...beneath.map((other) => ({ name: other })), { name, params }];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={stackRouter}>
        {routeNames.map((other) => (
          <Stack.Screen key={other} name={other} component={(other === name ? Screen : OtherScreen) as ComponentType} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

export function routeInFront() {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return { name, params };
}

/**
 * Each name is looked up after the previous press has settled, so one press may bring up the
 * button for the next.
 */
export async function press(...names: (string | RegExp)[]) {
  for (const name of names) await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
}

export const advanceTimers = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

export const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
