import type { PlainRouteName } from '../routes/RouteParams';

export interface MapDestination {
  nombre: string;
  /** Used to find the place if its position is unknown. */
  direccion?: string;
  /** In degrees. 0 or undefined if the position is unknown. */
  latitude?: number | string;
  /** In degrees. Always counts as west, even without a minus sign. */
  longitude?: number | string;
}

export interface MapParams {
  destination: MapDestination;
  /** The screen that the header's close button opens. */
  backScreen?: PlainRouteName;
}
