/*
 * Checks the certificate services from the call down to the requests they send. `fakeNetwork`
 * answers each request through a function and returns the list of sent requests, while `toPromise`
 * turns a callback into a pair: the result and whether it failed. The first tests cover single
 * requests to the insurer's services. Those for the file server cover two steps, a relayed request
 * that opens a session and a direct one that submits the form.
 */
import { fakeNetwork, type SentRequest } from '@/core/requests/network.fixture';
import { configuracionAmbiente } from '@/core/environment';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';

import { descargarCertificadoEPS, descargarCertificadoPremium } from './affiliationCertificates';
import { toPromise } from './answer';
import { generarCorreo } from './certificateMail';
import { consultarCondicionMedica, descargarCertificadoCondicionMedica } from './medicalCondition';
import { descargarCertificadoTributario, generarCertificado, type ObtainFileRequest } from './obtainFileRequest';

const { URL_MFT_API, URL_TRABENZA_API, URL_LIFERAY } = configuracionAmbiente;
/**
 * The cast stands in for a complete form: the tests only need a value that they can recognise in
 * the payload.
 */
const form = { ObtainFileRequest: [{}] } as ObtainFileRequest;

// Stored values outlive a test. The one about the expired token leaves 'Bearer 2' behind, which
// would break the check for 'Bearer 1' in others.
beforeEach(async () => {
  await clearAllAsyncStorage();
  await setMultiValuesFromAsyncStorage({ access_token: 'Bearer 1', ticket_st: 'ST-1', ip: '10.0.0.7' });
  jest.spyOn(console, 'log').mockImplementation();
});

const person = { tipoDocumento: '8', numDocumento: '72' };
/**
 * There is deliberately no `numDocumentoB`. The first case adds it. The second leaves it out, and
 * then the URL must drop `tipoDocumentoB` as well.
 */
const user = { tipoDocumento: 'CC', numDocumento: '70', tipoCertificado: 3, tipoDocumentoB: 'TI' } as const;
const eps = `${URL_TRABENZA_API}afiliados/eps/v1.0.0/certificados/`;
const condition = `${URL_LIFERAY}medical-condition-eps-rest/medical-condition-crm`;

test.each<[string, Parameters<typeof toPromise>[0], string]>([
  [
    'a certificate of one user',
    (told) => descargarCertificadoEPS({ ...user, numDocumentoB: '72' }, told),
    `${eps}tipoDocumento/CC/numDocumento/70/tipoCertificado/3/tipoDocumentoB/TI/numDocumentoB/72`,
  ],
  [
    'a certificate of a user without a document number',
    (told) => descargarCertificadoEPS(user, told),
    `${eps}tipoDocumento/CC/numDocumento/70/tipoCertificado/3`,
  ],
  [
    'a medical condition',
    (told) => consultarCondicionMedica(person, told),
    `${condition}/validate-user-crm?documentType=TI&documentNumber=72`,
  ],
  [
    'the certificate of a medical condition',
    (told) => descargarCertificadoCondicionMedica({ ...person, nombreUsuario: 'ANA & LUZ' }, told),
    `${condition}/generate-pdf?documentType=TI&documentNumber=72&userName=ANA%20%26%20LUZ`,
  ],
])('%s is requested from its URL', async (_case, ask, url) => {
  const sent = fakeNetwork(() => ({ body: { response: { responseDescription: 'OK' }, data: [{}] } }));
  expect((await toPromise(ask))[1]).toBe(false);
  // Matching against an array also compares its length, so a second request would fail the test.
  // The numeric type '8' in `person` has to arrive as 'TI'.
  expect(sent).toMatchObject([{ url, relayed: true, headers: { Authorization: 'Bearer 1' } }]);
});

test('the certificate of a premium contract is requested again after the token has expired', async () => {
  // The first request carries 'Bearer 1', so the fake stores a new token and answers 401. The
  // service passes only if it reads the token from storage again before it repeats the request.
  fakeNetwork(async ({ headers }) => {
    if (headers.Authorization === 'Bearer 2') return { body: { codigoEjecucion: 'OK' } };
    await setMultiValuesFromAsyncStorage({ access_token: 'Bearer 2' });
    return { status: 401 };
  });
  const holder = { tipoDocumentoTitular: 'CC', numDocumentoTitular: '70' };
  const request = { ...holder, tipoCertificado: 1, numeroContrato: '5', numeroFamilia: '1' } as const;
  const [{ dataBody }] = await toPromise((callback) => descargarCertificadoPremium(request, callback));
  expect(dataBody).toEqual({ codigoEjecucion: 'OK' });
});

