/*
 * Covers what a signed-in member can request: authorizations, personal records, contact changes,
 * file transfers, e-mails and documents. A fixture signs in before the test body and hands over
 * the same call function, while shared builders supply the larger request bodies. Changes are
 * checked by reading the data again, either with a fresh query or with a new sign-in. Sandbox
 * faults then show which failures are retried, reported or tolerated.
 */
import dayjs from 'dayjs';

import { pdf } from '@/sandbox/pdf';

import { CALLBACK, expect, test as base, type Call } from './fixtures';

const member = { documentType: 'CC', documentNumber: '1020304050' };
const EPS = { codcia: '30', codplan: '1', contusr: '40100200', famusr: '1' };
const patient = {
  identifier: [
    { type: 'TIPO_IDENTIFICACION', value: 'CC' },
    { type: 'NUMERO_IDENTIFICACION', value: member.documentNumber },
  ],
};
const email = { subject: 'Plan premium', certimail: 'CNC', mailTo: 'asesor@arvelia.example', message: '<p>Hola</p>' };

/**
 * Returns the first data entry of the sign-in answer, which holds the persona. A repeated call is
 * also the way to see changed contact details.
 */
async function logIn(call: Call) {
  const password = await call('encriptarContrasena', 'Clave*Segura1');
  const channels = { methodContactMail: true, methodContactMovil: true };
  const [answer] = await call('logIn', { ...member, ...channels, password, verificationCode: '123456' }, CALLBACK);
  return answer.data[0];
}

const test = base.extend<{ signedIn: Call }>({
  // The sign-in finishes before the call is provided, so the tests can use services that need a
  // session. Its answer is dropped; a test that needs the persona calls logIn itself.
  signedIn: async ({ call }, provide) => {
    await logIn(call);
    await provide(call);
  },
});

/**
 * A function, so the dates are computed when a request is made. The range runs from six months ago
 * until yesterday, which selects authorizations whose validity has already ended.
 */
const renewable = () => ({
  subject: { patient },
  validityRange: {
    start: dayjs().subtract(6, 'month').format('YYYY-MM-DDTHH:mm:ss'),
    end: dayjs().subtract(1, 'day').format('YYYY-MM-DDTHH:mm:ss'),
  },
  onlyRenewAuthorization: true,
});

/**
 * The attachment's content is the only part that varies. By default it is Base64 text; an empty
 * string builds the request that the service is expected to refuse.
 */
const filing = (contenido = btoa('orden')) => ({
  numeroFijoAfiliado: '5550123',
  adjunto: [{ extension: 'pdf', nombre: 'orden.pdf', contenido, ruta: '' }],
  tipoAutorizacion: 'P',
  prestadorRemite: '',
  emailAfiliado: 'carolina.diaz@arvelia.example',
  numeroCelularAfiliado: '3005550110',
  rol: 'Usuario',
  login: 'CC 1020304050',
  estadoRadicacion: '3',
  persona: {
    nombre: 'CAROLINA ISABEL DIAZ LOPEZ',
    genero: 'F',
    numeroUsuario: '1',
    plan: { Codigo: '1' },
    edad: 44,
    familia: '1',
    producto: { Codigo: '30' },
    tidentificacion: { tipoIdentificacion: 1, numIdentificacion: member.documentNumber },
    contrato: EPS.contusr,
  },
  origen: 'Movil',
  prestadorPractica: 'BOGOTA D.C.',
});

test('the family group of a contract is listed, and its members are checked for a valid EPS contract', async ({
  signedIn: call,
}) => {
  const [group, isError] = await call('obtenerBeneficiarios', EPS, CALLBACK);
  expect(isError).toBe(false);
  const { datosUsuario } = group.consultarPorContratoFamilia.return.datosContrato[0];
  // Four people in a fixed order, so index 3 on the next line is the last one listed with 'HI'.
  expect(datosUsuario.map(({ parentesco }: { parentesco: string }) => parentesco)).toEqual(['T', 'CO', 'HI', 'HI']);
  // A valid contract is reported as null without the error flag, so the flag carries the result
  // and not the answer.
  expect(await call('validarBeneficiarioHabilitadoParaEPS', datosUsuario[3], CALLBACK)).toEqual([null, false]);
});

test('a filed request appears in the list', async ({ signedIn: call }) => {
  const requests = async () => {
    const [answer] = await call('consultarAutorizaciones', 1, member.documentNumber, CALLBACK);
    return answer.autorizacion.solicitudes;
  };
  // Counting first makes the check independent of how many requests the sandbox already lists.
  const before = (await requests()).length;
  const [{ radicacion }] = await call('radicarSolicitud', filing(), CALLBACK);
  const after = await requests();
  expect(after).toHaveLength(before + 1);
  // The new request is expected at the end of the list, under the number that the filing returned.
  expect(after.at(-1)).toMatchObject({
    numeroAutorizacion: radicacion.numeroRadicacion,
    detalleSolicitud: [{ estado: 'RADICADO' }],
  });
  // Without any attachment content the filing fails, and the answer is null.
  expect(await call('radicarSolicitud', filing(''), CALLBACK)).toEqual([null, true]);
});

