/*
 * Serves portraits as Base64 and lets members replace their own. An uploaded picture is kept in
 * memory per sandbox, under the Person object, and takes precedence over the file that belongs to
 * the person. The files themselves are not changed.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Person } from '../members';
import { badRequest, ok, standardHeaders, type Operation } from '../operation';
import { perSandbox, type SandboxState } from '../state';

import { namedPerson } from './familyGroup';
import { portal } from './portal';

const uploaded = perSandbox(() => new Map<Person, string>());

/** Returns Base64 without a data URL prefix. */
export function portraitOf(person: Person, state: SandboxState): string {
  const { portrait } = person;
  // A function, so that the disk is read only if nothing was uploaded. Someone without a portrait
  // gets an empty text.
  const file = () => (portrait ? readFileSync(join(__dirname, '..', 'members', 'portraits', portrait), 'base64') : '');
  return uploaded(state).get(person) ?? file();
}

const getPortraits: Operation = {
  name: 'getPortraits',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/get-portraits`,
  token: 'user',
  relayed: false,
  empty: { data: [{ urlPhoto: null }] },
  handle({ body, member, state }) {
    // Accepts a single person or a list, since flat turns both into a list.
    const wanted = [body].flat();
    if (!wanted.every((person) => person?.documentType && person.documentNumber)) {
      return badRequest('documentType and documentNumber are required');
    }
    const data = wanted.map(({ documentType, documentNumber }) => {
      const person = namedPerson(member, documentType, documentNumber);
      // Null means that the person was not found for this member, which differs from the empty
      // text for a person without a portrait.
      return { documentType, documentNumber, urlPhoto: person ? portraitOf(person, state) : null };
    });
    return ok({ data });
  },
};

const changePortrait: Operation = {
  name: 'cambiarFoto',
  method: 'POST',
  path: `${portal}data-portal-eps-rest/security/update-portrait`,
  token: 'user',
  relayed: false,
  headers: {
    ipAddress: standardHeaders.ipAddress!,
    fechaPeticion: standardHeaders.fechaPeticion!,
    'Content-Type': 'application/json',
    tipoUsuario: 'usuarioApp',
  },
  body: ['portrait', 'userId'],
  handle({ body, member, state }) {
    if (body.userId !== member!.userId) return badRequest('userId is not the signed-in member');
    // The colon, semicolon and comma of a data URL are not in this alphabet, so a picture with
    // such a prefix is refused, as is an empty one.
    if (!/^[A-Za-z0-9+/]+=*$/.test(body.portrait)) return badRequest('the portrait is not plain Base64');
    uploaded(state).set(member!.family[0]!, body.portrait);
    return ok({ data: [{ urlImg: body.portrait }] });
  },
};

export const portraits: Operation[] = [getPortraits, changePortrait];
