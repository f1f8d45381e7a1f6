import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';

import { navigationRef, type RouteName, routeNames, type RouteParams, type ScreenProps, stackRouter } from '../routes';

const Stack = createNativeStackNavigator<RouteParams>();

const Elsewhere = ({ route }: ScreenProps<RouteName>) => <Text>{route.name}</Text>;

/** For tests: shows one screen, on top of others if asked, where every other route is only its name. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  Screen: ComponentType<ScreenProps<Name>>,
  { params, beneath = [] }: { params?: RouteParams[Name]; beneath?: RouteName[] } = {},
) {
  const routes = [...beneath.map((other) => ({ name: other })), { name, params }];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={stackRouter}>
        {routeNames.map((other) => (
          <Stack.Screen key={other} name={other} component={(other === name ? Screen : Elsewhere) as ComponentType} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

/** For tests: the route in front, with what it was opened with. */
export function routeInFront() {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return { name, params };
}

/** For tests: presses buttons, each once what the one before has done at once is over. */
export async function press(...names: (string | RegExp)[]) {
  for (const name of names) await act(async () => void fireEvent.press(screen.getByRole('button', { name })));
}

/** For tests with fake timers: lets time go by, with what is awaited meanwhile. */
export const advanceTimers = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

/** For tests: the device's back button. */
export const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
