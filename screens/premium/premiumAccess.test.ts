import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as contracts from '@/services/contracts';

import { findPremiumAccess } from './premiumAccess';

const prepaid = jest.spyOn(contracts, 'consultarContratosMP');
const eps = jest.spyOn(contracts, 'consultarContratosEPS');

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
const regime = (tipoRegimen: string) => ({ beneficiario: [{ datosCotizanteBeneficiario: { tipoRegimen } }] });

function answer(asHolder: unknown, asBeneficiary: unknown, inEps: unknown) {
  prepaid.mockImplementation(async (kind, _values, callback) => {
    const body = kind === 'A' ? asHolder : asBeneficiary;
    callback(body, body === undefined);
  });
  eps.mockImplementation(async (_values, callback) => callback(inEps, inEps === undefined));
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
  ['no family plan', [{ contratos: [held('7', '', 'COLECTIVO')] }, { contrato: [shared('9', '', 'COLECTIVO')] }], false, [], false],
  ['the subsidised regime', [{ contratos: [] }, { otro: 1 }, regime('S')], false, [], true],
  ['the contributory one', [{ contratos: [] }, { otro: 1 }, regime('C')], false, [], false],
  ['nobody in the EPS', [{ contratos: [] }, { otro: 1 }, { beneficiario: [] }], false, [], false],
] as const)('%s', async (_case, [asHolder, asBeneficiary, inEps], isPremium, own, isSubsidised) => {
  answer(asHolder, asBeneficiary, inEps);
  const { contratosPremium, ...access } = await findPremiumAccess();
  expect(access).toEqual({ member: { documentType: 'CC', documentNumber: 1020 }, isPremium, isSubsidised });
  const numbers = contratosPremium.map((one) => (one.informacionBasicaContrato ?? one.caratula)!.numContrato);
  expect(numbers).toEqual(own);
});

test('the selected contract tells of the regime, too', async () => {
  await select('SUBSIDIADO');
  answer({ contratos: [] }, { contrato: [] }, undefined);
  expect(await findPremiumAccess()).toMatchObject({ isPremium: false, isSubsidised: true });
});

test.each([
  ['first', [undefined]],
  ['first, without a list', [{ otro: 1 }]],
  ['second', [{ contratos: [] }, undefined]],
  ['third', [{ contratos: [] }, { otro: 1 }, undefined]],
])('without the %s answer nothing is known', async (_case, [asHolder, asBeneficiary, inEps]) => {
  answer(asHolder, asBeneficiary, inEps);
  await expect(findPremiumAccess()).rejects.toThrow();
});
