import { Platform } from 'react-native';

/** In browsers, the arrow keys only scroll a view if it, or something inside it, has the focus. */
export const keyboardScrollProps = (isNeeded = true): { tabIndex?: 0 } =>
  Platform.OS === 'web' && isNeeded ? { tabIndex: 0 } : {};
