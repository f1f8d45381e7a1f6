/*
 * Lets a member request corrections to the basic data of people in their care and follow those
 * requests. `file` appends a pending request and leaves the person's record as it is. Documents
 * come separately through `attachDocuments`, which finds the request by its code, so the request
 * must be filed first. All of them share the list in `kept`, and `recordInCare` decides whose
 * requests a member may see or file.
 */
import dayjs from 'dayjs';

import type { Member } from '../members';
import { type ChangeRequest, changeRequests } from '../members/changeRequests';
import { badRequest, ok, pairs, standardHeaders, type Operation } from '../operation';
import { perSandbox, type SandboxState } from '../state';

import { personInCare } from './familyGroup';
import { recordOf } from './personalData';

const kept = perSandbox(changeRequests);

/**
 * The code and the label of each state, in this order, as `asListed` reads them by position.
 */
const states = { pending: [1, 'PENDIENTE'], approved: [2, 'APROBADA'], rejected: [3, 'RECHAZADA'] } as const;

const fields = 'TIPDOC,NUMDOC,PRIMNOMBRE,SEGNOMBRE,PRIMAPELLIDO,SEGAPELLIDO,FENACIMIENTO,GENERO'.split(',');

/** Parses "FIELD@before@after|FIELD@before@after". */
function readChanges(list: string): ChangeRequest['changes'] | undefined {
  const changes = list.split('|').map((change) => change.split('@'));
  if (!changes.every(([field, ...values]) => fields.includes(field!) && values.length === 2)) return undefined;
  return changes.map(([field, before, after]) => ({ field: field!, before: before!, after: after! }));
}

const path = '/gateway/vurn/api/afiliados/eps/v1.0.0/novedadesdatosbasicos';

/**
 * Undefined if nobody in the member's care has this code, so it is both the lookup and the access
 * check. The comparison is strict: a number does not equal the same code as text.
 */
const recordInCare = (member: Member, code: unknown, state: SandboxState) =>
  member.family
    .filter((person) => personInCare(member, person.tipoIdentificacion, person.numIdentificacion))
    .map((person) => recordOf(person, member, state))
    .find(({ datosBasicosGenericos }) => datosBasicosGenericos.codigo === code);

const names = ['primerNombre', 'segundoNombre', 'primerApellido', 'segundoApellido'] as const;

const asListed = ({ code, person, state, filed, files }: ChangeRequest) => ({
  codNovedad: code,
  codTipoNovedad: 5,
  descTipoNovedad: 'CAMBIO DE DATOS BASICOS',
  codEstadoNovedad: states[state][0],
  estadoNovedad: states[state][1],
  fechaNovedad: filed.format('YYYY-MM-DDTHH:mm:ss'),
  persCodigo: person,
  observaciones: files.join(', '),
});

const list: Operation = {
  name: 'historicoUsuario',
  method: 'GET',
  path: `${path}/${pairs(
    'codtiponovedad',
    'codestadonovedad',
    'compania',
    'regional',
    'perscodigo',
    'fechainicio',
    'fechafin',
  )}`,
  token: 'user',
  empty: { codigoEjecucion: '1' },
  handle({ params, member, state }) {
    if (!recordInCare(member!, params.perscodigo, state)) return badRequest('the member may not see the person');
    const requests = kept(state).filter(({ person }) => person === params.perscodigo);
    return ok({ codigoEjecucion: '0', listaNovedades: requests.map(asListed) });
  },
};

const details: Operation = {
  name: 'historicoDetallesUsuario',
  method: 'GET',
  path: `${path}/${pairs('codnovedad')}`,
  token: 'user',
  empty: { ListaCambios: [] },
  handle({ params, member, state }) {
    // The code is a number but the path segment is text, hence the conversion.
    const request = kept(state).find(({ code }) => String(code) === params.codnovedad);
    // A request for a person outside the member's care gets the same answer as an unknown code.
    if (!request || !recordInCare(member!, request.person, state)) return badRequest('there is no such request');
    const changes = request.changes.map(({ field, before, after }) => ({
      nombreCampo: field,
      valorAnterior: before,
      valorNuevo: after,
    }));
    return ok({ ListaCambios: changes });
  },
};

const file: Operation = {
  name: 'crearNovedad',
  method: 'POST',
  path,
  token: 'user',
  headers: { ...standardHeaders, Accept: 'application/json' },
  body: ['datosGenerales'],
  handle({ body, member, state }) {
    const { persCodigo, listaCambios, listaDocumentos, tipoNovedad } = body.datosGenerales;
    if (tipoNovedad !== '5') return badRequest('tipoNovedad is unknown');
    const basic = recordInCare(member!, persCodigo, state)?.personaNatural.datosBasicos;
    if (!basic) return badRequest('the member may not change the person');
    // The body repeats the names as they are on record, while the new ones belong in
    // `listaCambios`. A difference in case or spacing is enough to refuse.
    const isNamed = names.every((name) => body.datosGenerales[name] === basic[name]);
    if (!isNamed) return badRequest('the person has other names on record');
    const changes = readChanges(listaCambios);
    if (!changes) return badRequest('listaCambios has the wrong format');
    if (!listaDocumentos) return badRequest('a document is required');
    const requests = kept(state);
    // Counts on from the last request, so the list must not be empty and must end with its highest
    // code, or codes would repeat.
    const code = requests.at(-1)!.code + 1;
    requests.push({ code, person: persCodigo, state: 'pending', filed: dayjs(), changes, files: [] });
    return ok({ codigoNovedad: code });
  },
};

/** The name of a file starts with the code of its change request. */
export function attachDocuments(files: readonly File[], state: SandboxState): string | undefined {
  if (files.length === 0) return 'no file was uploaded';
  for (const { name } of files) {
    // The underscore matters: "12_cedula.pdf" belongs to request 12, not to request 1.
    const request = kept(state).find(({ code }) => name.startsWith(`${code}_`));
    if (!request) return 'a file belongs to no request';
    request.files.push(name);
  }
  return undefined;
}

export const basicDataChanges: Operation[] = [list, details, file];
