/*
 * Shows a text in Android's own toast, for the longer of its two durations.
 */
import { ToastAndroid } from 'react-native';

export const longToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);
