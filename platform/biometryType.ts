import { getSupportedBiometryType } from 'react-native-keychain';

/** "Fingerprint", "TouchID", "Face", "FaceID", "Iris" or another; null when the phone offers none. */
export const biometryType = (): Promise<string | null> => getSupportedBiometryType();
