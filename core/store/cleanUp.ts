import { constantesAmbiente, constantesLocales as keys } from '../constants';
import { getAllKeys, removeKeys } from './storeOperations';

const KEPT_AT_START: string[] = [
  keys.KEY_DEVICE_ID,
  'is_biometry_touch',
  'type_biometry',
  keys.KEY_USE_BIOMETRICS,
  keys.KEY_HAS_ENTERED_BEFORE,
  keys.KEY_CONTRATOS_LOGIN,
  keys.KEY_PERSONA,
  keys.KEY_SESSION_ACTIVE,
  keys.KEY_FOTO_USER,
  constantesAmbiente.KEY_CAS_TICKET,
  keys.KEY_TGT_TOKEN,
  keys.KEY_ST_TOKEN,
  keys.KEY_ACCESS_TOKEN,
  keys.KEY_TIPO_DOCUMENTO,
  keys.KEY_IDENTIFICACION,
  'valityDays',
  'noModalDaysExpired',
  'dontAskAgainByUser',
  'password_incorrect',
];

/** Written by a sign-in, for as long as its session goes on. Without them half of the screens would refuse the member. */
const KEPT_WITH_SESSION = [
  'lastTime',
  'lastUse',
  keys.KEY_CONTRATO_SELECCIONADO,
  keys.KEY_USER_ID,
  keys.KEY_NUM_CONTRATO,
  'idPlan',
  'codigoPlan',
  'producto',
  'tipoRegimen',
  keys.KEY_VERIFICATION_CODE_EMAIL,
  keys.KEY_VERIFICATION_CODE_PHONE,
];

/** The clean-up of each start. `resumesSession`: the start leads back to "Home", without a new sign-in. */
export async function clearSomeAsyncStorage(resumesSession = false): Promise<void> {
  const kept = resumesSession ? [...KEPT_AT_START, ...KEPT_WITH_SESSION] : KEPT_AT_START;
  await removeKeys((await getAllKeys()).filter((key) => key !== '' && !kept.includes(key)));
}

export async function clearAllAsyncStorage(): Promise<void> {
  await removeKeys(await getAllKeys());
}
