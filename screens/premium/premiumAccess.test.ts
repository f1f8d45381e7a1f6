import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as contracts from '@/services/contracts';

import { findPremiumAccess } from './premiumAccess';

const prepaid = jest.spyOn(contracts, 'consultarContratosMP');
const regime = jest.spyOn(contracts, 'tipoRegimen');

const PAST = '2020-12-31';

/** As the holder's query answers it. */
const held = (numContrato: string, fechaFinVigencia = '', tipoContrato = 'FAMILIAR', holder: unknown = 1020) => ({
  caratula: { producto: 31, numContrato, tipoContrato, fechaFinVigencia },
  titularFamilia: { tipoIdentificacionTitularFamilia: '1', numIdentificacionTitularFamilia: holder },
});
/** As the beneficiary's query does. */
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

function answer(asHolder: unknown, asBeneficiary: unknown, known: unknown) {
  prepaid.mockImplementation(async (kind, _values, callback) => {
    const body = kind === 'A' ? asHolder : asBeneficiary;
    callback(body, body === undefined);
  });
  regime.mockImplementation(async () => {
    if (known === undefined) throw new Error();
    return known as string | null;
  });
}

const select = (desCausal: string) =>
  setMultiValuesFromAsyncStorage({
    tipoDocumento: 'CC',
    identificacion: '1020',
    contratoSeleccionado: { idProduct: '30', numContrato: '1', informacionestadoprestacionservicios: [{ desCausal }] },
  });

beforeEach(() => select('CONTRIBUTIVO'));

// What each query answers, and then: whether there is a plan, the member's own contracts, whether subsidised.
test.each([
  ['a holder, also without an end', [{ contratos: [held('7'), held('8', PAST)] }], true, ['7'], false],
  ['a plan held by another document', [{ contratos: [held('7', '', 'FAMILIAR', '999')] }], true, [], false],
  ['a holder whose plan has ended', [{ contratos: [held('7', PAST)] }, { contrato: [shared('9')] }], true, [], false],
  ['a holder among beneficiaries', [{ contratos: [] }, { contrato: [shared('9', '', 'FAMILIAR', '1020')] }], true, ['9'], false],
  ['no family plan', [{ contratos: [held('7', '', 'COLECTIVO')] }, { contrato: [shared('9', '', 'COLECTIVO')] }, 'Contributivo'], false, [], false],
  ['the subsidised regime', [{ contratos: [] }, { otro: 1 }, 'Subsidiado'], false, [], true],
  ['the contributory one', [{ contratos: [] }, { otro: 1 }, 'Contributivo'], false, [], false],
  ['nobody in the EPS', [{ contratos: [] }, { otro: 1 }, null], false, [], false],
  ["a regime that can't be had", [{ contratos: [] }, { otro: 1 }], false, [], false],
] as const)('%s', async (_case, [asHolder, asBeneficiary, known], isPremium, own, isSubsidised) => {
  answer(asHolder, asBeneficiary, known);
  const { contratosPremium, ...access } = await findPremiumAccess();
  expect(access).toEqual({ member: { documentType: 'CC', documentNumber: 1020 }, isPremium, isSubsidised });
  const numbers = contratosPremium.map((one) => (one.informacionBasicaContrato ?? one.caratula)!.numContrato);
  expect(numbers).toEqual(own);
});

test.each([
  'Contributivo', null, undefined,
])('a selected contract of the subsidised regime says so, also where the regime is %p', async (known) => {
  await select('SUBSIDIADO');
  answer({ contratos: [] }, { contrato: [] }, known);
  expect(await findPremiumAccess()).toMatchObject({ isPremium: false, isSubsidised: true });
});

test.each([
  ['first', [undefined]],
  ['first, without a list', [{ otro: 1 }]],
  ['second', [{ contratos: [] }, undefined]],
])('without the %s answer nothing is known', async (_case, [asHolder, asBeneficiary]) => {
  answer(asHolder, asBeneficiary, 'Contributivo');
  await expect(findPremiumAccess()).rejects.toThrow();
});
