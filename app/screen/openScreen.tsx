import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';

import { navigationRef, type RouteName, type RouteParams, RouteTable, type ScreenProps, stackRouter } from '../routes';

const Stack = createNativeStackNavigator<RouteParams>();

const Elsewhere = ({ route }: ScreenProps<RouteName>) => <Text>{route.name}</Text>;

/** For tests: shows one screen, on top of others if asked, where every other route is only its name. */
export function openScreen<Name extends RouteName>(
  name: Name,
  Screen: ComponentType<ScreenProps<Name>>,
  { params, beneath = [] }: { params?: RouteParams[Name]; beneath?: RouteName[] } = {},
) {
  const routes = [...beneath.map((other) => ({ name: other })), { name, params }];
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={stackRouter}>
        {RouteTable.map((route) => (
          <Stack.Screen
            key={route.name}
            name={route.name}
            component={(route.name === name ? Screen : Elsewhere) as ComponentType}
          />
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

/** For tests: the device's back button. */
export const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
