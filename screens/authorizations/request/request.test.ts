/*
 * Checks the contact rules and the filing of a request, from the form to the body that is sent.
 * The contact functions are called directly. For the filing, only the service calls are replaced,
 * so the choice of contract and the building of the body run for real. The default answers lead to
 * a successful filing, and single tests replace one of them to reach another contract or a
 * failure.
 */
import type { ChosenMember } from '@/app/routes';
import { NoResponseError } from '@/core/requests';
import * as authorizations from '@/services/authorizations';
import * as contracts from '@/services/contracts';
import type { Persona } from '@/services/types';

import { contactErrors, contactOf, fieldToCorrect } from './contact';
import { submitAuthorizationRequest } from './filing';

const REQUIRED = 'Campo requerido. ';
const EMAIL = 'El formato de correo es incorrecto. ';

// The columns are cell phone, e-mail, portability, the field to correct, and the expected errors
// of cell phone and e-mail. A field can have an error and not need correction: "300a" beside a
// valid address yields `undefined`, because the address is enough to reach the member.
test.each([
  ['', '', false, 'celular', REQUIRED, REQUIRED],
  ['300a', '', false, 'celular', 'Ingresa solo números. ', ''],
  ['30055501770000', '', false, 'celular', 'El numero de caracteres supera el limite permitido. ', ''],
  ['3005550177', '', false, undefined, '', ''],
  ['3005550177', '', true, 'correoElectronico', '', REQUIRED],
  ['3005550177', 'ana', false, undefined, '', EMAIL],
  ['', 'ana', false, 'correoElectronico', '', EMAIL],
  ['', 'ana@arvelia.example', true, undefined, '', ''],
  ['3005550177', 'ana', true, 'correoElectronico', '', EMAIL],
  ['', 'ana+salud@arvelia.example', true, undefined, '', ''],
  ['', 'ana+trabajo@arvelia.example', false, 'correoElectronico', '', EMAIL],
  ['300a', 'ana@arvelia.example', false, undefined, 'Ingresa solo números. ', ''],
  ['300-1234567', 'ana', false, 'celular', 'Ingresa solo números. ', EMAIL],
  ['+57 300 123 45 67', 'ana', false, undefined, '', EMAIL],
] as const)('cell phone "%s" and e-mail "%s", portability %p: the field to correct is %s', (celular, mail, portabilidad, field, ...texts) => {
  const contact = { celular, telefonoFijo: '', correoElectronico: mail };
  // The recorded values differ from the typed ones in most rows, which shows that only unchanged
  // values skip the format checks. "+57 300 123 45 67" passes because it is recorded, while
  // "300-1234567" gets the error about digits. Likewise "ana+salud" passes and "ana+trabajo"
  // doesn't.
  const recorded = { ...contact, celular: '+57 300 123 45 67', correoElectronico: 'ana+salud@arvelia.example' };
  const errors = contactErrors(recorded, contact, portabilidad);
  expect([fieldToCorrect(contact, errors, portabilidad), errors.celular, errors.correoElectronico]).toEqual([field, ...texts]);
});

test('the landline is the last number of the home address', () => {
  // The work address comes first and the home address has two numbers, so taking the first address
  // or the first number would fail. The person has no cell phone or e-mail, which must become
  // empty strings.
  const home = { tipoDireccion: 'RESIDENCIAL', telefono: [{ numero: '1' }, { numero: '5550123' }] };
  const person = { datosBasicosGenericos: {}, personaNatural: { datosContacto: [{ tipoDireccion: 'LABORAL' }, home] } };
  expect(contactOf(person as unknown as Persona)).toEqual({ celular: '', telefonoFijo: '5550123', correoElectronico: '' });
});

/**
 * The defaults describe a contract in force. The contract number repeats the plan, "P5" for plan
 * 5, so an expected number tells which record was used. `numeroFamilia` is left out on purpose of
 * the check that `familia` is sent as null.
 */
const premium = (codigoPlan: number | string, estadoHabilitado = 'HABILITADO', estadoContrato = 'LIQUIDADO') => ({
  informacionBasicaContrato: { producto: '31', codigoPlan, numContrato: `P${codigoPlan}`, estadoContrato },
  informacionBeneficiarios: { numUsuario: '2' },
  estadoUsuarioPrestacionServicio: { estadoHabilitado },
});
const eps = (numContrato: string, codEstado: number | string, estadoContrato = 'EXPEDIDO') => ({
  datosCotizanteBeneficiario: { producto: '30', codigoPlan: '1', numContrato, numUsuario: '3', estadoContrato },
  estadoPrestacionServicio: [{ codEstado }],
});

const askPremium = jest.spyOn(contracts, 'consultarContratosMP');
const askEps = jest.spyOn(contracts, 'consultarContratosEPS');
const file = jest.spyOn(authorizations, 'radicarSolicitud');

