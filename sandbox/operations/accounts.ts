/*
 * Serves the password rules, registers members and sets new passwords. The two operations that
 * change a member decrypt the password from the body and go through their checks in a fixed order,
 * where the first failure decides the response. `setPassword` runs only after the last check, so a
 * refused request leaves the stored password as it was.
 */
import type { Member } from '../members';
import { badRequest, ok, type Operation } from '../operation';

import { checkCode, decryptPassword, portal, portalResponse } from './portal';

/**
 * Made of lookaheads that each start at the beginning, so the required kinds of characters may
 * come in any order. The app receives the same string that `signUp` tests.
 */
const policy = '^(?=.{10,})(?=.*[A-Z])(?=.*[a-z])(?=.*[0-9])(?=.*[^a-zA-Z0-9ñÑ])(?=.*[!$@=?*.-])';

const passwordPolicy: Operation = {
  name: 'obtenerPoliticasPassword',
  method: 'GET',
  path: `${portal}data-portal-rest/security/get-password-policies`,
  token: 'public',
  empty: { data: [] },
  handle: () => ok({ data: [{ regex: policy }] }),
};

const codeErrors = { wrong: '3', expired: '4' };

function setPassword(member: Member, password: string) {
  // Must run before `password` is replaced, as it moves the current one to the front. With D
  // current and [C, B, A] earlier, a new E leaves [D, C, B].
  member.earlierPasswords = [member.password, ...member.earlierPasswords].slice(0, 3);
  Object.assign(member, { password, statusUser: 'active', valityDays: 180, passwordReset: true });
}

const signUp: Operation = {
  name: 'registrarUsuario',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/sign-up`,
  token: 'public',
  body: [
    'documentType',
    'documentNumber',
    'password',
    'verificationCode',
    'methodContactMail',
    'methodContactMovil',
    'eMail',
    'movil',
  ],
  handle({ body, state }) {
    const member = state.findMember(body.documentType, body.documentNumber);
    const password = decryptPassword(body.password);
    const code = checkCode(body.verificationCode);
    if (!member) return portalResponse('101');
    if (member.registered) return portalResponse('2');
    if (code !== 'valid') return portalResponse(codeErrors[code]);
    if (!password || !new RegExp(policy).test(password)) return portalResponse('5');
    setPassword(member, password);
    member.registered = true;
    return portalResponse('0');
  },
};

/** Resets a forgotten password with the public token, or changes the current one with a user token. */
const changePassword: Operation = {
  name: 'updatePassword',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/update-password/`,
  token: 'either',
  body: ['cPassword', 'password'],
  handle({ body, member: signedIn, state }) {
    // With a user token, the token decides whose password changes. The document in the body counts
    // only without one.
    const member = signedIn ?? state.findMember(body.documentType, body.documentNumber);
    const password = decryptPassword(body.password);
    if (!password) return badRequest('the new password is not encrypted');
    if (!member?.registered) return portalResponse('7');
    if (signedIn) {
      if (body.userId !== member.userId) return portalResponse('7');
      if (decryptPassword(body.cPassword) !== member.password) return portalResponse('8');
    } else {
      const code = checkCode(body.verificationCode);
      if (code !== 'valid') return portalResponse(codeErrors[code]);
    }
    // Refuses the current password and up to three earlier ones.
    if ([member.password, ...member.earlierPasswords].includes(password)) return portalResponse('9');
    setPassword(member, password);
    return portalResponse('0');
  },
};

export const accounts: Operation[] = [passwordPolicy, signUp, changePassword];
