import { constantesAmbiente, constantesLocales as keys } from '../constants';
import { getAllKeys, removeKeys } from './storeOperations';

interface Lifetime {
  /** Which sign-outs remove the key: all, only those that remove the member's data from the phone, or none. */
  of: 'session' | 'member' | 'phone';
  /** Which starts of the app keep the key: all, only those that resume a session, or none. */
  outlives: 'every start' | 'a resumed session' | 'no start';
}

/** Keys that are not listed here are removed at the next start, and when the member's data is removed. */
const lifetimes: Readonly<Record<string, Lifetime>> = {
  [keys.KEY_DEVICE_ID]: { of: 'phone', outlives: 'every start' },
  [keys.KEY_USE_BIOMETRICS]: { of: 'phone', outlives: 'every start' },
  [keys.KEY_HAS_ENTERED_BEFORE]: { of: 'phone', outlives: 'every start' },
  dontAskAgainByUser: { of: 'phone', outlives: 'every start' },
  password_incorrect: { of: 'phone', outlives: 'every start' },
  [keys.KEY_IP]: { of: 'phone', outlives: 'no start' },
  TiposDocumento: { of: 'phone', outlives: 'no start' },

  [keys.KEY_TIPO_DOCUMENTO]: { of: 'member', outlives: 'every start' },
  [keys.KEY_IDENTIFICACION]: { of: 'member', outlives: 'every start' },
  [keys.KEY_PERSONA]: { of: 'member', outlives: 'every start' },
  [keys.KEY_FOTO_USER]: { of: 'member', outlives: 'every start' },
  [keys.KEY_CONTRATOS_LOGIN]: { of: 'member', outlives: 'every start' },
  is_biometry_touch: { of: 'member', outlives: 'every start' },
  type_biometry: { of: 'member', outlives: 'every start' },
  valityDays: { of: 'member', outlives: 'every start' },
  noModalDaysExpired: { of: 'member', outlives: 'every start' },

  // Only a sign-in writes these keys. Without them, half of the screens would deny access after a session is resumed.
  [keys.KEY_CONTRATO_SELECCIONADO]: { of: 'member', outlives: 'a resumed session' },
  [keys.KEY_USER_ID]: { of: 'member', outlives: 'a resumed session' },
  [keys.KEY_NUM_CONTRATO]: { of: 'member', outlives: 'a resumed session' },
  idPlan: { of: 'member', outlives: 'a resumed session' },
  codigoPlan: { of: 'member', outlives: 'a resumed session' },
  producto: { of: 'member', outlives: 'a resumed session' },
  tipoRegimen: { of: 'member', outlives: 'a resumed session' },
  [keys.KEY_VERIFICATION_CODE_EMAIL]: { of: 'member', outlives: 'a resumed session' },
  [keys.KEY_VERIFICATION_CODE_PHONE]: { of: 'member', outlives: 'a resumed session' },
  lastUse: { of: 'member', outlives: 'a resumed session' },

  // Every sign-out removes these keys. If they were kept, a restarted app or anyone who can read the phone's storage
  // could continue the session.
  lastTime: { of: 'session', outlives: 'a resumed session' },
  [keys.KEY_SESSION_ACTIVE]: { of: 'session', outlives: 'every start' },
  [keys.KEY_ACCESS_TOKEN]: { of: 'session', outlives: 'every start' },
  [keys.KEY_TGT_TOKEN]: { of: 'session', outlives: 'every start' },
  [keys.KEY_ST_TOKEN]: { of: 'session', outlives: 'every start' },
  [constantesAmbiente.KEY_CAS_TICKET]: { of: 'session', outlives: 'every start' },
};

export const sessionKeys = Object.keys(lifetimes).filter((key) => lifetimes[key]?.of === 'session');

export const isPhoneKey = (key: string): boolean => lifetimes[key]?.of === 'phone';

/** Set `resumesSession` if the app opens "Home" without a new sign-in. */
export async function clearSomeAsyncStorage(resumesSession = false): Promise<void> {
  const kept = resumesSession ? ['every start', 'a resumed session'] : ['every start'];
  const isKept = (key: string) => kept.includes(lifetimes[key]?.outlives ?? 'no start');
  await removeKeys((await getAllKeys()).filter((key) => key !== '' && !isKept(key)));
}

export async function clearAllAsyncStorage(): Promise<void> {
  await removeKeys(await getAllKeys());
}