/**
 * The person who needs the authorization has document 123 and the signed-in member 456, so mixing
 * them up would show in `login` or `tidentificacion`. The file name has two dots because the
 * extension must be the part after the last one.
 */
const form = (direccion = '') => ({
  userSel: { nombre: 'ANA ROJAS', tipoDocumento: 'CC', tipDoc: '8', numDoc: '123', sexo: 'F', edad: 18 } as ChosenMember,
  datosTipoSolicitud: { ciudad: 'CALI', direccion },
  tipoAutorizacion: 'P' as const,
  persona: { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '456' } },
  contact: { celular: '300', telefonoFijo: '0', correoElectronico: '' },
  files: [
    { fileName: 'a.b.PDF', image: 'AAAA', fileCopyUri: '', size: 3, fileSizeFormat: '', type: 'application/pdf' },
  ],
});

// Setting the answers before each test undoes what the previous test replaced. "E0" is not enabled
// and "E1" is cancelled. Both precede "E2", so simply taking the first record would fail.
beforeEach(() => {
  askPremium.mockImplementation(async (_kind, _person, callback) => callback({ contrato: [] }, false));
  askEps.mockImplementation(async (_person, callback) =>
    callback({ beneficiario: [eps('E0', '10'), eps('E1', 0, 'CANCELADO'), eps('E2', 0)] }, false),
  );
  file.mockImplementation(async (_body, callback) =>
    callback({ radicacion: { numeroRadicacion: 77, fechaRadicacion: '2026-03-05T14:07:09.123' } }, false),
  );
});

// The last two columns are the contract number and `prestadorPractica`. Plans 8 and 5 together
// show that the two are independent: the number comes from plan 5, the "Premium" mark from plan 8.
test.each([
  ['a premium contract of plan 5', [premium(5)], 'P5', 'CALI'],
  ['premium contracts of plans 8 and 5', [premium('8'), premium('5')], 'P5', 'CALI%Premium'],
  ['a premium contract of plan 8', [premium('8')], 'E2', 'CALI%Premium'],
  ['a premium contract of another plan', [premium('7')], 'E2', 'CALI'],
  ['no premium contract in force', [premium(5, 'SUSPENDIDO'), premium(8, 'HABILITADO', 'CANCELADO')], 'E2', 'CALI'],
  ['no list of premium contracts', undefined, 'E2', 'CALI'],
])('the request of a member with %s is filed under the right contract', async (_case, contrato, number, provider) => {
  askPremium.mockImplementation(async (_kind, _person, callback) => callback({ contrato }, false));
  expect(await submitAuthorizationRequest(form())).toEqual(['77', '05/03/2026', '14:07:09']);
  // The search takes the document type as "CC", from `tipoDocumento`, whereas the filed body has
  // the number 8, from `tipDoc`.
  expect(askPremium.mock.lastCall![1].tipoidentificacionbeneficiario).toBe('CC');
  expect(file.mock.lastCall![0]).toMatchObject({
    prestadorPractica: provider,
    persona: { contrato: number, familia: null, tidentificacion: { tipoIdentificacion: 8, numIdentificacion: '123' } },
    login: 'CC 456',
    adjunto: [{ extension: 'PDF', nombre: 'a.b.PDF', contenido: 'AAAA', ruta: '' }],
  });
});

// The "%" of the address becomes a space. Splitting the value gives "CALI" and "Calle 5 Premium",
// and neither part equals "Premium".
test('"%Premium" in an address does not mark the request as premium', async () => {
  await submitAuthorizationRequest(form('Calle 5%Premium'));
  expect(file.mock.lastCall![0].prestadorPractica).toBe('CALI%Calle 5 Premium');
});

// The last column says whether the request may have been filed. In the first row the
// `NoResponseError` comes from the contract search, before anything was sent, so it must not reach
// the caller as a `NoResponseError`.
test.each([
  ['is not filed if the premium contracts fail to load', () => askPremium.mockImplementation(async (_kind, _person, callback) => callback(new NoResponseError(), true)), false],
  ['is not filed without a contract in force', () => askEps.mockImplementation(async (_person, callback) => callback({ beneficiario: [] }, false)), false],
  ['is not filed if the insurer refuses it', () => file.mockImplementation(async (_body, callback) => callback(null, true)), false],
  ['may have been filed if the insurer does not respond', () => file.mockImplementation(async (_body, callback) => callback(new NoResponseError(), true)), true],
  ['may have been filed if the response has no number', () => file.mockImplementation(async (_body, callback) => callback({}, false)), true],
])('a request %s', async (_case, prepare, mayBeFiled) => {
  prepare();
  // `catch` turns the rejection into a value. If the filing succeeded by mistake, `failure` would
  // be an array and the check for `Error` would fail.
  const failure = await submitAuthorizationRequest(form()).catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(failure instanceof NoResponseError).toBe(mayBeFiled);
});
