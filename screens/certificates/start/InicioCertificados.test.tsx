/*
 * Exercises the certificate menu: which certificates it offers, and what happens when one is
 * pressed. `beforeEach` gives each service a successful default, and a test overrides the one it
 * is about before `open` stores the member and renders the menu. `affiliation` then requests the
 * affiliation certificate, which goes out by e-mail for product 30 and is downloaded as a PDF for
 * product 31. The signed-in member has number 72, which differs from the default holder's 70, so
 * the expected requests reveal whose document was used.
 */
import { act, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as certificates from '@/services/affiliationCertificates';
import * as contracts from '@/services/contracts';
import * as documents from '@/services/documents';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord, HeldContract } from '@/services/types';

import { InicioCertificados } from './InicioCertificados';

/**
 * The requests expected below show document type "1" as CC and type "8", used for the child, as
 * TI.
 */
const holder = { tipDoc: '1', numDoc: '70', nombre: 'ROJAS_,ANA_', parentesco: 'T' } as familyGroup.FamilyMemberRecord;
const child = { ...holder, tipDoc: '8', numDoc: '71', parentesco: 'HI' };
const contract = (idRol: string, idProduct = '30') =>
  ({ idProduct, idRol, idPlan: '1', numContrato: '500', famUsr: '1' }) as ContractRecord;
/**
 * Only the years vary. The default end in 2999 keeps a contract from having ended.
 */
const premium = (codigoPlan: string, start: number, end = 2999) =>
  ({
    caratula: { producto: '31', codigoPlan, fechaInicioVigencia: `${start}-05-01`, fechaFinVigencia: `${end}-05-01` },
    titularFamilia: { fechaInicioVigencia: `${start}-05-01` },
  }) as HeldContract;

const family = jest.spyOn(familyGroup, 'fetchFamily');
const regime = jest.spyOn(contracts, 'tipoRegimen');
const premiumContracts = jest.spyOn(contracts, 'consultarContratosMP');
const mail = jest.spyOn(certificates, 'generarCertificadoAfiliacion');
const download = jest.spyOn(certificates, 'descargarCertificadoPremium');
const show = jest.spyOn(documents, 'mostrarArchivoBase64');

/**
 * These tests leave the clock at the real date, so contracts are dated relative to the current
 * year.
 */
const thisYear = new Date().getFullYear();
/**
 * The two lists serve different purposes: `contratos` decides about the tax certificate, and
 * `contrato` is searched for the holder of a premium contract.
 */
const asked = (contratos: HeldContract[], contrato: object[] = []) =>
  premiumContracts.mockImplementation(async (_kind, _person, callback) => callback({ contratos, contrato }, false));

interface Opened {
  selected?: ContractRecord;
  others?: ContractRecord[];
  users?: familyGroup.FamilyMemberRecord[];
  email?: string;
}
async function open({ selected = contract('6'), others = [], users = [holder], email = 'ana@example.com' }: Opened = {}) {
  family.mockResolvedValue(users);
  // The selected contract is also one of the member's contracts, so `others` lists just the
  // additional ones.
  ObserverContracts.contracts = [selected, ...others];
  await setMultiValuesFromAsyncStorage({
    persona: { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '72', mail: email } },
    tipoDocumento: 'CC',
    identificacion: '72',
    contratoSeleccionado: selected,
  });
  renderScreen('InicioCertificados', InicioCertificados);
  await advanceTimers(0);
}
/** Also waits until iOS has closed the message. */
async function answer(name: string) {
  await press(name);
  await advanceTimers(500);
}
const affiliation = () => press('Certificado de afiliación');
const isOffered = (name: string) => screen.queryByRole('button', { name }) !== null;

beforeEach(async () => {
  jest.useFakeTimers();
  // This forgets the recorded calls but not the implementations, so the defaults are set again
  // below.
  jest.clearAllMocks();
  await clearAllAsyncStorage();
  jest.spyOn(network, 'isOnline').mockResolvedValue(true);
  regime.mockResolvedValue('Contributivo');
  asked([]);
  mail.mockImplementation(async (_form, callback) => callback({ status: 200, dataBody: {} }, false));
  download.mockImplementation(async (_request, callback) =>
    callback({ status: 200, dataBody: { codigoEjecucion: 'OK', certificadoBase64: 'UERG' } }, false),
  );
  show.mockImplementation(async (_base64, _name, callback) => callback({ error: false, message: '' }));
});

// The regime must be "Contributivo" and the role must fit the product: 6 or 7 for product 30, and
// 1 or 2 for product 31. A null regime offers nothing.
test.each([
  ['6', '30', 'Contributivo', true],
  ['7', '30', 'Contributivo', true],
  ['8', '30', 'Contributivo', false],
  ['6', '30', 'Subsidiado', false],
  ['6', '30', null, false],
  ['1', '31', 'Contributivo', true],
  ['2', '31', 'Contributivo', true],
  ['3', '31', 'Contributivo', false],
])('a certificate of contributions is offered for role %s, product %s and regime %s: %p', async (role, product, kind, offered) => {
  regime.mockResolvedValue(kind);
  await open({ selected: contract(role, product) });
  expect(isOffered('Certificado de aportes o paz y salvo')).toBe(offered);
});

