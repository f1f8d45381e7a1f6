import type { PlainRouteName } from '../routes/RouteParams';

export interface MapDestination {
  nombre: string;
  /** Helps to find a place whose position is unknown. */
  direccion?: string;
  /** Degrees as a number or a text; 0 or nothing when the position is unknown. */
  latitude?: number | string;
  /** Always counts as west. */
  longitude?: number | string;
}

export interface MapParams {
  destination: MapDestination;
  /** Where the close cross leads. */
  backScreen?: PlainRouteName;
}
