import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Milliseconds: longer than any limit of the app's own. */
const REQUEST_TIMEOUT_MS = 300_000;

// Left to itself, iOS gives a request up after a minute without an answer, and some documents take longer.
if (Platform.OS === 'ios') {
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...request: unknown[]) {
    this.timeout ||= REQUEST_TIMEOUT_MS;
    return open.apply(this, request as Parameters<typeof open>);
  };
}

/** The system starts the component under this name. */
export const registerApp = (name: string, App: ComponentType) => AppRegistry.registerComponent(name, () => App);
