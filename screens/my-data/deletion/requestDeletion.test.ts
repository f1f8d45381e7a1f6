/*
 * Checks what requestDeletion returns and what it removes, depending on how the two e-mails and
 * the device service turn out. The mail, credential and device services are spied on, answer
 * queues the results of the e-mails, and the stored document is the one that the removal calls
 * must carry.
 */
import { NoResponseError } from '@/core/requests';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as credentials from '@/services/credentials';
import * as mail from '@/services/notificationEmail';
import * as devices from '@/services/secureDevices';
import type { Persona } from '@/services/types';

import { requestDeletion } from './requestDeletion';

const send = jest.spyOn(mail, 'enviarCorreo');
const forgetPassword = jest.spyOn(credentials, 'deletePass').mockResolvedValue();
const list = jest.spyOn(devices, 'getInSecureDevice');
const remove = jest.spyOn(devices, 'deleteSecureDevice').mockResolvedValue(true);

/**
 * The surname contains markup, to show that values are escaped in the HTML message. The leading
 * zero of the number must survive as text.
 */
const person = {
  datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '0123', mail: 'ana@arvelia.example' },
  personaNatural: { datosBasicos: { primerNombre: 'ANA', primerApellido: 'ROJAS <b>', segundoApellido: 'PARDO' } },
} as Persona;

/**
 * Each pair holds the answer and the error flag of one call. They are used up in order: first the
 * e-mail to the staff, then the one to the member.
 */
const answer = (...answers: [unknown, boolean][]) => {
  for (const answered of answers) send.mockImplementationOnce(async (_mail, callback) => callback(...answered));
};

beforeEach(async () => {
  // Forgets the recorded calls but keeps the implementations, so the resolved values set at the
  // top hold for each test.
  jest.clearAllMocks();
  await setMultiValuesFromAsyncStorage({ tipoDocumento: 'CC', identificacion: '0123' });
});

// An error counts as refused unless it is a NoResponseError, and an answer without an error is
// still refused if its idProceso is -1.
test.each([
  ['refused', [null, true]],
  ['refused', [{ idProceso: -1 }, false]],
  ['unanswered', [new NoResponseError(), true]],
] as [string, [unknown, boolean]][])('nothing is removed when the e-mail to the staff is %s', async (outcome, answered) => {
  answer(answered);
  expect(await requestDeletion(person)).toBe(outcome);
  expect(send).toHaveBeenCalledTimes(1);
  expect(forgetPassword).not.toHaveBeenCalled();
});

test('after the e-mail to the staff, the stored password and the devices are removed, even if the e-mail to the member fails', async () => {
  // The empty object has no idProceso, which becomes NaN and not -1, so the first e-mail counts as
  // taken.
  answer([{}, false], [null, true]);
  list.mockResolvedValue({ dispositivos: [{ id: 'a' }, { id: 'b' }] as devices.SecureDeviceRecord[] });
  expect(await requestDeletion(person)).toBe('taken');
  const [[toStaff], [toMember]] = send.mock.calls as unknown as [[mail.NotificationEmail], [mail.NotificationEmail]];
  expect(toStaff.subject).toMatch(/ CC 0123$/);
  // Surnames come before the first name, and the missing second name leaves no extra space.
  expect(toStaff.message).toContain('ROJAS &lt;b&gt; PARDO ANA');
  expect(toMember.mailTo).toBe('ana@arvelia.example');
  expect(forgetPassword).toHaveBeenCalledWith({ documentType: 'CC', documentNumber: '0123' });
  expect(remove.mock.calls).toEqual(
    ['a', 'b'].map((macDevice) => [{ documentType: 'CC', documentNumber: '0123', macDevice, company: '2' }]),
  );
});

// The list fails after the password has been deleted, and the failure must not reach the caller.
test('the request counts even if the devices cannot be removed', async () => {
  answer([{}, false], [{}, false]);
  list.mockRejectedValue(new Error());
  expect(await requestDeletion(person)).toBe('taken');
});
