import { Platform } from 'react-native';

/** For a scroller with nothing in it to focus: in a browser the arrow keys scroll only what has the focus. */
export const keyboardScrollProps = (isNeeded = true): { tabIndex?: 0 } =>
  Platform.OS === 'web' && isNeeded ? { tabIndex: 0 } : {};
