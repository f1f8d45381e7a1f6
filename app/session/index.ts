export type { CodeDeliveryParams } from './CodeDeliveryParams';
export { type SignedIn, useSessionStart } from './useSessionStart';
