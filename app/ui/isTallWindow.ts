import { Dimensions } from 'react-native';

/** A tablet held upright, as the app was started: texts are larger there and lines thicker. */
export const isTallWindow = Dimensions.get('window').height > 1100;
