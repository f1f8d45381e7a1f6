/*
 * Logs the app's events with the default Firebase app.
 */
import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

export const logAnalyticsEvent = (name: string, params: Record<string, unknown>): void => {
  logEvent(getAnalytics(), name, params);
};
