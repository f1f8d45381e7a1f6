import { ToastAndroid } from 'react-native';

/** A text over the screen that goes by itself. Only Android has them. */
export const longToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);