describe('the file server', () => {
  // The two steps are told apart by route: opening the session is relayed, submitting the form is
  // not.
  const isOpening = ({ relayed }: SentRequest) => relayed;
  // Passing undefined as the link keeps the default, so a test can set the identifier alone.
  const session = (submitFormLink = `${URL_MFT_API}submit`, payloadId?: string) => ({
    body: { data: { submitFormLink, payloadId } },
  });

  test('a tax certificate can take 90 seconds per request', async () => {
    jest.useFakeTimers();
    // Two requests of 80 seconds take 160 in total. Success therefore proves that the limit
    // applies to each request and not to their sum.
    let seconds = 80;
    const sent = fakeNetwork(async (request) => {
      if (seconds > 90) return 'never';
      await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
      return isOpening(request) ? session() : { body: { data: { message: 'UERG' } } };
    });
    const ask = async () => {
      // The promise must not be awaited yet. Under fake timers it settles only once the clock is
      // moved, and 200 seconds cover both requests.
      const answer = toPromise((callback) => descargarCertificadoTributario(form, callback));
      await jest.advanceTimersByTimeAsync(200_000);
      return answer;
    };
    expect(await ask()).toEqual([{ message: 'UERG' }, false]);
    expect(sent[1]).toMatchObject({ url: `${URL_MFT_API}submit`, payload: JSON.stringify(form), relayed: false });
    // Above 90 the fake gives no answer at all, so only the service's own time limit can end the
    // call.
    seconds = 100;
    expect((await ask())[1]).toBe(true);
    jest.useRealTimers();
  });

  test.each([
    ['nothing to certify', { status: 500, body: { error: { message: 'Con10 : sin datos' } } }, 409],
    ['any other failure', { status: 500, body: { error: { message: 'Con1' } } }, 500],
  ])('if there is %s, the callback for a tax certificate receives a status code', async (_case, answer, code) => {
    // Both answers have status 500, so the 409 can only come from the message. 'Con1' is the start
    // of 'Con10' and must not be mistaken for it.
    fakeNetwork((request) => (isOpening(request) ? session() : answer));
    expect(await toPromise((callback) => descargarCertificadoTributario(form, callback))).toEqual([code, true]);
  });

  test('no form is sent if the session has no identifier or links to another server', async () => {
    // One session serves both services: the foreign link has to stop the tax certificate, and the
    // missing identifier has to stop `generarCertificado`.
    const sent = fakeNetwork((request) => (isOpening(request) ? session('https://elsewhere.example/submit') : {}));
    for (const ask of [descargarCertificadoTributario, generarCertificado]) {
      expect(await toPromise((callback) => ask(form, callback))).toEqual([expect.any(Error), true]);
    }
    expect(sent.filter((request) => !isOpening(request))).toEqual([]);
  });

  test.each([
    [{ body: { data: { message: 'Successful' } } }, [{ data: { message: 'Successful' } }, false]],
    [{ body: {} }, [undefined, true]],
  ])('a certificate of contributions succeeds only if the response has a message: %j', async (answer, told) => {
    const sent = fakeNetwork((request) => (isOpening(request) ? session(undefined, 'a/b') : answer));
    // On success this callback gets the whole body, with `data` around the message, whereas the
    // one for a tax certificate gets the content of `data`.
    expect(await toPromise((callback) => generarCertificado(form, callback))).toEqual(told);
    // The slash in 'a/b' has to be encoded, or the identifier would add a segment to the path.
    expect(sent[1]!.url).toBe(`${URL_MFT_API}rest/forms/v1/obtainFileRequestv2/payload/a%2Fb/submit`);
  });
});

test('the e-mail that requests a certificate contains the given data, with HTML escaped', async () => {
  const sent = fakeNetwork(() => ({}));
  const request = {
    tipoIdentificacion: '1', numeroIdentificacion: '70', tipoCertificado: 3, compañia: 'EPS', plan: '<b>',
    numeroContrato: '500', familiaUsuario: '1', celular: '300', telefonoFijo: '601',
    correoElectronico: 'ana@example.com',
  };
  await toPromise((callback) => generarCorreo(request, callback));
  // The payload is sent as a JSON string, so it is parsed before its fields are compared.
  const { subject, mailTo, message } = JSON.parse(sent[0]!.payload as string);
  expect([subject, mailTo]).toEqual([
    ' Certificado de afiliaciones | tipo documento: CC, número documento: 70', 'ana@example.com',
  ]);
  expect(message).toContain('<li> Plan: &lt;b&gt;</li>');
  expect(message).toContain('<li> Teléfono: 601 </li><li> Celular: 300 </li>');
});
