import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** The system starts the component under this name. */
export const registerApp = (name: string, App: ComponentType) => AppRegistry.registerComponent(name, () => App);
