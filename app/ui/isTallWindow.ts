import { Dimensions } from 'react-native';

/** Whether the app was started on a tablet in portrait orientation. */
export const isTallWindow = Dimensions.get('window').height > 1100;
