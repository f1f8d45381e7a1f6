import { EPS, PREMIUM } from '@/core/constants';
import { callService, getFullParams, type ServiceCallback } from '@/core/requests';
import { listParameter, type StringConstants } from '@/core/store';

import { answer, dataOrThrow } from './answer';
import { epsRecords } from './epsRecords';
import { documentTypeLetters, isKnownDocumentType, personKey } from './labels';
import { eachPerson } from './membership';
import type { ContractRecord } from './types';
import { gatewayUrl } from './urls';

/** One person of a contract's family group. */
export interface FamilyMemberRecord {
  numDoc: string;
  /** The document type as numeric code. */
  tipDoc: string;
  /** Surnames joined by "_", a comma, given names joined by "_". */
  nombre: string;
  /** "T" the holder, "HI" a child. */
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
  /** "SUBSIDIADO" marks the subsidised regime. */
  desMotivo?: string;
}

/** A member with the letters of the document type, by which other services know them. */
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

/**
 * The family group of a contract, without excluded and disabled members: a list `datosUsuario` in each element of
 * `consultarPorContratoFamilia.return.datosContrato`. An answer without groups is handed over as an empty list.
 */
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

/** The members of a contract, without the excluded and disabled ones; undefined when the insurer names no group. */
export async function familyOf(contract: ContractRecord): Promise<FamilyMemberRecord[] | undefined> {
  const { idProduct: codcia, idPlan: codplan, numContrato: contusr, famUsr: famusr } = contract;
  const body = await dataOrThrow((callback) => obtenerBeneficiarios({ codcia, codplan, contusr, famusr }, callback));
  const members: FamilyMemberRecord[] | undefined =
    body.consultarPorContratoFamilia?.return.datosContrato[0]?.datosUsuario;
  return members && [...eachPerson(members, keyOf, ({ desEstado }) => desEstado === 'ACTIVO').values()];
}

const keyOf = ({ tipDoc, numDoc }: FamilyMemberRecord) => personKey(tipDoc, numDoc);

/** Tells the record of one person from those of a family. */
export function isRecordOf(documentType: string, documentNumber: number | string) {
  const key = personKey(documentType, documentNumber);
  return (member: FamilyMemberRecord): boolean => keyOf(member) === key;
}

/** Relationships of a child: also one who is permanently disabled. The EPS adds those in a contributor's legal custody. */
const CHILDREN: Record<number, string[]> = { [EPS]: ['HI', 'HD', 'MC'], [PREMIUM]: ['HI', 'HD'] };

/** Whether a member is a child under 18 of the contract's holder. An age that is not told makes nobody a child. */
export const isMinorChild = ({ parentesco, edad }: FamilyMemberRecord, { idProduct }: ContractRecord): boolean =>
  (CHILDREN[Number(idProduct)]?.includes(parentesco) ?? false) && parseInt(String(edad), 10) < 18;

export interface EpsState {
  codEstado: number | string;
  codCausal?: number | string;
  /** Of the contract that is in this state. */
  numContrato?: number | string;
}

export const isEnabled = ({ codEstado }: Partial<EpsState> = {}): boolean => parseInt(String(codEstado), 10) === 0;

/** Somebody whose service is suspended has authorizations all the same, and can't ask for more. */
export const isSuspended = ({ codEstado }: Partial<EpsState>): boolean => String(codEstado) === '10';

/** Whether somebody is suspended because contributions are owed. */
export const isInArrears = (state: Partial<EpsState>): boolean =>
  isSuspended(state) && String(state.codCausal) === '18';

/**
 * Whether a member has an EPS contract in force, or that of the number: calls back without an error then. Otherwise the
 * data are the state of a contract, one in arrears if there is any, or null when the query failed.
 */
export async function validarBeneficiarioHabilitadoParaEPS(
  { tipDoc, numDoc }: Pick<FamilyMemberRecord, 'tipDoc' | 'numDoc'>,
  callback: ServiceCallback,
  numcontrato?: string,
): Promise<void> {
  const noContract: EpsState = { codEstado: '', codCausal: '' };
  if (!isKnownDocumentType(tipDoc)) return callback(noContract, true);

  const records = await epsRecords(documentTypeLetters(tipDoc), numDoc, numcontrato).catch(() => undefined);
  if (!records) return callback(null, true);

  const states = records.map(({ datosCotizanteBeneficiario, estadoPrestacionServicio }): EpsState => {
    const { codEstado, codCausal } = estadoPrestacionServicio?.[0] ?? noContract;
    return { codEstado, codCausal, numContrato: datosCotizanteBeneficiario?.numContrato };
  });
  if (states.some(isEnabled)) callback(null, false);
  else callback(states.find(isInArrears) ?? states[0] ?? noContract, true);
}
