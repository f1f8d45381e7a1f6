/*
 * Saves what the app needs to know about a signed-in member and decides which contracts give
 * access. `storeSession` comes first, and its result tells the caller whether the sign-in may go
 * on. `storeLastTime` comes last, just before "Home" opens, because the time it writes is what
 * allows a restart to resume.
 */
import dayjs from 'dayjs';

import { ReportEvent } from '@/core/analytics';
import { constantesLocales } from '@/core/constants';
import {
  flushPendingWrites,
  guardarVariableSesion,
  setObjectFromAsyncStorage,
  setStringFromAsyncStorage,
} from '@/core/store';
import { getTipoRegimen } from '@/services/contracts';
import { startingContracts } from '@/services/membership';
import type { ContractRecord, LoginAnswer } from '@/services/types';

import { ObserverContracts, ObserverPhoto } from '../observers';

const {
  KEY_CONTRATOS_LOGIN,
  KEY_IDENTIFICACION,
  KEY_NUM_CONTRATO,
  KEY_PERSONA,
  KEY_SESSION_ACTIVE,
  KEY_TIPO_DOCUMENTO,
  KEY_USER_ID,
} = constantesLocales;

const ROLES_WITHOUT_ACCESS = ['5', '14'];

/**
 * Roles arrive as numbers or strings, so they are compared as text: 14 and '14' are both excluded.
 * A missing list gives an empty one.
 */
export const validarContratosLogin = (contracts?: ContractRecord[]): ContractRecord[] =>
  (contracts ?? []).filter(({ idRol }) => !ROLES_WITHOUT_ACCESS.includes(String(idRol)));

/** Lets a restart within five minutes resume the session, unless some of its data could not be saved. */
export async function storeLastTime(): Promise<void> {
  if (await flushPendingWrites()) await setObjectFromAsyncStorage('lastTime', dayjs().format());
}

/** Returns the contracts that give the member access. */
export async function storeSession({ contratos, persona, urlImg, userId }: LoginAnswer): Promise<ContractRecord[]> {
  // An answer without `persona` throws here, before anything is stored.
  const { tipoIdentificacion, numIdentificacion } = persona.datosBasicosGenericos;
  const contracts = validarContratosLogin(contratos);
  // Takes the unfiltered list, so `first` need not be among `contracts`. It may also be undefined,
  // hence the optional access below.
  const [first] = startingContracts(contratos ?? [], persona);

  guardarVariableSesion(KEY_USER_ID, userId);
  guardarVariableSesion(KEY_TIPO_DOCUMENTO, tipoIdentificacion);
  guardarVariableSesion(KEY_IDENTIFICACION, numIdentificacion);
  guardarVariableSesion(KEY_NUM_CONTRATO, first?.numContrato);
  guardarVariableSesion('producto', first?.idProduct);
  guardarVariableSesion('idPlan', first?.idPlan);
  guardarVariableSesion('codigoPlan', first?.idPlan);
  // Not awaited: the sign-in goes on without its result.
  void getTipoRegimen(tipoIdentificacion, numIdentificacion);

  await ObserverPhoto.notify(`data:image/jpg;base64,${urlImg ?? ''}`);
  await setObjectFromAsyncStorage(KEY_PERSONA, persona);
  await setObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN, contracts);
  await setStringFromAsyncStorage(KEY_SESSION_ACTIVE, '');
  await ObserverContracts.getStateContracts();
  void ReportEvent.reportarFirebase(1);
  return contracts;
}
