/*
 * Answers the portal requests around signing in: checking an account, sending a code, signing in
 * and accepting the terms. Each handler looks up the member by document type and number in the
 * sandbox's state and returns a portal-style answer. No step records that another has happened, so
 * `logIn` judges a code through `checkCode` alone. A successful `logIn` issues the TGT ticket that
 * the token operations later exchange.
 */
import dayjs from 'dayjs';

import type { Member } from '../members';
import { badRequest, ok, standardHeaders, type Operation, type OperationAnswer } from '../operation';

import { checkCode, decryptPassword, portal, portalResponse } from './portal';
import { portraitOf } from './portraits';

const channels = ['documentType', 'documentNumber', 'methodContactMail', 'methodContactMovil'];

/**
 * The mail keeps two characters and its domain, the phone number three digits in front and two at
 * the end: "3001234567" becomes "300*****67". An empty value becomes null.
 */
const masked = ({ eMail, movil }: Member) => ({
  eMail: eMail.replace(/(?<=^..).+(?=@)/, '*****') || null,
  movil: movil.replace(/(?<=^...).+(?=..$)/, '*****') || null,
});

/** Also used before a registration or password reset. Only a sign-in sends a password. */
const accountCheck: Operation = {
  name: 'contractVerificationCode',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/contact-verification-code`,
  token: 'public',
  body: channels,
  handle({ body, state }) {
    const member = state.findMember(body.documentType, body.documentNumber);
    // Tests for the field, not its value, because a biometric sign-in sends an empty password and
    // must still count as a sign-in.
    const isSignIn = 'password' in body;
    if (isSignIn && !member?.registered) return { status: 500 };
    if (!member) return portalResponse(8);
    const { statusUser, valityDays, securedDevices } = member;
    // Biometric sign-ins send an empty password here, because the phone has not released the stored one yet.
    const matches = !body.password || decryptPassword(body.password) === member.password;
    // A wrong password gets code 8 like an unknown member, but the answer still carries the
    // account data.
    return portalResponse(matches ? 0 : 8, { statusUser, valityDays, ...masked(member), securedDevices });
  },
};

const sendCode: Operation = {
  name: 'verificationCode',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/get-verification-code`,
  token: 'public',
  body: channels,
  handle({ body, state }) {
    if (!state.findMember(body.documentType, body.documentNumber)) return badRequest('there is no such member');
    // One channel is enough; both may be given.
    if (!body.methodContactMail && !body.methodContactMovil) return badRequest('no channel was chosen');
    return portalResponse(0);
  },
};

const refused = (responseDescription: string): OperationAnswer => ({
  status: 409,
  body: { response: { responseCode: 1, responseDescription }, data: [] },
});

const logIn: Operation = {
  name: 'logIn',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/validate-authentication`,
  token: 'public',
  headers: {
    'Content-Type': 'application/json',
    fechaPeticion: '2021-09-22T17:31:59',
    ipAddress: standardHeaders.ipAddress!,
    tipoUsuario: 'usuarioApp',
    GetTicket: 'true',
  },
  body: [...channels, 'password'],
  handle({ body, state }) {
    const member = state.findMember(body.documentType, body.documentNumber);
    // A phone listed in the member's `securedDevices` signs in without a code. Any other phone
    // needs one that `checkCode` finds valid.
    const isOwnPhone = member?.securedDevices.some(({ MAC }) => MAC === body.idMac);
    if (!member?.registered || !(isOwnPhone || checkCode(body.verificationCode) === 'valid')) {
      return refused('Los datos de ingreso no coinciden.');
    }
    // Checked before the password, so a member who is not active gets this message even with a
    // wrong password.
    if (member.statusUser !== 'active') return refused('La cuenta está bloqueada o su contraseña ha vencido.');
    if (decryptPassword(body.password) !== member.password) return refused('Contraseña incorrecta');
    // Read before the next line overwrites `lastLogin`, so the answer reports the previous sign-in
    // and not the current one.
    const { passwordReset, userId, persona, contratos, firstAccess, lastLogin } = member;
    member.lastLogin = dayjs().format('YYYY-MM-DDTHH:mm:ss');
    return portalResponse(0, {
      ticket: state.issueTicket('TGT', member),
      passwordReset,
      userId,
      persona,
      contratos,
      urlImg: portraitOf(member.family[0]!, state),
      firstAccess,
      lastLogin,
    });
  },
};

const acceptTerms: Operation = {
  name: 'updateTerms',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/agreed-terms-of-use`,
  token: 'public',
  body: ['documentType', 'documentNumber'],
  handle({ body, state }) {
    const member = state.findMember(body.documentType, body.documentNumber);
    if (!member) return badRequest('there is no such member');
    // Stays on the member's record, so later sign-ins in the same sandbox return "N".
    member.firstAccess = 'N';
    return ok({});
  },
};

export const signIn: Operation[] = [accountCheck, sendCode, logIn, acceptTerms];
