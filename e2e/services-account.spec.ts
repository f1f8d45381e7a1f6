/*
 * Follows a member's account through sign-in, secure devices, password changes, portraits and
 * registration, and then through expired or refused tokens. Calls that take the callback resolve
 * to a pair of answer and error flag, which is why the tests destructure two values or read index
 * 1. Most tests start from the helper that encrypts a password and binds it to a member, and pass
 * data from the sign-in answer on to later calls. Faults and expiry are set on the sandbox control
 * between calls, so the order of the steps matters.
 */
import { CALLBACK, type Call, carolina, expect, phoneRecord, test } from './fixtures';

const PASSWORD = 'Clave*Segura1';
const onBothChannels = { methodContactMail: true, methodContactMovil: true };
const withoutCode = { methodContactMail: false, methodContactMovil: false };

/**
 * Encrypts the password once and returns closures that reuse the result. Two results for the same
 * member with different passwords can therefore be used side by side to show which password is
 * currently valid.
 */
async function callsOf(call: Call, member: { documentType: string; documentNumber: string }, password = PASSWORD) {
  const encrypted: string = await call('encriptarContrasena', password);
  const request = { ...member, password: encrypted };
  return {
    encrypted,
    check: () => call('contractVerificationCode', { ...request, ...withoutCode }, CALLBACK),
    // An argument replaces the whole default object and is not merged with it. With { idMac }
    // alone, no verification code is sent and both contact channels stay false, while a call
    // without arguments sends the code 123456 and both channels as true.
    logIn: (changes: object = { ...onBothChannels, verificationCode: '123456' }) =>
      call('logIn', { ...withoutCode, ...request, ...changes }, CALLBACK),
  };
}

test('a member signs in with a code and gets their contracts', async ({ call }) => {
  const [types] = await call('getDynamicListData', 'TiposDocumento', CALLBACK, 1, true);
  expect(types.TiposDocumento).toContainEqual(expect.objectContaining({ Code: carolina.documentType }));

  const { check, logIn } = await callsOf(call, carolina);
  const [checked] = await check();
  // The pattern requires an asterisk somewhere before the @, so the address must arrive masked at
  // this stage, before any code has been entered.
  expect(checked).toMatchObject({ response: { responseCode: 0 }, data: [{ eMail: expect.stringMatching(/\*.*@/) }] });
  expect((await call('verificationCode', { ...carolina, ...onBothChannels }, CALLBACK))[1]).toBe(false);

  const [answer, isError] = await logIn();
  expect(isError).toBe(false);
  const [{ contratos, persona }] = answer.data;
  // The order counts here: the first contract is used for the EPS query below.
  expect(contratos.map(({ idProduct }: { idProduct: string }) => idProduct)).toEqual(['30', '31']);
  expect(persona.datosBasicosGenericos.numIdentificacion).toBe(carolina.documentNumber);

  const { documentType: type, documentNumber: number } = carolina;
  await call('getTipoRegimen', type, number);
  // The previous call's return value is ignored; the regime is read back with a separate call, so
  // the lookup has to run first.
  expect(await call('tipoRegimen')).toBe('Contributivo');

  const { numContrato: numcontrato } = contratos[0];
  const family = { tipoIdentificacionCotizante: type, numIdentificacionCotizante: number, numcontrato };
  const [group] = await call('consultarContratosEPS', family, CALLBACK, true);
  expect(group.contratoPos[0].informacionGrupoFamiliar).toHaveLength(4);

  const holder = { tipoidentificacioncontratantetitfamilia: type, numidentificacioncontratantetitfamilia: number };
  // The same service takes 'A' with the holder's fields and 'B' with the beneficiary's. The
  // answers differ in shape too: contratos with a caratula for 'A', contrato with
  // informacionBasicaContrato for 'B'.
  const [asHolder] = await call('consultarContratosMP', 'A', holder, CALLBACK);
  expect(asHolder.contratos[0].caratula.producto).toBe('31');
  const beneficiary = { tipoidentificacionbeneficiario: type, numidentificacionbeneficiario: number };
  const [asBeneficiary] = await call('consultarContratosMP', 'B', beneficiary, CALLBACK);
  expect(asBeneficiary.contrato[0].informacionBasicaContrato.producto).toBe('31');
});

