import { constantesAmbiente, constantesLocales as keys } from '../constants';
import { getAllKeys, removeKeys } from './storeOperations';

interface Lifetime {
  /** With what it goes: with the session, with the member whom the phone remembers, or never. */
  of: 'session' | 'member' | 'phone';
  /** Which starts leave it: all, or only one that leads back to "Home" without a new sign-in. */
  outlives: 'every start' | 'a resumed session' | 'no start';
}

/** Every other key is gone after the next start, and goes with the member. */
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

  // Written by a sign-in. Without them half of the screens would refuse the member.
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

  // With them a restart, or whoever reads the phone's storage, could go on with the session.
  lastTime: { of: 'session', outlives: 'a resumed session' },
  [keys.KEY_SESSION_ACTIVE]: { of: 'session', outlives: 'every start' },
  [keys.KEY_ACCESS_TOKEN]: { of: 'session', outlives: 'every start' },
  [keys.KEY_TGT_TOKEN]: { of: 'session', outlives: 'every start' },
  [keys.KEY_ST_TOKEN]: { of: 'session', outlives: 'every start' },
  [constantesAmbiente.KEY_CAS_TICKET]: { of: 'session', outlives: 'every start' },
};

/** What a sign-out takes away, though the phone still knows who was here. */
export const sessionKeys = Object.keys(lifetimes).filter((key) => lifetimes[key]?.of === 'session');

/** Whether a key stays when another member takes the phone. */
export const isOfPhone = (key: string): boolean => lifetimes[key]?.of === 'phone';

/** The clean-up of each start. `resumesSession`: the start leads back to "Home", without a new sign-in. */
export async function clearSomeAsyncStorage(resumesSession = false): Promise<void> {
  const left = resumesSession ? ['every start', 'a resumed session'] : ['every start'];
  const isLeft = (key: string) => left.includes(lifetimes[key]?.outlives ?? 'no start');
  await removeKeys((await getAllKeys()).filter((key) => key !== '' && !isLeft(key)));
}

export async function clearAllAsyncStorage(): Promise<void> {
  await removeKeys(await getAllKeys());
}
