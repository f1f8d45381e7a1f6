/*
 * Sorts the phone's biometry types into fingerprint, face and iris, and keeps the type in storage
 * so that `getTypeBiometry` need not ask the phone again.
 */
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/store';
import { biometryType } from '@/platform/biometryType';

const KEY = 'type_biometry';

const readers = {
  Fingerprint: 'FINGERPRINT',
  TouchID: 'FINGERPRINT',
  Face: 'FACE',
  FaceID: 'FACE',
  Iris: 'IRIS',
} as const;

type BiometricKind = (typeof readers)[keyof typeof readers];

/**
 * Null and types missing from the table give undefined, which callers treat as no usable biometry.
 */
export const biometricKind = (type: string | null): BiometricKind | undefined => readers[type as keyof typeof readers];

export const checkBiometryAvailability = async (): Promise<boolean> =>
  biometricKind(await biometryType()) !== undefined;

/** Whether the phone reads fingerprints rather than faces. */
export async function getTypeBiometry(): Promise<boolean> {
  const stored: string | null = await getValueFromAsyncStorage(KEY);
  const type = stored ?? (await biometryType());
  // A type that is already stored is not replaced, even if the phone would now report another.
  if (!stored) await setValueFromAsyncStorage(KEY, type);
  return biometricKind(type) === 'FINGERPRINT';
}
