import { getAllKeys, removeKeys } from './storeOperations';

const KEPT_AT_START = [
  'deviceID',
  'is_biometry_touch',
  'type_biometry',
  'useBiometrics',
  'KEY_HAS_ENTERED_BEFORE',
  'contratosLogin',
  'persona',
  'isSessionActive',
  'foto_user',
  'cas_ticket',
  'ticket_tgt',
  'ticket_st',
  'access_token',
  'tipoDocumento',
  'identificacion',
  'valityDays',
  'noModalDaysExpired',
  'dontAskAgainByUser',
  'password_incorrect',
];

/** Written by a sign-in, for as long as its session goes on. Without them half of the screens would refuse the member. */
const KEPT_WITH_SESSION = [
  'lastTime',
  'lastUse',
  'contratoSeleccionado',
  'user_id',
  'numContrato',
  'idPlan',
  'codigoPlan',
  'producto',
  'tipoRegimen',
  'verification_code_email',
  'verification_code_phone',
];

/** The clean-up of each start. `resumesSession`: the start leads back to "Home", without a new sign-in. */
export async function clearSomeAsyncStorage(resumesSession = false): Promise<void> {
  const kept = resumesSession ? [...KEPT_AT_START, ...KEPT_WITH_SESSION] : KEPT_AT_START;
  await removeKeys((await getAllKeys()).filter((key) => key !== '' && !kept.includes(key)));
}

export async function clearAllAsyncStorage(): Promise<void> {
  await removeKeys(await getAllKeys());
}