test('if no token arrives after a code was accepted, the same code works for another five minutes', async ({
  call,
  context,
  sandbox,
}) => {
  const { logIn } = await callsOf(call, carolina);
  // Makes one sign-in fail at the token step. Because times is 1, the fault is used up by that
  // attempt, and the next sign-in meets a working token service unless another fault is set.
  const cutOff = async (fault: object = { broken: true }) => {
    sandbox.control.fail('cas', { ...fault, times: 1 });
    expect((await logIn())[1]).toBe(true);
  };
  await cutOff();
  // The ticket of the accepted sign-in expires, so the app signs in again with the same code.
  sandbox.control.expireSessions();
  expect((await logIn())[1]).toBe(false);

  await cutOff({ status: 503 });
  // New sign-ins now fail, as with a used code. Retries with the accepted code only fetch the token.
  sandbox.control.fail('logIn', { status: 409 });
  // A different code gets no benefit from the accepted one: it needs a new sign-in, which now
  // answers 409.
  expect((await logIn({ ...onBothChannels, verificationCode: '000000' }))[1]).toBe(true);
  await cutOff();
  await cutOff({ status: 503 });
  // Two more interrupted attempts have not used up the accepted code, so this succeeds although
  // new sign-ins are still refused.
  expect((await logIn())[1]).toBe(false);

  // Passing null lifts the 409, so that the next interrupted sign-in can have its code accepted
  // before the token is cut off.
  sandbox.control.fail('logIn', null);
  await cutOff();
  sandbox.control.fail('logIn', { status: 409 });
  await context
    .pages()
    .at(-1)!
    .evaluate(() => {
      // The time is computed once, so the page's clock stands still exactly 300,000 ms ahead. At
      // that point the accepted code no longer counts, and the sign-in below runs into the 409.
      const inFiveMinutes = Date.now() + 300_000;
      Date.now = () => inFiveMinutes;
    });
  expect((await logIn())[1]).toBe(true);
});

test('a registered phone signs in without a code until it is removed', async ({ call }) => {
  const { check, logIn } = await callsOf(call, carolina);
  // The device identifier is a prefix plus an encrypted value. It is created once and reused,
  // because registration, sign-in and removal must all name the same string.
  const macDevice = `phone/${await call('encriptarContrasena', 'CC1020304050')}`;
  const byPhone = { idMac: macDevice };
  const refusal = { response: { responseDescription: 'Los datos de ingreso no coinciden.' } };
  // Before registration, the identifier alone is refused, which proves that the later success
  // comes from the registration.
  expect(await logIn(byPhone)).toMatchObject([refusal, true]);

  const device = phoneRecord(carolina, macDevice);
  const wrongCode = await call('registerSecureDevice', { ...device, verificationCode: '111111' });
  expect(wrongCode.response.responseDescription).toBe('The verification code is not valid');
  const registered = await call('registerSecureDevice', device);
  expect(registered.response.responseCode).toBe(200);

  expect((await check())[0].data[0].securedDevices).toMatchObject([{ MAC: macDevice }]);
  const [{ data }, isError] = await logIn(byPhone);
  expect(isError).toBe(false);
  // A function, not a stored result, so the list is fetched again after the removal.
  const list = () => call('getInSecureDevice', data[0].persona);
  expect(await list()).toMatchObject({
    statusCode: 200,
    dispositivos: [{ id: macDevice, sistemaOperativo: 'android-14', info: { ciudad: 'Bogotá', pais: 'Colombia' } }],
  });
  expect(await call('deleteSecureDevice', { ...carolina, macDevice, company: '2' })).toBe(true);
  expect(await list()).toEqual({ dispositivos: [], statusCode: 200 });
});

test('a new password is valid from the next sign-in', async ({ call }) => {
  const before = await callsOf(call, carolina);
  // Preparing these only encrypts the new passwords; neither is valid until an update has gone
  // through.
  const changed = await callsOf(call, carolina, 'Otra*Clave22');
  const recovered = await callsOf(call, carolina, 'Tercera*Clave3');
  await before.logIn();

  // cPassword carries the current password and password the new one. Sending the new one as both
  // gives code '8' and changes nothing, since the old password is still accepted as cPassword on
  // the next line.
  const change = (cPassword: string) =>
    call('updatePassword', { cPassword, password: changed.encrypted, userId: 'CC1020304050' }, CALLBACK, false);
  expect((await change(changed.encrypted))[0].response.responseCode).toBe('8');
  expect((await change(before.encrypted))[0].response.responseCode).toBe('0');
  // The old password now gives the number 8, whereas the update answers with strings such as '0'.
  // toBe compares strictly, so the two kinds must not be mixed up.
  expect((await before.check())[0].response.responseCode).toBe(8);
  expect((await changed.logIn())[1]).toBe(false);

  // Recovery needs no current password: both fields hold the new one, and the verification code
  // decides. '111111' gives '3', and '123456' gives '0'.
  const recover = (verificationCode: string) => {
    const passwords = { cPassword: recovered.encrypted, password: recovered.encrypted };
    return call('updatePassword', { ...carolina, ...passwords, verificationCode }, CALLBACK);
  };
  expect((await recover('111111'))[0].response.responseCode).toBe('3');
  expect((await recover('123456'))[0].response.responseCode).toBe('0');
  expect((await recovered.check())[0].response.responseCode).toBe(0);
});

