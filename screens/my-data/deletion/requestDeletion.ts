/*
 * Asks the insurer's staff by e-mail to delete an account and, once that e-mail is taken, notifies
 * the member and removes the stored password and the secure devices. sendMail fills the texts with
 * the pairs from templateValues and turns the service's answer into an Outcome. The e-mail to the
 * staff must come first: if it is refused or unanswered, nothing is removed.
 */
import dayjs from 'dayjs';
import { Platform } from 'react-native';

import { fillHtml, fillSubject } from '@/core/constants';
import type { TemplateValues } from '@/core/constants/templates';
import { NoResponseError } from '@/core/requests';
import { parameter } from '@/core/store';
import { toPromise } from '@/services/answer';
import { deletePass } from '@/services/credentials';
import { enviarCorreo } from '@/services/notificationEmail';
import { landlineText, residenceOf } from '@/services/personalData';
import { deleteSecureDevice, getInSecureDevice } from '@/services/secureDevices';
import { signedInMember } from '@/services/signedInMember';
import type { Persona } from '@/services/types';

const TIMEOUT_MS = '90000';
/** The `idProceso` of an e-mail that was not accepted. */
const REFUSED_ID = -1;

/**
 * The landline is preferred; if its text is empty, the mobile number is used.
 */
const phoneOf = (person: Persona): string | undefined =>
  landlineText(residenceOf(person)) || person.personaNatural?.datosBasicos?.celular;

/**
 * Pairs of a marker and its value. The markers must match those in the parameter texts exactly, so
 * change both together. Values stay raw here, because fillHtml escapes them for the message.
 */
function templateValues(person: Persona): TemplateValues {
  const { datosBasicosGenericos: self, personaNatural } = person;
  const { primerNombre, segundoNombre, primerApellido, segundoApellido } = personaNatural?.datosBasicos ?? {};
  // Read once, so that the time and the date in the e-mail belong to the same moment, even around
  // midnight.
  const now = dayjs();
  // Missing names are filtered out before joining: ROJAS, PARDO, ANA and no second name give
  // "ROJAS PARDO ANA".
  return [
    ['{nombreCompleto}', [primerApellido, segundoApellido, primerNombre, segundoNombre].filter(Boolean).join(' ')],
    ['{primerNombre}', primerNombre?.toLowerCase()],
    ['{primerApellido}', primerApellido?.toLowerCase()],
    ['{numeroIdentificacion}', self.numIdentificacion],
    ['{tipoIdentificacion}', self.tipoIdentificacion],
    ['{telefono}', phoneOf(person)],
    ['{correo}', self.mail],
    ['{horaSolicitud}', now.format('hh:mm:ss')],
    ['{fechaSlicitud}', now.format('DD/MM/YYYY')],
    ['{sistemaOperativo}', Platform.OS],
    // This marker includes the space before it, so the e-mail has no space before the value.
    [' {dispositivo}', Platform.Version],
  ];
}

/** If the result is "unanswered", the insurer may still have received the e-mail. */
type Outcome = 'taken' | 'refused' | 'unanswered';

async function sendMail(
  receiver: 'LIFERAY' | 'USUARIO',
  person: Persona,
  address: { mailTo: string; aplicacion?: string },
): Promise<Outcome> {
  // The receiver completes the names of the parameters for the subject and the message, so both
  // must exist for LIFERAY and for USUARIO.
  const values = templateValues(person);
  const mail = {
    subject: fillSubject(parameter(`TEXT_ASUNTO_CORREO_ELIMINAR_CUENTA_${receiver}`), values),
    certimail: parameter('CERTEMAIL_NOTIFICACION_ELECTRONICA_SINGLESENT'),
    message: fillHtml(parameter(`TEXT_CONTENIDO_CORREO_ELIMINAR_CUENTA_${receiver}`), values),
    ...address,
  };
  // A failure arrives here as the flag isError with the error in answer, so the two cases can be
  // told apart below.
  const [answer, isError] = await toPromise((callback) => enviarCorreo(mail, callback, TIMEOUT_MS));
  if (isError) return answer instanceof NoResponseError ? 'unanswered' : 'refused';
  // The id may be a number or a text. An answer without an id gives NaN, which is not -1, and so
  // counts as taken.
  return Number(answer?.idProceso) === REFUSED_ID ? 'refused' : 'taken';
}

/**
 * The steps run in order and a failure skips the rest: if the list of devices can't be loaded, the
 * password is already deleted but no device is removed.
 */
async function removeAccess(person: Persona): Promise<void> {
  const member = await signedInMember();
  await deletePass(member);
  const { dispositivos = [] } = await getInSecureDevice(person);
  const company = parameter('COMPANY_REGISTER_DEVICE_SECURE');
  await Promise.all(dispositivos.map(({ id }) => deleteSecureDevice({ ...member, macDevice: id, company })));
}

/** Once the insurer's staff has the e-mail, later failures don't matter. */
export async function requestDeletion(person: Persona): Promise<Outcome> {
  const staff = { mailTo: parameter('KEY_CORREO_ADMIN_LIFERAY'), aplicacion: 'portalVURN' };
  const outcome = await sendMail('LIFERAY', person, staff);
  if (outcome !== 'taken') return outcome;
  // Waits for both and ignores rejections. With Promise.all, a failed removal would reject a
  // request that the staff already has.
  await Promise.allSettled([
    sendMail('USUARIO', person, { mailTo: person.datosBasicosGenericos.mail ?? '' }),
    removeAccess(person),
  ]);
  return outcome;
}
