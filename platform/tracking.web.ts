/*
 * Reports tracking as unavailable in a browser, so asking for it shows no question.
 */
import type { TrackingStatus } from './tracking';

export const trackingStatus = async (): Promise<TrackingStatus> => 'unavailable';

export const askForTracking = trackingStatus;
