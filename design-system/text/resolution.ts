import { useWindowDimensions } from 'react-native';

import { DevicesResolutions } from './options';

const WIDEST_PHONE = 720;

/** The size of the window; the component is drawn again when it changes. */
export function useMediaQuery() {
  const { height, width } = useWindowDimensions();
  return { height, width };
}

export function useDeviceResolution() {
  const { height, width } = useMediaQuery();
  const device = width > WIDEST_PHONE ? DevicesResolutions.Tablet : DevicesResolutions.Movil;
  return { device, height, width };
}
