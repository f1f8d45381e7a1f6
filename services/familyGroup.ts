import { EPS, PREMIUM } from '@/core/constants';
import { callService, getFullParams, type ServiceCallback } from '@/core/requests';
import { listParameter, type StringConstants } from '@/core/store';

import { answer, dataOrThrow } from './answer';
import { fetchEpsRecords } from './fetchEpsRecords';
import { documentTypeLetters, isKnownDocumentType, personKey } from './labels';
import { personsByKey } from './membership';
import type { ContractRecord } from './types';
import { gatewayUrl } from './urls';

export interface FamilyMemberRecord {
  numDoc: string;
  /** The numeric code of the document type. */
  tipDoc: string;
  /** Such as "GOMEZ_RUIZ,ANA_MARIA". */
  nombre: string;
  /** "T" for the holder, "HI" for a child. */
  parentesco: string;
  /** "TITULAR" for the holder. */
  descParent: string;
  edad: number;
  /** DD-MM-YYYY */
  fecNacim: string;
  /** "M" or "F". */
  sexo: string;
  desEstado: string;
  codMotivo?: number;
  /** "SUBSIDIADO" if the state pays for the member's EPS contract. */
  desMotivo?: string;
}

/** Some services need the abbreviation of the document type, such as "CC", instead of the code. */
export type NamedMember = FamilyMemberRecord & { tipoDocumento: string };

interface FamilyQuery {
  codcia: string;
  codplan: string;
  contusr: string;
  famusr?: string;
}

const HIDDEN_STATES = ['EXCLUIDO', 'NO HABILITADO'];

const withoutHidden = ({ datosUsuario = [], ...group }: { datosUsuario?: FamilyMemberRecord[] }) => ({
  ...group,
  datosUsuario: datosUsuario.filter(({ desEstado }) => !HIDDEN_STATES.includes(desEstado)),
});

/** If there is no family group, the callback receives an empty list instead of the response. */
export async function obtenerBeneficiarios(
  contract: FamilyQuery,
  callback: ServiceCallback,
  stringConstants?: StringConstants,
): Promise<void> {
  const names = listParameter('PARAMETROS_CONTRATOS_BENEFICIARIOS', stringConstants);
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: gatewayUrl('URL_CONTRATOS_BENEFICIARIOS', stringConstants) + getFullParams(names, { ...contract }),
    lists: ['datosContrato', 'datosUsuario'],
  });
  if (result.status !== 200) return answer(callback, result, result);

  const family = result.dataBody.consultarPorContratoFamilia;
  const groups = family?.return?.datosContrato;
  if (!groups) return callback([], false);
  const shown = { ...family, return: { ...family.return, datosContrato: groups.map(withoutHidden) } };
  callback({ ...result.dataBody, consultarPorContratoFamilia: shown }, false);
}

/** Omits members in one of the `HIDDEN_STATES`. Returns undefined if there is no family group. */
export async function fetchFamily(contract: ContractRecord): Promise<FamilyMemberRecord[] | undefined> {
  const { idProduct: codcia, idPlan: codplan, numContrato: contusr, famUsr: famusr } = contract;
  const body = await dataOrThrow((callback) => obtenerBeneficiarios({ codcia, codplan, contusr, famusr }, callback));
  const members: FamilyMemberRecord[] | undefined =
    body.consultarPorContratoFamilia?.return.datosContrato[0]?.datosUsuario;
  return members && [...personsByKey(members, keyOf, ({ desEstado }) => desEstado === 'ACTIVO').values()];
}

const keyOf = ({ tipDoc, numDoc }: FamilyMemberRecord) => personKey(tipDoc, numDoc);

export function isRecordOf(documentType: string, documentNumber: number | string) {
  const key = personKey(documentType, documentNumber);
  return (member: FamilyMemberRecord): boolean => keyOf(member) === key;
}

// "HI" is a child, "HD" a child with a permanent disability, and "MC" a child in the contributor's legal custody.
const CHILD_RELATIONSHIPS: Record<number, string[]> = { [EPS]: ['HI', 'HD', 'MC'], [PREMIUM]: ['HI', 'HD'] };

/** False if the age is unknown. */
export const isMinorChild = ({ parentesco, edad }: FamilyMemberRecord, { idProduct }: ContractRecord): boolean =>
  (CHILD_RELATIONSHIPS[Number(idProduct)]?.includes(parentesco) ?? false) && parseInt(String(edad), 10) < 18;

export interface EpsState {
  codEstado: number | string;
  codCausal?: number | string;
  numContrato?: number | string;
}

export const isEnabled = ({ codEstado }: Partial<EpsState> = {}): boolean => parseInt(String(codEstado), 10) === 0;

/** Suspended members keep their authorizations, but cannot request new ones. */
export const isSuspended = ({ codEstado }: Partial<EpsState>): boolean => String(codEstado) === '10';

export const isInArrears = (state: Partial<EpsState>): boolean =>
  isSuspended(state) && String(state.codCausal) === '18';

/** Calls back with an error if no contract is in force (with an `EpsState`) or if the query failed (with null). */
export async function validarBeneficiarioHabilitadoParaEPS(
  { tipDoc, numDoc }: Pick<FamilyMemberRecord, 'tipDoc' | 'numDoc'>,
  callback: ServiceCallback,
  numcontrato?: string,
): Promise<void> {
  const noContract: EpsState = { codEstado: '', codCausal: '' };
  if (!isKnownDocumentType(tipDoc)) return callback(noContract, true);

  const records = await fetchEpsRecords(documentTypeLetters(tipDoc), numDoc, numcontrato).catch(() => undefined);
  if (!records) return callback(null, true);

  const states = records.map(({ datosCotizanteBeneficiario, estadoPrestacionServicio }): EpsState => {
    const { codEstado, codCausal } = estadoPrestacionServicio?.[0] ?? noContract;
    return { codEstado, codCausal, numContrato: datosCotizanteBeneficiario?.numContrato };
  });
  if (states.some(isEnabled)) callback(null, false);
  else callback(states.find(isInArrears) ?? states[0] ?? noContract, true);
}
