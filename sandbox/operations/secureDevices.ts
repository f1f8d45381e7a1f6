/*
 * Lists, removes and registers the devices that a member trusts. The devices are an array on the
 * member, so a change by one operation is visible to the others. Listing and removing work for the
 * signed-in member and compare the given document with that member, whereas registering runs with
 * a public token and finds the member by document alone.
 */
import dayjs from 'dayjs';

import { decrypt } from '../cipher';
import { badRequest, type Operation } from '../operation';

import { checkCode, portal, portalResponse } from './portal';

const headers = { 'Content-Type': 'application/json' };
const company = '2';

const listDevices: Operation = {
  name: 'getInSecureDevice',
  method: 'GET',
  path: `${portal}data-portal-rest/security/get-secure-device`,
  token: 'user',
  headers,
  empty: { response: { responseCode: 200 }, data: [{ securedDevices: [] }] },
  handle({ query, member, state }) {
    if (query.company !== company) return badRequest('the company is missing or wrong');
    if (state.findMember(query.documentType!, query.documentNumber!) !== member) return portalResponse(404);
    return portalResponse(200, { securedDevices: member!.securedDevices });
  },
};

const removeDevice: Operation = {
  name: 'deleteSecureDevice',
  method: 'POST',
  path: `${portal}data-portal-rest/security/delete-secure-device`,
  token: 'user',
  headers,
  body: ['documentType', 'documentNumber', 'macDevice', 'company'],
  handle({ body, member, state }) {
    const index = member!.securedDevices.findIndex(({ MAC }) => MAC === body.macDevice);
    // The index has to be checked before the removal, because splice with -1 would delete the last
    // device.
    if (state.findMember(body.documentType, body.documentNumber) !== member || index < 0) return portalResponse(404);
    member!.securedDevices.splice(index, 1);
    return portalResponse(200);
  },
};

const registerDevice: Operation = {
  name: 'registerSecureDevice',
  method: 'POST',
  path: `${portal}data-portal-rest/security/update-secure-device`,
  token: 'public',
  headers,
  body: [
    'documentType',
    'documentNumber',
    'device',
    'operativeSystem',
    'department',
    'country',
    'city',
    'plataform',
    'ipDevice',
    'macDevice',
    'verificationCode',
    'company',
  ],
  handle({ body, state }) {
    const member = state.findMember(body.documentType, body.documentNumber);
    if (!member) return portalResponse(404);
    // Splits at the first slash, and the rest may contain more of them: "a/b/c" gives "b/c".
    // Without a slash, or with nothing on either side of it, user is undefined and the request is
    // refused.
    const [, user] = /^[^/]+\/(.+)$/.exec(body.macDevice) ?? [];
    if (!user || decrypt(user) !== `${body.documentType}${body.documentNumber}`) {
      return badRequest('macDevice is not made from the device and the member');
    }
    // Expired and wrong codes get the same answer.
    if (checkCode(body.verificationCode) !== 'valid') {
      return portalResponse(400, undefined, 'The verification code is not valid');
    }
    // Leaving out the device itself lets it register again when the limit is reached. With a limit
    // of 2 and devices A and B, B leaves one other and passes, while C finds two and gets 409. A
    // member without a limit is never refused here.
    const others = member.securedDevices.filter(({ MAC }) => MAC !== body.macDevice);
    if (others.length >= (member.deviceLimit ?? Infinity)) {
      return portalResponse(409, undefined, 'The maximum number of devices has been reached');
    }
    const today = dayjs().format('DD/MM/YYYY');
    // A device registered again moves to the end with new details, and its first registration date
    // is replaced as well.
    member.securedDevices = [
      ...others,
      {
        MAC: body.macDevice,
        nombre: body.device,
        Plataforma: body.plataform,
        'Sistema Operativo': body.operativeSystem,
        Departamento: body.department,
        Pais: body.country,
        'Fecha de registro': today,
        'Fecha de actualizacion': today,
        IP: body.ipDevice,
      },
    ];
    return portalResponse(200);
  },
};

export const secureDevices: Operation[] = [listDevices, removeDevice, registerDevice];
