/** Sends nothing to a server. To see the events, listen for "analytics" on `window`. */
export const logAnalyticsEvent = (name: string, params: Record<string, unknown>): void => {
  window.dispatchEvent(new CustomEvent('analytics', { detail: { name, params } }));
};
