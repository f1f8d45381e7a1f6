import { getSupportedBiometryType } from 'react-native-keychain';

/** Returns "Fingerprint", "TouchID", "Face", "FaceID", "Iris" or another type. Returns null if the phone has none. */
export const biometryType = (): Promise<string | null> => getSupportedBiometryType();
