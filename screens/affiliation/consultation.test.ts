/*
 * Checks whose affiliation a member gets to see, and when a person counts as having the
 * complementary plan. The EPS contracts, the premium contracts and the family group are mocked,
 * while the signed-in person and the contracts are set in the shared store and observer before
 * each test. The tests then vary the user type, the family and the selected contract.
 */
import { ObserverContracts } from '@/app/observers';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as contracts from '@/services/contracts';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { hasPAC } from './affiliation';
import { findAffiliation } from './consultation';

const askEps = jest.spyOn(contracts, 'consultarContratosEPS');
const askPremium = jest.spyOn(contracts, 'consultarContratosMP');
const askFamily = jest.spyOn(familyGroup, 'fetchFamily');

const eps = { idProduct: '30', idRol: '6', numContrato: '40' } as ContractRecord;
/**
 * The relation is 'T' here but 'HIJO' in the EPS records, so a result reveals which of the two
 * sources it was taken from.
 */
const ownEntry = {
  tipoidentificacionbeneficiario: '1',
  numidentificacionbeneficiario: '123',
  tipoUsuario: 'TITULAR',
  parentesco: 'T',
};
const premium = { idProduct: '31', numContrato: '80', informacionBeneficiarios: [ownEntry] } as ContractRecord;

const mockEpsRecords = (tipoUsuario: string) =>
  askEps.mockImplementation(async (_query, callback) => {
    const datosCotizanteBeneficiario = { tipoUsuario, nombreCotizanteOBeneficiario: 'RUIZ_,ANA_', parentesco: 'HIJO' };
    // This record comes first and has no personal data, so the name and user type are found only
    // if the one with state '0' is picked instead.
    const former = { datosCotizanteBeneficiario: {}, estadoPrestacionServicio: [{ codEstado: '10' }] };
    const present = { datosCotizanteBeneficiario, estadoPrestacionServicio: [{ codEstado: '0' }] };
    callback({ beneficiario: tipoUsuario ? [former, present] : [] }, false);
  });

const child = (numDoc: string, edad: number, parentesco = 'HI', codMotivo = 0) =>
  ({ numDoc, tipDoc: '8', nombre: 'RUIZ_,TOMAS_', edad, parentesco, codMotivo }) as familyGroup.FamilyMemberRecord;
/**
 * Number and document type match the signed-in CC 123, by which the member is recognized in their
 * own family group.
 */
const self = { ...child('123', 40, 'T'), tipDoc: '1' };

beforeEach(async () => {
  jest.clearAllMocks();
  askPremium.mockImplementation(async (_kind, _query, callback) => callback({ contrato: [] }, false));
  ObserverContracts.contracts = [premium, eps];
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '123' };
  await setMultiValuesFromAsyncStorage({
    persona: { datosBasicosGenericos },
    tipoDocumento: 'CC',
    identificacion: '123',
    foto_user: 'data:image/jpg;base64,AA',
  });
});

// In the second row each person fails for a different reason: 2 is already 18, 3 has another
// relation and 4 has the `codMotivo` for children out of care. The holder alone is no choice, so
// their own affiliation follows.
test.each([
  ['with a child under 18 can choose whose affiliation to see', [self, child('1', 17)], ['123', '1']],
  ['without children in their care sees their own affiliation', [self, child('2', 18), child('3', 9, 'NI'), child('4', 9, 'HI', 99)], undefined],
  ['without a family group sees their own affiliation', undefined, undefined],
])('a holder %s', async (_case, family, choice) => {
  mockEpsRecords('TITULAR');
  askFamily.mockResolvedValue(family);
  const found = await findAffiliation(eps, false);
  const wanted = choice
    ? { beneficiariosVisibles: choice.map((numDoc) => ({ numDoc })) }
    : { beneficiario: { numDoc: '123', hasPAC: 'No' }, empleador: [] };
  expect(found).toMatchObject(wanted);
});

// The `%#` adds the row's index, since two titles would otherwise be alike. In the last row the
// premium contract makes the member its holder, but the family has no one else to choose.
test.each([
  ['BENEFICIARIO', eps, 'HIJO'],
  ['UPC ADICIONAL', eps, 'HIJO'],
  ['SEGUNDO COTIZANTE', eps, 'HIJO'],
  ['BENEFICIARIO', premium, 'T'],
])('a %s sees their own affiliation, whichever contract is selected (%#)', async (tipoUsuario, contract, parentesco) => {
  mockEpsRecords(tipoUsuario);
  askFamily.mockResolvedValue([self]);
  expect(await findAffiliation(contract, true)).toMatchObject({ beneficiario: { parentesco }, isBeneficiario: true });
  // The affiliation is always asked of EPS contract 40, even with premium contract 80 selected.
  expect(askEps.mock.lastCall![0]).toMatchObject({ numcontrato: '40' });
  // The family is looked up only for a holder, which here is the row with the premium contract.
  expect(askFamily).toHaveBeenCalledTimes(contract === premium ? 1 : 0);
});

// Both have a child of 9 in the family, yet get no choice, because neither is found to be a
// holder. In the second row the EPS record does say 'TITULAR', but the selected premium contract
// decides.
test.each([
  ['an unknown user type', 'OTRO', eps],
  ['no entry in the premium contract', 'TITULAR', { ...premium, informacionBeneficiarios: [] }],
])('a member with %s sees their own affiliation', async (_case, tipoUsuario, contract) => {
  mockEpsRecords(tipoUsuario);
  askFamily.mockResolvedValue([self, child('1', 9)]);
  expect(await findAffiliation(contract, false)).toMatchObject({ beneficiario: { numDoc: '123' } });
});

// The EPS contract has ended, so there is no affiliation to ask for. With a child the list is
// returned all the same, and without one the result is undefined.
test('a holder without an affiliation of their own can still choose a child, if there is one', async () => {
  const ended = { ...eps, idRol: '12', fechaFinVigencia: '2020-12-31' };
  ObserverContracts.contracts = [ended, premium];
  askFamily.mockResolvedValueOnce([self, child('1', 9)]).mockResolvedValueOnce([self]);
  expect(await findAffiliation(premium, false)).toMatchObject({ beneficiariosVisibles: [{ numDoc: '123' }, { numDoc: '1' }] });
  expect(await findAffiliation(premium, false)).toBeUndefined();
  expect(askEps).not.toHaveBeenCalled();
});

/**
 * These two together describe a person who has the plan. Each row below the first changes one
 * field, which is enough for 'No'.
 */
const prepaid = { producto: '31', codigoPlan: '8', numContrato: '80', estadoContrato: 'LIQUIDADO' };
const active = { fechaFinVigencia: '', estadoBeneficiario: 'ACTIVO' };

test.each([
  [{}, {}, 'Si'],
  [{ producto: 30 }, {}, 'No'],
  [{ codigoPlan: '5' }, {}, 'No'],
  [{ estadoContrato: 'CANCELADO' }, {}, 'No'],
  [{}, { fechaFinVigencia: '2020-12-31' }, 'No'],
  [{}, { estadoBeneficiario: 'RETIRADO' }, 'No'],
])('complementary plan for a contract with %j and a person with %j: %s', (contract, person, has) => {
  // With plan '5' this contract does not count, and it stands first, so 'Si' requires looking
  // beyond the first contract.
  const other = { informacionBasicaContrato: { ...prepaid, codigoPlan: '5' }, informacionBeneficiarios: active };
  const one = {
    informacionBasicaContrato: { ...prepaid, ...contract },
    informacionBeneficiarios: { ...active, ...person },
  };
  expect(hasPAC([other, one])).toBe(has);
});
