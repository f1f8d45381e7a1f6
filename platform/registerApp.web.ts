import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** A page has nobody else who starts the component. */
export function registerApp(name: string, App: ComponentType) {
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
