import { Platform } from 'react-native';

/**
 * For scroll views without focusable content. In browsers, the arrow keys only scroll the focused element, so the
 * scroll view itself has to be focusable.
 */
export const keyboardScrollProps = (isNeeded = true): { tabIndex?: 0 } =>
  Platform.OS === 'web' && isNeeded ? { tabIndex: 0 } : {};