test("a former contributor keeps the certificate of contributions when a premium contract is selected", async () => {
  // Role 3 of the premium contract does not qualify, as the table above shows, so the offer must
  // come from the other contract with role 12.
  await open({ selected: contract('3', '31'), others: [contract('12')] });
  expect(isOffered('Certificado de aportes o paz y salvo')).toBe(true);
});

// The message depends on the selected contract, but in both cases the affiliation certificate must
// remain available.
test.each([
  ['a contributor sees a message', contract('6'), true],
  ['a member with only a premium contract sees no message', contract('2', '31'), false],
])('if the health regime is unknown, no certificate of contributions is offered, and %s', async (_case, selected, isTold) => {
  regime.mockRejectedValue(new Error());
  await open({ selected });
  expect(screen.queryByText('Error Interno') !== null).toBe(isTold);
  if (isTold) await answer('CERRAR');
  const entries = ['Certificado de afiliación', 'Certificado de aportes o paz y salvo'];
  expect(entries.map(isOffered)).toEqual([true, false]);
});

// A single contract must have begun before this year, whereas two contracts of this year are
// enough. Plan 7 does not count, even though it began in 2020.
test.each([
  ['is not offered without premium contracts', [], false],
  ['is not offered for one contract of this year', [premium('8', thisYear)], false],
  ['is offered for one contract of last year', [premium('5', thisYear - 1)], true],
  ['is offered for two contracts of this year', [premium('8', thisYear), premium('5', thisYear)], true],
  ['is not offered for another plan', [premium('7', 2020)], false],
])('a tax certificate %s', async (_case, contratos, offered) => {
  asked(contratos);
  await open();
  expect(isOffered('Certificado tributario')).toBe(offered);
});

// The criterion joins product, contract number, document type and document number. It names the
// listed holder, 70, only in the first row; the others name the signed-in member, 72.
test.each([
  ['a holder without other members', '6', [holder], 'affiliateCertificatesPOS1', '30|500|CC|pwd:70'],
  ['a former holder who is no longer listed', '12', [], 'affiliateCertificatesPOS1', '30|500|CC|pwd:72'],
  ['a second contributor', '7', [holder, child], 'affiliateCertificatesPOS1', '30|500|CC|pwd:72'],
  ['a beneficiary', '8', [holder, child], 'affiliateCertificatesPOS1', '30|500|CC|pwd:72'],
])('%s gets an EPS certificate by e-mail without having to choose', async (_case, role, users, template, criterion) => {
  await open({ selected: contract(role), users });
  await affiliation();
  expect(mail.mock.calls[0]![0]).toEqual({
    option: '4',
    location: 'correo|ana@example.com|test nuevo envio email',
    template,
    criteria: [criterion],
  });
  expect(screen.getByText(/El certificado de afiliación será enviado/)).toBeTruthy();
  await answer('Mis datos');
  expect(routeInFront()).toEqual({ name: 'MisDatos', params: { backScreen: 'Certificados' } });
});

/**
 * `former` is the signed-in member, now retired from the contract, and `present` is the active
 * holder.
 */
const former = { ...holder, numDoc: '72', desEstado: 'RETIRADO' };
const present = { ...holder, desEstado: 'ACTIVO' };
/**
 * The contract number is numeric here but text in `contract`, so the search has to match 500 with
 * "500".
 */
const part = {
  informacionBasicaContrato: {
    numContrato: 500,
    tipoIdentificacionTitularFamilia: 'CE',
    numIdentificacionTitularFamilia: '90',
  },
};
// The expected values are the holder's document, the kind of certificate and the beneficiary's
// document. The kind is 3 if a beneficiary is named and 1 if there is none. Roles 3, 4 and 5 take
// the holder, CE 90, from the search and name the member as beneficiary.
test.each([
  ['a holder who only pays for one person', '1', [child], ['CC', '72', 3, 'TI', '71']],
  ['a holder who only pays for a contract without listed members', '1', [], ['CC', '72', 1, '', '']],
  ['a beneficiary', '3', [child], ['CE', '90', 3, 'CC', '72']],
  ["a former member of somebody else's contract", '5', [child], ['CE', '90', 3, 'CC', '72']],
  ['a former holder whose contract somebody else has taken over', '4', [former, present], ['CE', '90', 3, 'CC', '72']],
])('%s gets a premium certificate as a PDF', async (_case, role, users, request) => {
  asked([], [part]);
  // The e-mail address is empty on purpose: a certificate that is downloaded does not need one.
  await open({ selected: contract(role, '31'), users, email: '' });
  await affiliation();
  const sent = download.mock.calls[0]![0];
  expect([
    sent.tipoDocumentoTitular,
    sent.numDocumentoTitular,
    sent.tipoCertificado,
    sent.tipoDocumentoBeneficiario,
    sent.numDocumentoBeneficiario,
  ]).toEqual(request);
  expect(show).toHaveBeenCalledWith('UERG', `certificado-${request[0]}${request[1]}`, expect.any(Function));
});