test('a new portrait replaces the old one', async ({ call }) => {
  const [{ data }] = await (await callsOf(call, carolina)).logIn();
  const person = { documentType: 'CC', documentNumber: 1020304050 };
  // Fetches the portrait anew at each use, so the last check sees what the service holds and not
  // just the answer to the change.
  const portrait = async () => (await call('getPortraits', [person], CALLBACK))[0].data[0].urlPhoto;
  expect(await portrait()).toBe(data[0].urlImg);
  const [answer] = await call('cambiarFoto', { portrait: 'aGVsbG8=', userId: data[0].userId }, CALLBACK);
  expect(answer.data[0].urlImg).toBe('aGVsbG8=');
  expect(await portrait()).toBe('aGVsbG8=');
});

test('a member without an account creates one and accepts the terms', async ({ call }) => {
  const member = { documentType: 'CC', documentNumber: '1020304104' };
  const { check, encrypted, logIn } = await callsOf(call, member);
  // For a member without an account, the check fails with a status in place of the usual answer,
  // and the error flag is set.
  expect(await check()).toEqual([{ status: 500 }, true]);
  const [policies] = await call('obtenerPoliticasPassword', CALLBACK);
  expect(await call('validarSeguridadPassword', PASSWORD, policies.data[0].regex)).toBe(100);

  // With the channels switched on, the same service that just failed returns the contact details,
  // which are then passed unchanged to the registration.
  const [contact] = await call('contractVerificationCode', { ...member, ...onBothChannels }, CALLBACK);
  const { eMail, movil } = contact.data[0];
  const account = { ...member, eMail, movil, ...onBothChannels, password: encrypted, verificationCode: '123456' };
  expect((await call('registrarUsuario', account, CALLBACK))[0].response.responseCode).toBe('0');
  // firstAccess stays 'Y' until the terms are accepted, so the flag changes only between the two
  // sign-ins around updateTerms.
  expect((await logIn())[0].data[0].firstAccess).toBe('Y');
  expect((await call('updateTerms', account, CALLBACK))[1]).toBe(false);
  expect((await logIn())[0].data[0].firstAccess).toBe('N');
});

test('simultaneous requests with an expired token succeed, and so does one with an expired ticket', async ({
  call,
  sandbox,
}) => {
  const [{ data }] = await (await callsOf(call, carolina)).logIn();
  sandbox.control.expireTokens();
  const contracts = Array.from({ length: 5 }, () => call('consultarContratosEPS', {}, CALLBACK));
  // Six calls meet the expired token at once, five for one service and one for another, and none
  // may report an error.
  const answers = await Promise.all([...contracts, call('consultarContratosMP', 'A', {}, CALLBACK)]);
  expect(answers.map(([, isError]) => isError)).not.toContain(true);

  // Overwrites the stored ticket with a useless value. The call must recover by itself, because
  // the test does not sign in again.
  await call('setStringFromAsyncStorage', 'ticket_st', 'ST-aged');
  expect(await call('getInSecureDevice', data[0].persona)).toMatchObject({ statusCode: 200 });
});

test('each call reports one failure if every token is refused', async ({ call, sandbox }) => {
  const { check, logIn } = await callsOf(call, carolina);
  const [{ data }] = await logIn();
  const premium = 'consultarContratosMP';
  const passwords = { cPassword: 'x', password: 'x' };
  // Each row names the operation to refuse, the call to run and the exact result expected, as the
  // failures differ in shape. The device list, for instance, returns a plain object without an
  // error flag.
  const calls: [operation: string, run: () => Promise<unknown>, failure: unknown][] = [
    ['contractVerificationCode', check, [null, true]],
    ['consultarContratosEPS', () => call('consultarContratosEPS', {}, CALLBACK), [null, true]],
    [`${premium}/A`, () => call(premium, 'A', {}, CALLBACK), [{ status: 401, dataBody: {} }, true]],
    ['getPortraits', () => call('getPortraits', [carolina], CALLBACK), [null, true]],
    ['updatePassword', () => call('updatePassword', passwords, CALLBACK, false), ['servicio', true]],
    ['getInSecureDevice', () => call('getInSecureDevice', data[0].persona), { statusCode: 500 }],
    ['logIn', logIn, [{}, true]],
  ];
  for (const [operation, run, failure] of calls) {
    // Faults are not reset between rows, so those set earlier stay active. Sign-in comes last, and
    // the persona used above was fetched before the first fault.
    sandbox.control.fail(operation, { status: 401 });
    expect(await run(), operation).toEqual(failure);
  }
});
