import { Platform } from 'react-native';

/** Props for a scroll view without focusable content. In browsers, the arrow keys only scroll what has the focus. */
export const keyboardScrollProps = (isNeeded = true): { tabIndex?: 0 } =>
  Platform.OS === 'web' && isNeeded ? { tabIndex: 0 } : {};
