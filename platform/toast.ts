import { ToastAndroid } from 'react-native';

/** Shows a message that disappears by itself. Only Android has this. */
export const longToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);
