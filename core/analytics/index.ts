export { EVENTOS_FIREBASE } from './events';
export { type AnalyticsParams, FirebaseEventLogger } from './FirebaseEventLogger';
export { ReportEvent } from './ReportEvent';
