import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** In a browser, there is no native code that starts the component. */
export function registerApp(name: string, App: ComponentType) {
  AppRegistry.registerComponent(name, () => App);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
