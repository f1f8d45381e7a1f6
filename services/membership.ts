import { constantesLocales, EPS, LIQUIDADO, PREMIUM } from '@/core/constants';

import { isTrue, listOf } from './answer';
import { isValidFecha } from './dates';
import { personKey } from './labels';
import type { ContractBeneficiaryEntry, ContractRecord, Persona } from './types';

const { TIPOS_ROLES, TIPOS_USUARIOS } = constantesLocales;

/** Roles of those who are in a contract through somebody else, whatever has become of them. */
const DEPENDENTS = ['3', '5', '8', '11', '14', ...TIPOS_USUARIOS.upcAdicional];

const hasRole = ({ idRol }: ContractRecord, ...roles: readonly string[]) => roles.includes(String(idRol));

export const isActive = ({ estadoBeneficiarioContrato }: ContractBeneficiaryEntry): boolean =>
  estadoBeneficiarioContrato?.toUpperCase() === 'ACTIVO';

/** Of several holders the active one counts, else the first. */
export const activeOrFirst = (entries: ContractBeneficiaryEntry[]): ContractBeneficiaryEntry | undefined =>
  entries.find(isActive) ?? entries[0];

/** Persons by their keys. Of somebody who is listed under two documents the active record counts, else the first. */
export function eachPerson<T>(records: T[], keyOf: (record: T) => string, isActive: (record: T) => boolean) {
  const persons = new Map<string, T>();
  for (const record of records) {
    const key = keyOf(record);
    const known = persons.get(key);
    if (!known || (isActive(record) && !isActive(known))) persons.set(key, record);
  }
  return persons;
}

/** The persons that a contract lists. */
export const personsOf = (contract?: ContractRecord): Map<string, ContractBeneficiaryEntry> =>
  eachPerson(
    listOf(contract?.informacionBeneficiarios),
    (entry) => personKey(entry.tipoidentificacionbeneficiario, entry.numidentificacionbeneficiario),
    isActive,
  );

/** What a contract says of the member. */
export function ownEntry(contract?: ContractRecord, person?: Persona): ContractBeneficiaryEntry | undefined {
  if (!person) return undefined;
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
  return personsOf(contract).get(personKey(tipoIdentificacion, numIdentificacion));
}

/**
 * As what a contract serves the member: a beneficiary sees only their own data, a holder also those of the children.
 * Undefined when it does not serve them. A cancelled role counts as long as the contract is in force.
 */
export function roleInContract(contract?: ContractRecord): 'holder' | 'beneficiary' | undefined {
  const roles = TIPOS_ROLES[Number(contract?.idProduct)];
  if (!contract || !roles) return undefined;
  const isServed =
    hasRole(contract, ...roles.rolesTitulares, ...roles.rolesBeneficiarios, ...TIPOS_ROLES.rolesNoHabilitados) ||
    (isCancelled(contract) && isValidFecha(contract.fechaFinVigencia));
  if (!isServed) return undefined;
  return hasRole(contract, ...DEPENDENTS) ? 'beneficiary' : 'holder';
}

/** Whether a contract is over for the member, or has never served them. One that is suspended for arrears is not. */
export const isOver = (contract: ContractRecord, person?: Persona): boolean =>
  !roleInContract(contract) ||
  (isCancelled(contract) && ownEntry(contract, person)?.estadoBeneficiarioContrato === 'RETIRADO');

const isEps = ({ idProduct }: ContractRecord) => Number(idProduct) === EPS;

/** The member's EPS contract. An earlier one, which is over, may stand before it. */
export const epsContract = (contracts: ContractRecord[], person?: Persona): ContractRecord | undefined =>
  contracts.find((contract) => isEps(contract) && !isOver(contract, person));

/**
 * The EPS contract by which the member is treated: the selected one before the others, but not one of an earlier job that
 * doesn't name her any more. Where all are over, one of them can still cover her for some weeks.
 */
export const coveringEpsContract = (
  selected: ContractRecord,
  contracts: ContractRecord[],
  person?: Persona,
): ContractRecord | undefined =>
  epsContract(
    [selected, ...contracts].filter((contract) => !isCancelled(contract) || ownEntry(contract, person)),
    person,
  ) ?? contracts.find((contract) => isEps(contract) && roleInContract(contract));

/** The contracts among which the app starts: those that are not over for the member, or else all. */
export function startingContracts(contracts: ContractRecord[], person?: Persona): ContractRecord[] {
  const present = contracts.filter((contract) => !isOver(contract, person));
  return present.length > 0 ? present : contracts;
}

/** Whether the member's role in the contract was cancelled. */
export const isCancelled = (contract: ContractRecord): boolean =>
  hasRole(contract, ...(TIPOS_ROLES[Number(contract.idProduct)]?.rolesCancelados ?? []));

/** Whether the member pays the contract and is no user of it. */
export const isPayerOnly = (contract: ContractRecord): boolean => hasRole(contract, '1');

/** Whether the contract is the member's own, in force or not. That of somebody who only pays it is, too. */
export const isHolder = (contract: ContractRecord): boolean =>
  isPayerOnly(contract) ||
  hasRole(contract, ...TIPOS_USUARIOS.titular) ||
  (Number(contract.idProduct) === PREMIUM && hasRole(contract, ...TIPOS_ROLES[PREMIUM]!.rolesTitulares));

export const isSecondContributor = (contract: ContractRecord): boolean =>
  hasRole(contract, ...TIPOS_USUARIOS.segundoCotizante);

/** Whether a contract is a premium one that is paid for and has not ended. */
export const isPremiumInForce = (contract: ContractRecord): boolean =>
  Number(contract.idProduct) === PREMIUM &&
  contract.nameStateContract === LIQUIDADO &&
  !isTrue(contract.suspendedForNonPayment) &&
  isValidFecha(contract.fechaFinVigencia);
