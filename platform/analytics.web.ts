/** Nothing is kept or sent; who listens on the page for "analytics" sees the event. */
export const logAnalyticsEvent = (name: string, params: Record<string, unknown>): void => {
  window.dispatchEvent(new CustomEvent('analytics', { detail: { name, params } }));
};
