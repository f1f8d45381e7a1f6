import 'expo';

import type { ComponentType } from 'react';
import { AppRegistry, Platform } from 'react-native';

/** Longer than all time limits in the app. */
const REQUEST_TIMEOUT_MS = 300_000;

// By default, iOS cancels a request after a minute without a response, but some documents take longer.
if (Platform.OS === 'ios') {
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...request: unknown[]) {
    this.timeout ||= REQUEST_TIMEOUT_MS;
    return open.apply(this, request as Parameters<typeof open>);
  };
}

export const registerApp = (name: string, App: ComponentType) => AppRegistry.registerComponent(name, () => App);
