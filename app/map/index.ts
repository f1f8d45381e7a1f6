export type { MapDestination, MapParams } from './MapParams';
export { openMap } from './openMap';