test('a renewed authorization cannot be renewed again', async ({ signedIn: call }) => {
  const find = async () => (await call('consultarAutorizacionesNew', renewable(), CALLBACK))[0].authorization;
  // An entry qualifies only if it is suitable and not yet renewed. Without the second condition,
  // the search could pick one that can no longer be renewed.
  const isOpen = (entry: Record<string, unknown>) => entry.isSuitableRenewal && !entry.isRenewed;
  const { identifier } = (await find()).find(isOpen);
  // Closes over one identifier, so the second call repeats exactly the same renewal and has to be
  // refused with RAU03.
  const renew = () => call('renovarAutorizacion', { patient, serviceRequest: { identifier } }, CALLBACK);
  expect(await renew()).toMatchObject([{ authorizationNumber: identifier[0].value }, false]);
  expect(await find()).toContainEqual(expect.objectContaining({ identifier, isRenewed: true }));
  expect(await renew()).toEqual([expect.objectContaining({ code: 'RAU03' }), true]);
});

test('holders can see their own record and the records of their children under 18', async ({
  signedIn: call,
  sandbox,
}) => {
  // This service takes no callback: it resolves to the record itself and rejects on failure, hence
  // the rejects check at the end.
  const lookUp = (tipoidentificacion: string, numidentificacion: string) =>
    call('informacionUsuario', { tipoidentificacion, numidentificacion });
  // Only the first request gets the 401. The lookup below still returns the record, so the call
  // must try again by itself.
  sandbox.control.fail('informacionUsuario', { status: 401, times: 1 });
  expect((await lookUp('CC', member.documentNumber)).personaNatural.datosBasicos.primerNombre).toBe('CAROLINA');
  expect((await lookUp('TI', '1020304053')).personaNatural.datosBasicos.primerNombre).toBe('SANTIAGO');
  await expect(lookUp('CC', '1020304051')).rejects.toThrow('ServiceFailure');
});

test('the next sign-in returns new contact details', async ({ call }) => {
  const { persona } = await logIn(call);
  const { datosBasicos, datosContacto } = persona.personaNatural;
  const changes = {
    telefono_cont: '0',
    celular_cont: '3105550000',
    correo_cont: 'nueva@arvelia.example',
    direccion_cont: 'CARRERA 1 # 2 - 3',
    municipio_cont: 'CALI',
    departamento_cont: 'VALLE DEL CAUCA',
    cod_dep: '76',
    cod_ciu: '76001',
  };
  const residence = await call('getDireccionResidencial', datosContacto);
  // The four objects are spread as positional arguments, so their order has to stay as it is.
  const update = [persona.datosBasicosGenericos, datosBasicos, residence, changes];
  expect(await call('actualizarDatosPersonales', ...update)).toMatchObject({
    status: 200,
    dataBody: { errorDetalle: { errorCode: 'OK' } },
  });
  // The contact details are part of the sign-in answer, so a second sign-in is needed to see the
  // stored values.
  const { datosBasicosGenericos, personaNatural } = (await logIn(call)).persona;
  expect(datosBasicosGenericos.mail).toBe(changes.correo_cont);
  expect(personaNatural.datosBasicos.celular).toBe(changes.celular_cont);
  // USAQUEN is not among the changes, yet it is expected next to the new city code, so an update
  // must not drop the locality. As the expected value is an array, there must be exactly one
  // address.
  const moved = { codCiudadDir: '76001', localidad: 'USAQUEN', telefono: [{ numero: '0' }] };
  expect(personaNatural.datosContacto).toMatchObject([moved]);
});

test('files are uploaded to the file server, and a form completes the transfer', async ({
  signedIn: call,
  sandbox,
}) => {
  const { dataBody } = await call('getPayloadIdFileServer');
  const { uploadFileLink, submitFormLink } = dataBody.data;
  // The link is both returned and kept in storage, and the two copies have to agree.
  expect(await call('getValueFromAsyncStorage', 'upload_filelink_fileserver')).toBe(uploadFileLink);
  const headers = await call('fileServerHeaders');
  const form = { option: '1', location: 'ubicacion|/novedades_datos_basicos|file', criteria: ['binary'] };
  // Submitting the form before any file has been uploaded gives 400. The same form succeeds after
  // the upload below.
  expect((await call('submitFilesMft', submitFormLink, headers, form)).status).toBe(400);

  const content = { uri: 'data:application/pdf;base64,aGVsbG8=', type: 'application/pdf', size: 5 };
  const items = ['4711_0.pdf', '4711_1.pdf'].map((name) => ({ content, name }));
  expect((await call('uploadFilesMft', uploadFileLink, headers, items)).status).toBe(200);
  // The rest parameter lets the time limit be left out completely, so the first two submissions
  // run with the service's own default.
  const submit = (...timeLimit: string[]) => call('submitFilesMft', submitFormLink, headers, form, ...timeLimit);
  expect((await submit()).status).toBe(200);
  sandbox.control.fail('submitFilesMft', { broken: true });
  // The response is cut off after the server has received the form, so the call counts it as
  // success.
  expect((await submit()).status, 'it has arrived').toBe(200);
  sandbox.control.fail('submitFilesMft', { delay: 1000 });
  // A limit of 500 against a delay of 1000 ends in a timeout. The call still resolves, but without
  // a status, so callers cannot rely on a rejection.
  expect((await submit('500')).status).toBeUndefined();
});

