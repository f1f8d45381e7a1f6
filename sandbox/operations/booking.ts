/*
 * Answers with the link to a person's booking page in the sandbox. It checks the agreement and
 * partner codes first, then looks for the person in the signed-in member's family. A wrong code
 * gives a bad request, an unknown person a portal response with 404.
 */
import { badRequest, standardHeaders, type Operation } from '../operation';
import { setting } from '../settings';

import { relativeOf } from './familyGroup';
import { decryptPassword, portal, portalResponse } from './portal';

const customerPage: Operation = {
  name: 'consultarUrlBukealaNew',
  method: 'POST',
  path: `${portal}appointment-rest/appointment/get-customer-url-bukeala`,
  token: 'user',
  headers: {
    fechaPeticion: standardHeaders.fechaPeticion!,
    usuario: 'usuarioApp',
    idTerminal: '2',
    CodAplicacion: setting('BOOKING_APPLICATION_CODE'),
    idPeticion: setting('BOOKING_REQUEST_ID'),
    ipAddress: standardHeaders.ipAddress!,
    codigoSistema: '01',
    'Content-Type': 'application/json',
    Accept: 'application/json',
  },
  body: ['tipoIdentificacion', 'numeroIdentificacion', 'codigoConvenio', 'partnerCode'],
  handle({ body, member, origin }) {
    if (body.codigoConvenio !== '30' || body.partnerCode !== setting('BOOKING_PARTNER_CODE')) {
      return badRequest('the agreement or the partner is unknown');
    }
    // Both parts of the identification arrive encrypted in the same way as a password, so they
    // must be decrypted before the lookup.
    const person = relativeOf(
      member,
      decryptPassword(body.tipoIdentificacion),
      decryptPassword(body.numeroIdentificacion),
    );
    if (!person) return portalResponse(404);
    return portalResponse(200, { respBody: { customerUrl: `${origin}/booking/customer/${person.numIdentificacion}` } });
  },
};

export const booking: Operation[] = [customerPage];
