import { constantesLocales, EPS, LIQUIDADO, PREMIUM } from '@/core/constants';

import { isTrue, listOf } from './answer';
import { isValidFecha } from './dates';
import { personKey } from './labels';
import type { ContractBeneficiaryEntry, ContractRecord, Persona } from './types';

const { TIPOS_ROLES, TIPOS_USUARIOS } = constantesLocales;

/** Roles of people who belong to a contract through somebody else, including cancelled roles. */
const DEPENDENT_ROLES = ['3', '5', '8', '11', '14', ...TIPOS_USUARIOS.upcAdicional];

const hasRole = ({ idRol }: ContractRecord, ...roles: readonly string[]) => roles.includes(String(idRol));

export const isActive = ({ estadoBeneficiarioContrato }: ContractBeneficiaryEntry): boolean =>
  estadoBeneficiarioContrato?.toUpperCase() === 'ACTIVO';

export const activeOrFirst = (entries: ContractBeneficiaryEntry[]): ContractBeneficiaryEntry | undefined =>
  entries.find(isActive) ?? entries[0];

/** If records share a key, the first active one is used, or the first one if none is active. */
export function personsByKey<T>(records: T[], keyOf: (record: T) => string, isActive: (record: T) => boolean) {
  const persons = new Map<string, T>();
  for (const record of records) {
    const key = keyOf(record);
    const known = persons.get(key);
    if (!known || (isActive(record) && !isActive(known))) persons.set(key, record);
  }
  return persons;
}

export const personsOf = (contract?: ContractRecord): Map<string, ContractBeneficiaryEntry> =>
  personsByKey(
    listOf(contract?.informacionBeneficiarios),
    (entry) => personKey(entry.tipoidentificacionbeneficiario, entry.numidentificacionbeneficiario),
    isActive,
  );

export function ownEntry(contract?: ContractRecord, person?: Persona): ContractBeneficiaryEntry | undefined {
  if (!person) return undefined;
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
  return personsOf(contract).get(personKey(tipoIdentificacion, numIdentificacion));
}

/** A beneficiary sees only their own data, a holder also their children's. */
export function roleInContract(contract?: ContractRecord): 'holder' | 'beneficiary' | undefined {
  const roles = TIPOS_ROLES[Number(contract?.idProduct)];
  if (!contract || !roles) return undefined;
  const isServed =
    hasRole(contract, ...roles.rolesTitulares, ...roles.rolesBeneficiarios, ...TIPOS_ROLES.rolesNoHabilitados) ||
    (isCancelled(contract) && isValidFecha(contract.fechaFinVigencia));
  if (!isServed) return undefined;
  return hasRole(contract, ...DEPENDENT_ROLES) ? 'beneficiary' : 'holder';
}

/** Whether a contract no longer covers the member, or never did. A suspension for arrears does not end it. */
export const isOver = (contract: ContractRecord, person?: Persona): boolean =>
  !roleInContract(contract) ||
  (isCancelled(contract) && ownEntry(contract, person)?.estadoBeneficiarioContrato === 'RETIRADO');

const isEps = ({ idProduct }: ContractRecord) => Number(idProduct) === EPS;

/** The member's current EPS contract. Earlier ones may come before it in the list. */
export const epsContract = (contracts: ContractRecord[], person?: Persona): ContractRecord | undefined =>
  contracts.find((contract) => isEps(contract) && !isOver(contract, person));

/** Prefers the selected contract. Contracts that the member has left can still cover them for some weeks. */
export const coveringEpsContract = (
  selected: ContractRecord,
  contracts: ContractRecord[],
  person?: Persona,
): ContractRecord | undefined =>
  epsContract(
    [selected, ...contracts].filter((contract) => !isCancelled(contract) || ownEntry(contract, person)),
    person,
  ) ?? contracts.find((contract) => isEps(contract) && roleInContract(contract));

/** The contracts that can be selected when the app opens. */
export function startingContracts(contracts: ContractRecord[], person?: Persona): ContractRecord[] {
  const present = contracts.filter((contract) => !isOver(contract, person));
  return present.length > 0 ? present : contracts;
}

export const isCancelled = (contract: ContractRecord): boolean =>
  hasRole(contract, ...(TIPOS_ROLES[Number(contract.idProduct)]?.rolesCancelados ?? []));

/** Whether the member pays for the contract without being covered by it. */
export const isPayerOnly = (contract: ContractRecord): boolean => hasRole(contract, '1');

/** Includes former holders, and members who only pay for the contract. */
export const isHolder = (contract: ContractRecord): boolean =>
  isPayerOnly(contract) ||
  hasRole(contract, ...TIPOS_USUARIOS.titular) ||
  (Number(contract.idProduct) === PREMIUM && hasRole(contract, ...TIPOS_ROLES[PREMIUM]!.rolesTitulares));

export const isSecondContributor = (contract: ContractRecord): boolean =>
  hasRole(contract, ...TIPOS_USUARIOS.segundoCotizante);

export const isPremiumInForce = (contract: ContractRecord): boolean =>
  Number(contract.idProduct) === PREMIUM &&
  contract.nameStateContract === LIQUIDADO &&
  !isTrue(contract.suspendedForNonPayment) &&
  isValidFecha(contract.fechaFinVigencia);