test('a truncated response is a failure, except for an e-mail, which has already been sent', async ({
  signedIn: call,
  sandbox,
}) => {
  // Both operations get the same fault, so the different outcomes below come from how each call
  // treats a truncated response.
  for (const operation of ['obtenerBeneficiarios', 'enviarCorreo']) sandbox.control.fail(operation, { broken: true });
  expect((await call('obtenerBeneficiarios', EPS, CALLBACK))[1]).toBe(true);
  expect((await call('enviarCorreo', email, CALLBACK))[1]).toBe(false);
});

test('members get a booking page, e-mails and a new public token', async ({ signedIn: call, page }) => {
  const document = [await call('encriptarContrasena', 'CC'), await call('encriptarContrasena', member.documentNumber)];
  const [{ response, data }] = await call('consultarUrlBukealaNew', ...document, CALLBACK);
  expect(response.responseCode).toBe(200);
  // Opening the returned address shows that it leads to a real page and is not merely well formed.
  expect((await page.goto(data[0].respBody.customerUrl))?.status()).toBe(200);

  expect(await call('enviarCorreo', email, CALLBACK)).toEqual([{ idProceso: expect.any(Number) }, false]);

  const publicToken = () => call('obtenerVariableSesion', 'access_token_public');
  // The token is read before and after the renewal, since only the comparison shows that a new one
  // was stored.
  const before = await publicToken();
  await call('AutenticacionAPIManager');
  expect(await publicToken()).not.toBe(before);
});

test('each call reports one failure if every token is refused', async ({ signedIn: call, sandbox }) => {
  // The rows hold the arguments without the callback, which the loop appends. The last column is
  // the answer expected beside the error flag: an object with the status, an empty object or null,
  // depending on the service.
  const calls: [operation: string, args: unknown[], failure: unknown][] = [
    ['obtenerBeneficiarios', [EPS], { status: 401, dataBody: {} }],
    ['consultarAutorizaciones', [1, member.documentNumber], {}],
    ['consultarAutorizacionesNew', [renewable()], {}],
    ['renovarAutorizacion', [{ patient, serviceRequest: {} }], {}],
    ['radicarSolicitud', [filing()], null],
    ['consultarUrlBukealaNew', ['', ''], {}],
    ['enviarCorreo', [email], null],
  ];
  for (const [operation, args, failure] of calls) {
    // One operation is refused with 403 instead of 401, so both kinds of refusal are covered.
    sandbox.control.fail(operation, { status: operation === 'consultarAutorizaciones' ? 403 : 401 });
    expect(await call(operation, ...args, CALLBACK), operation).toEqual([failure, true]);
  }
});

test('a document opens in a new tab, or in a frame if the browser blocks the tab', async ({ call, context }) => {
  const document = pdf('Certificado de afiliación', ['Documento de muestra.']).toString('base64');
  const show = async () => {
    const answer = await call('mostrarArchivoBase64', document, 'Certificado', CALLBACK);
    expect(answer).toEqual([{ error: false, message: 'success' }]);
  };
  // The wait starts before the document is shown; started afterwards, it could miss the new tab.
  const tab = context.waitForEvent('page');
  await show();
  expect((await tab).url()).toMatch(/^blob:/);

  // The document's tab is open by now as well, so the app has to be taken from the front of the
  // list.
  const app = context.pages()[0]!;
  await app.evaluate(() => {
    // A blocked pop-up makes window.open return null, which is what sends the document to the
    // frame.
    window.open = () => null;
  });
  const frame = app.getByRole('dialog', { name: 'Documento' });
  // The frame must close with its own button and with the browser's back button. Each round shows
  // the document again, because the previous one closed it.
  for (const close of [() => frame.getByRole('button', { name: 'Cerrar' }).click(), () => app.goBack()]) {
    await show();
    await expect(frame.locator('iframe')).toHaveAttribute('src', /^blob:/);
    await close();
    await expect(frame).toBeHidden();
  }
});
