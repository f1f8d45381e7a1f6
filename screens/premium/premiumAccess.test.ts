/*
 * Checks how `findPremiumAccess` combines up to three queries into one result. `answer` sets what
 * the holder query, the beneficiary query and the regime query return, and `select` stores the
 * signed-in member with a selected EPS contract. The tables then cover premium members, the two
 * ways to count as subsidised, and the failures that must reject.
 */
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as contracts from '@/services/contracts';

import { findPremiumAccess } from './premiumAccess';

const prepaid = jest.spyOn(contracts, 'consultarContratosMP');
const regime = jest.spyOn(contracts, 'tipoRegimen');

/**
 * An end date in the past makes a contract count as ended, while the default empty date counts as
 * still in force.
 */
const PAST = '2020-12-31';

/** A contract as returned by the query for holders. */
const held = (numContrato: string, fechaFinVigencia = '', tipoContrato = 'FAMILIAR', holder: unknown = 1020) => ({
  caratula: { producto: 31, numContrato, tipoContrato, fechaFinVigencia },
  titularFamilia: { tipoIdentificacionTitularFamilia: '1', numIdentificacionTitularFamilia: holder },
});
/** A contract as returned by the query for beneficiaries. */
const shared = (numContrato: string, fechaFinVigencia = '', tipoContrato = 'FAMILIAR', holder = '999') => ({
  informacionBasicaContrato: {
    producto: '31',
    numContrato,
    tipoContrato,
    tipoIdentificacionTitularFamilia: 'CC',
    numIdentificacionTitularFamilia: holder,
  },
  informacionBeneficiarios: { fechaFinVigencia },
});

/**
 * An undefined body stands for a failed query. It is also what a row gives if it leaves out later
 * answers, so such a row would fail if the code asked more than it should.
 */
function answer(asHolder: unknown, asBeneficiary: unknown, regimeName: unknown) {
  prepaid.mockImplementation(async (kind, _values, callback) => {
    // Kind "A" is the query for holders; the other one is for beneficiaries.
    const body = kind === 'A' ? asHolder : asBeneficiary;
    callback(body, body === undefined);
  });
  regime.mockImplementation(async () => {
    // Undefined makes the regime query reject, while null is a proper answer for a person without
    // a regime.
    if (regimeName === undefined) throw new Error();
    return regimeName as string | null;
  });
}

/**
 * Stores the member with document CC 1020, which the default holder in `held` matches and "999"
 * doesn't. `desCausal` is the status that the subsidy check reads from the selected contract.
 */
const select = (desCausal: string) =>
  setMultiValuesFromAsyncStorage({
    tipoDocumento: 'CC',
    identificacion: '1020',
    contratoSeleccionado: { idProduct: '30', numContrato: '1', informacionestadoprestacionservicios: [{ desCausal }] },
  });

// With a contributory contract selected, only the answer of `tipoRegimen` can make a member
// subsidised in the first table.
beforeEach(() => select('CONTRIBUTIVO'));

// The responses of the three queries, and the expected `isPremium`, contract numbers and `isSubsidised`.
test.each([
  ['a holder of a contract without an end date', [{ contratos: [held('7'), held('8', PAST)] }], true, ['7'], false],
  ['a member whose plan is held under another document', [{ contratos: [held('7', '', 'FAMILIAR', '999')] }], true, [], false],
  ['a beneficiary whose own plan has ended', [{ contratos: [held('7', PAST)] }, { contrato: [shared('9')] }], true, [], false],
  ['a holder who is also a beneficiary', [{ contratos: [] }, { contrato: [shared('9', '', 'FAMILIAR', '1020')] }], true, ['9'], false],
  ['a member without a family plan', [{ contratos: [held('7', '', 'COLECTIVO')] }, { contrato: [shared('9', '', 'COLECTIVO')] }, 'Contributivo'], false, [], false],
  ['a member of the subsidised regime', [{ contratos: [] }, { otro: 1 }, 'Subsidiado'], false, [], true],
  ['a member of the contributory regime', [{ contratos: [] }, { otro: 1 }, 'Contributivo'], false, [], false],
  ['a person without a regime', [{ contratos: [] }, { otro: 1 }, null], false, [], false],
  ['a member whose regime fails to load', [{ contratos: [] }, { otro: 1 }], false, [], false],
] as const)('finds the premium access of %s', async (_case, [asHolder, asBeneficiary, regimeName], isPremium, own, isSubsidised) => {
  answer(asHolder, asBeneficiary, regimeName);
  const { contratosPremium, ...access } = await findPremiumAccess();
  // The document number is stored as the string "1020" but is expected as a number.
  expect(access).toEqual({ member: { documentType: 'CC', documentNumber: 1020 }, isPremium, isSubsidised });
  // Reads the number from whichever field the query filled, since the two kinds of contract differ
  // in shape.
  const numbers = contratosPremium.map((one) => (one.informacionBasicaContrato ?? one.caratula)!.numContrato);
  expect(numbers).toEqual(own);
});

// The selected contract alone is enough, whether the regime says otherwise, is missing or fails to
// load.
test.each([
  'Contributivo', null, undefined,
])('a member whose selected contract is subsidised counts as subsidised, even if the result of `tipoRegimen` is %p', async (regimeName) => {
  // Replaces the contributory contract that was stored before the test.
  await select('SUBSIDIADO');
  answer({ contratos: [] }, { contrato: [] }, regimeName);
  expect(await findPremiumAccess()).toMatchObject({ isPremium: false, isSubsidised: true });
});

// Failed contract queries must reject, because a result without premium would wrongly tell a
// paying member that there is no plan. This is stricter than for the regime, whose failure is
// tolerated.
test.each([
  ['the first query fails', [undefined]],
  ['the first query returns no list', [{ otro: 1 }]],
  ['the second query fails', [{ contratos: [] }, undefined]],
])('rejects if %s', async (_case, [asHolder, asBeneficiary]) => {
  answer(asHolder, asBeneficiary, 'Contributivo');
  await expect(findPremiumAccess()).rejects.toThrow();
});
