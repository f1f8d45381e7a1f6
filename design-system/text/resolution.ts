/*
 * Sorts the window into tablet or phone by its width, and updates when the window is resized.
 */
import { useWindowDimensions } from 'react-native';

import { DevicesResolutions } from './options';

const MAX_PHONE_WIDTH = 720;

export function useMediaQuery() {
  const { height, width } = useWindowDimensions();
  return { height, width };
}

export function useDeviceResolution() {
  const { height, width } = useMediaQuery();
  // A width of 720 is still `Movil`, and 721 is `Tablet`.
  const device = width > MAX_PHONE_WIDTH ? DevicesResolutions.Tablet : DevicesResolutions.Movil;
  return { device, height, width };
}