// The last address contains the "|" that separates the fields of `location`, so it would change
// the meaning of the request.
test.each(['', 'NO TIENE', 'ana@example.com|other@example.com'])('no certificate is sent to the e-mail address "%s"', async (email) => {
  await open({ email });
  await affiliation();
  expect(mail).not.toHaveBeenCalled();
  expect(screen.getByText(/te invitamos a actualizar el correo/)).toBeTruthy();
  await answer('IR A MIS DATOS');
  expect(routeInFront()).toEqual({ name: 'EditarContacto', params: { backScreen: 'InicioCertificados' } });
});

test('the same message appears for a refused certificate, a failed one and an unknown product', async () => {
  // The refusal arrives as an answer without the error flag, so the status has to be examined too.
  download.mockImplementationOnce(async (_request, callback) => callback({ status: 401, dataBody: {} }, false));
  mail.mockImplementationOnce(async (_form, callback) => callback({ status: 500 }, true));
  // Product 32 has neither an e-mail nor a PDF certificate, so it must end in the same message
  // without a request.
  for (const product of ['31', '30', '32']) {
    await open({ selected: contract('6', product) });
    await affiliation();
    expect(screen.getByText('Error Interno')).toBeTruthy();
    await answer('CERRAR');
    expect(routeInFront().name).toBe('InicioCertificados');
  }
});

test('a holder with others in the contract chooses who the certificate is about', async () => {
  const users = [holder, child, { ...holder, numDoc: '73', desEstado: 'ACTIVO' }];
  await open({ users });
  await affiliation();
  // The next screen gets the whole list, including the holder, and not just the other members.
  expect(routeInFront()).toMatchObject({
    name: 'CertificadoAfiliacion',
    params: { titular: holder, listaBeneficiarios: users },
  });
});

// The default answer of `asked([])` contains no contract to search. The active holder in the
// family list comes next, and the signed-in member is the last resort.
test.each([
  ['the member', [], '72'],
  ['the person listed as active holder', [former, present], '70'],
])('if the search for the holder of a former contract finds nobody, the certificate names %s', async (_case, users, numDocumentoTitular) => {
  await open({ selected: contract('4', '31'), users });
  await affiliation();
  expect(download.mock.calls[0]![0]).toMatchObject({ tipoDocumentoTitular: 'CC', numDocumentoTitular });
});

test('the certificates change with the selected contract', async () => {
  await open({ users: [holder, child] });
  // With role 6 and two people the menu would open the screen for choosing. After the change to
  // role 8, the same press must send the member's own certificate at once.
  await act(() => ObserverContracts.notify(contract('8')));
  await affiliation();
  expect(mail.mock.calls[0]![0].criteria).toEqual(['30|500|CC|pwd:72']);
});

describe('tax certificates', () => {
  // This ended in 2017, before the limit of 2018 named in the message. The contract called `kept`
  // ended in 2018 and is still handled by the app.
  const old = premium('8', 2014, 2017);

  test('that are too old for the app can be requested by e-mail', async () => {
    const kept = premium('5', 2016, 2018);
    asked([old, kept]);
    await open();
    await press('Certificado tributario');
    expect(screen.getByText(/antigüedad inferior al 2018/)).toHaveTextContent(
      /al correo certificados@arvelia.example$/,
    );
    await answer('ACEPTAR');
    // Accepting goes on with the remaining contracts only, so the old one must not appear here.
    expect(routeInFront()).toEqual({ name: 'Tributario', params: { contratosMp: [kept] } });
  });

  test('that are all too old open no other screen', async () => {
    asked([old]);
    await open();
    await press('Certificado tributario');
    await answer('ACEPTAR');
    // The second round shows that the message can be opened again after it has been closed.
    await press('Certificado tributario');
    await answer('ACEPTAR');
    expect(routeInFront().name).toBe('InicioCertificados');
  });

  test('that fail to load do not affect the other certificates', async () => {
    // The true flag reports a failed call, so this differs from a member who has no premium
    // contracts and sees no message.
    premiumContracts.mockImplementation(async (_kind, _person, callback) => callback({}, true));
    await open();
    expect(screen.getByText('Error Interno')).toBeTruthy();
    await answer('CERRAR');
    expect([isOffered('Certificado de afiliación'), isOffered('Certificado tributario')]).toEqual([true, false]);
  });
});

test('the member returns home if the family fails to load or the phone is offline', async () => {
  // Rejects only once, so the second `open` cannot fail for this reason and its message comes from
  // being offline.
  family.mockRejectedValueOnce(new Error());
  await open();
  await answer('CERRAR');
  expect(routeInFront().name).toBe('Home');
  // Removes the first menu, so the queries below cannot find anything it left behind.
  screen.unmount();
  jest.spyOn(network, 'isOnline').mockResolvedValue(false);
  await open();
  expect(screen.getByText('El dispositivo no tiene conexión a internet')).toBeTruthy();
  await answer('CERRAR');
  expect(routeInFront().name).toBe('Home');
});
