import { Platform } from 'react-native';

/** iOS lets nothing happen to a window until it has opened. */
export const takesTimeToOpen = () => Platform.OS === 'ios';
