import { Platform } from 'react-native';

import { FirebaseEventLogger } from '@/core/analytics';
import { constantesLocales } from '@/core/constants';
import { obtenerIpEnSesion } from '@/core/requests';
import { obtenerVariableSesion, parameter } from '@/core/store';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Position } from '@/platform/position';

import { toPromise } from './answer';
import { getUuidApp, type MemberDocument } from './credentials';
import { getLocationDetail } from './location';
import { registerSecureDevice, type SecureDeviceRegistration } from './secureDevices';
import { signedInMember } from './signedInMember';
import { verificationCode } from './verificationCodes';

interface Registration extends MemberDocument {
  position: Position;
  verificationCode: string;
}

async function registrationRecord(registration: Registration): Promise<SecureDeviceRegistration> {
  const { documentType, documentNumber, position, verificationCode } = registration;
  const { latitude, longitude } = position.coords;
  const [{ country, department }, { name, systemVersion }] = await Promise.all([
    getLocationDetail(latitude, longitude),
    deviceInfo(),
  ]);
  const unknown = parameter('LOCATION_UNDEFINED');
  return {
    documentType,
    documentNumber: typeof documentNumber === 'number' ? documentNumber : documentNumber.trim().toUpperCase(),
    device: name ?? Platform.OS,
    operativeSystem: [Platform.OS, systemVersion].filter(Boolean).join('-'),
    department: department ?? unknown,
    country: country ?? unknown,
    city: unknown,
    plataform: 'APP',
    ipDevice: await obtenerIpEnSesion(),
    macDevice: await getUuidApp(registration),
    verificationCode,
    company: parameter('COMPANY_REGISTER_DEVICE_SECURE'),
  };
}

/** During the first sign-in on a phone, no user ID is stored yet. */
const eventUser = async ({ documentType, documentNumber }: SecureDeviceRegistration) =>
  (await obtenerVariableSesion(constantesLocales.KEY_USER_ID)) || documentType.toLowerCase() + documentNumber;

/** "refused": any other refusal, also of expired or used codes. "failed": there was no usable response. */
type RegistrationOutcome = 'registered' | 'invalid_code' | 'refused' | 'failed';

export async function registerThisPhone(registration: Registration): Promise<RegistrationOutcome> {
  try {
    const record = await registrationRecord(registration);
    const answer = await registerSecureDevice(record);
    if (!answer || !answer.response) return 'failed';
    const { responseCode, responseDescription } = answer.response;
    if (responseDescription === 'The verification code is not valid') return 'invalid_code';
    if (Number(responseCode) !== 200) return 'refused';

    const event = { motivo: 'sin_otp', otroMotivo: 'true', sistemaOperativo: Platform.OS };
    void FirebaseEventLogger.reportarRegisterSecureDeviceBiometric(event, await eventUser(record));
    return 'registered';
  } catch (error) {
    console.warn('registerThisPhone:', (error as Error).name);
    return 'failed';
  }
}

export async function sendRegistrationCode(toPhone: boolean): Promise<boolean> {
  const request = { ...(await signedInMember()), methodContactMail: !toPhone, methodContactMovil: toPhone };
  const [, isError] = await toPromise((callback) => verificationCode(request, callback));
  return !isError;
}
