/*
 * Checks how a contract's product, role, end date and list of people decide the member's part in
 * it and which EPS contract covers them. Small builders create partial records, and the tables run
 * them through the membership functions. Roles are tried by number, so a change to the role
 * constants shows up here.
 */
import { coveringEpsContract, isHolder, isSecondContributor, ownEntry, roleInContract } from './membership';
import type { ContractRecord, Persona } from './types';

const contract = (idProduct: number | string, idRol: number | string, fechaFinVigencia?: string) =>
  ({ idProduct, idRol, fechaFinVigencia }) as ContractRecord;
/**
 * The role codes "0" to "17".
 */
const codes = Array.from({ length: 18 }, (_, index) => String(index));

// Roles missing from the rows ending in 2020 count only while the contract runs: 12, 13, 14 and 17
// for product 30, and 4 and 5 for product 31. Without an end date, the result is the same as for
// 2999. Products come as strings and numbers because both forms must work.
test.each([
  ['30', '2999-12-31', '6 7 9 10 12 13', '8 11 14 15 16 17'],
  ['30', undefined, '6 7 9 10 12 13', '8 11 14 15 16 17'],
  [30, '2020-12-31', '6 7 9 10', '8 11 15 16'],
  ['31', '2999-12-31', '2 4 9 10', '3 5 11 16'],
  [31, '2020-12-31', '2 9 10', '3 11 16'],
  ['32', '2999-12-31', '', ''],
])('in a contract of product %s until %s, the holders have the roles "%s" and the beneficiaries "%s"', (product, end, ...roles) => {
  const acting = (as?: string) => codes.filter((code) => roleInContract(contract(product, code, end)) === as).join(' ');
  expect([acting('holder'), acting('beneficiary')]).toEqual(roles);
});

test('holders and second contributors are recognised by their role, even after the contract has ended', () => {
  const past = (product: string) => codes.map((code) => contract(product, code, '2020-12-31'));
  const roles = (contracts: ContractRecord[]) => contracts.map(({ idRol }) => idRol).join(' ');
  // Role 1 is in neither column of the table above, but `isHolder` accepts it as someone who only
  // pays. Role 2 counts only for product 31.
  expect(roles(past('30').filter(isHolder))).toBe('1 6 9 12');
  expect(roles(past('31').filter(isHolder))).toBe('1 2 6 9 12');
  expect(roles(past('30').filter(isSecondContributor))).toBe('7 10 13');
  expect(isHolder(contract('30', 6))).toBe(true);
});

// In each list, the first name is the selected contract and the rest are the member's contracts in
// order.
test.each([
  ['the first EPS contract', ['premium', 'husband', 'own'], 'husband'],
  ['the selected contract', ['own', 'husband', 'own'], 'own'],
  ['another contract, if the selected one is over', ['left', 'left', 'own'], 'own'],
  ['the selected contract, if it is cancelled but still lists the member', ['served', 'husband', 'served'], 'served'],
  ['another contract, if the selected one no longer lists the member', ['former', 'former', 'own'], 'own'],
  ['a contract that the member has left, until it ends', ['premium', 'ended', 'premium', 'left'], 'left'],
  ['no contract', ['premium', 'ended', 'premium'], undefined],
] as const)('a member is covered by %s', (_case, [selected, ...listed], covering) => {
  const person = { datosBasicosGenericos: { tipoIdentificacion: 'PT', numIdentificacion: '123' } } as Persona;
  const entry = { tipoidentificacionbeneficiario: 'PT', numidentificacionbeneficiario: '123' };
  // Role 12 is a cancelled role, so the member's own entry decides: 'RETIRADO' means the contract
  // is over, 'ACTIVO' that it still serves them. `former` has the same role but no entry.
  const left = (estadoBeneficiarioContrato: string) =>
    ({ ...contract('30', '12', '2999-12-31'), informacionBeneficiarios: [{ ...entry, estadoBeneficiarioContrato }] }) as ContractRecord;
  const contracts = {
    premium: contract('31', '2'),
    husband: contract('30', '8'),
    own: contract('30', '6'),
    left: left('RETIRADO'),
    served: left('ACTIVO'),
    former: contract('30', '12', '2999-12-31'),
    ended: contract('30', '12', '2020-12-31'),
  };
  // In the row expecting `left`, the first search finds nothing, since `left` is 'RETIRADO' and
  // `ended` is past its date. The fallback ignores the entry's status and takes `left`, which
  // still has a role until 2999.
  const found = coveringEpsContract(contracts[selected], listed.map((name) => contracts[name]), person);
  expect(found).toBe(covering && contracts[covering]);
});

describe("the member's own entry", () => {
  const person = { datosBasicosGenericos: { tipoIdentificacion: 'PT', numIdentificacion: '123' } } as Persona;
  const entry = (type: string, number: number | string) => ({
    tipoidentificacionbeneficiario: type,
    numidentificacionbeneficiario: number,
  });
  const withEntries = (informacionBeneficiarios: unknown) => ({ informacionBeneficiarios }) as ContractRecord;

  test.each([
    ['PT', '123', true],
    ['15', 123, true],
    // The unknown type "99" must not match a citizen with the same number.
    ['99', '123', false],
    ['CC', '123', false],
    ['PT', '1234', false],
  ])('matches the document %s %s: %p', (type, number, isOwn) => {
    // The TI entry with the number 123 comes first in each list, so matching by number alone would
    // return the wrong entry.
    const listed = entry(type, number);
    expect(ownEntry(withEntries([entry('TI', '123'), listed]), person)).toBe(isOwn ? listed : undefined);
  });

  test.each([
    ['1020304050', true],
    // Only ten-digit numbers stay the same when a citizen gets a new document.
    ['52123456', false],
  ])('can have the document type CC instead of TI if the number is %s: %p', (numIdentificacion, isOne) => {
    const own = { datosBasicosGenericos: { tipoIdentificacion: 'TI', numIdentificacion } } as Persona;
    const former = { ...entry('TI', numIdentificacion), estadoBeneficiarioContrato: 'RETIRADO' };
    const present = { ...entry('1', numIdentificacion), estadoBeneficiarioContrato: 'ACTIVO' };
    // With ten digits, both entries share a key and the active one replaces the withdrawn one.
    // With eight digits the keys differ, so the lookup for TI finds only `former`.
    expect(ownEntry(withEntries([former, present]), own)).toBe(isOne ? present : former);
  });

  test('is undefined if the contract lists nobody, or if the member is unknown', () => {
    expect([undefined, withEntries(undefined), withEntries('')].map((one) => ownEntry(one, person))).toEqual([
      undefined, undefined, undefined,
    ]);
    // An unknown member returns early, before the contract's entries are read.
    expect(ownEntry(withEntries([{}]), undefined)).toBeUndefined();
  });
});
