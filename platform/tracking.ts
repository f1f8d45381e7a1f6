import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

const states = { undetermined: 'not-determined', granted: 'authorized', denied: 'denied' } as const;

export type TrackingStatus = (typeof states)[keyof typeof states] | 'unavailable';

/** Whether the app may track the member across other apps. Only iOS has this permission. */
export const trackingStatus = async (): Promise<TrackingStatus> =>
  Platform.OS === 'ios' ? states[(await getTrackingPermissionsAsync()).status] : 'unavailable';

/** The system asks the member only once. */
export const askForTracking = async (): Promise<TrackingStatus> =>
  states[(await requestTrackingPermissionsAsync()).status];
