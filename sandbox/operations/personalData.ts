/*
 * Reads and changes the personal data of a member and the relatives in the member's care. Both
 * operations first check that the member has access to the person, then get the record from the
 * same function. The member's own record is part of the member, while those of relatives are
 * created on first use and kept per sandbox. Since the stored object itself is returned, a change
 * made by the update shows up in the next query.
 */
import { fullName, type Member, type Person, type PersonRecord } from '../members';
import { personRecord } from '../members/personRecord';
import { badRequest, ok, pairs, standardHeaders, type Operation } from '../operation';
import { perSandbox, type SandboxState } from '../state';

import { personInCare } from './familyGroup';

const relatives = perSandbox(() => new Map<Person, PersonRecord>());

/**
 * Relatives are looked up by object identity, so callers have to pass the same Person object each
 * time. An equal copy would get a fresh record without earlier changes.
 */
export function recordOf(person: Person, member: Member, state: SandboxState): PersonRecord {
  if (person === member.family[0]) return member.persona;
  // A relative's record starts with the member's own e-mail address and mobile number.
  const { eMail: mail, movil: celular } = member;
  const records = relatives(state);
  if (!records.has(person)) {
    const record = personRecord(person, { nombreCompleto: fullName(person), mail, celular });
    const { datosContacto: addresses } = record.personaNatural;
    const atWork = {
      codigo: '2',
      tipoDireccion: 'LABORAL',
      codTipoDireccion: '2',
      direccionCompleta: 'CARRERA 7 # 32 - 16',
    };
    // Puts the work address first, so the first entry of a relative is not the home address. Code
    // that needs the home has to search by its type code, as the update does.
    addresses.unshift({ ...addresses[0]!, ...atWork });
    records.set(person, record);
  }
  return records.get(person)!;
}

const persons = '/gateway/vurn/api/afiliados/v1.0.0/personas';

const query: Operation = {
  name: 'informacionUsuario',
  method: 'GET',
  path: `${persons}/${pairs(
    'tipoidentificacion',
    'numidentificacion',
    'primernombre',
    'segundonombre',
    'primerapellido',
    'segundoapellido',
    'fechanacimiento',
    'codlegalsucursal',
    'nombresucursal',
    'tipoempresa',
  )}`,
  token: 'user',
  relayed: false,
  empty: { persona: [] },
  handle({ params, member, state }) {
    const person = personInCare(member, params.tipoidentificacion, params.numidentificacion);
    return person
      ? ok({ persona: [recordOf(person, member!, state)] })
      : badRequest('the member may not see the person');
  },
};

const update: Operation = {
  name: 'actualizarDatosPersonales',
  method: 'PUT',
  path: persons,
  token: 'user',
  headers: {
    'Content-Type': 'application/json',
    idUsuario: 'usuarioApp',
    tipoConsulta: '1',
    fechaPeticion: standardHeaders.fechaPeticion!,
    ipPeticion: '192.168.1.1',
    codigoSistema: '01',
  },
  body: ['persona'],
  handle({ body, member, state }) {
    const [{ datosBasicosGenericos, personaNatural }] = body.persona;
    const { tipoIdentificacion, numIdentificacion, mail } = datosBasicosGenericos;
    const person = personInCare(member, tipoIdentificacion, numIdentificacion);
    if (!person) return badRequest('the member may not change the person');
    // The landline is split off because the record keeps it differently, as a list of entries with
    // a numero. Left in, it would replace that list in the Object.assign below.
    const [{ telefono, ...address }] = personaNatural.datosDeContacto;
    const { celular, ...others } = personaNatural.datosBasicos;
    if (!/^\d+$/.test(telefono.telefono)) return badRequest('the landline is not a number');

    const record = recordOf(person, member!, state);
    // The insurer overwrites all basic data, so the app has to send every field. Only the mobile number may differ.
    const basic: Record<string, unknown> = record.personaNatural.datosBasicos;
    // Goes through the stored fields, so one that the request leaves out counts as changed:
    // undefined differs from the stored value. Extra fields in the request go unnoticed.
    const changed = Object.keys(basic).filter((field) => field !== 'celular' && basic[field] !== others[field]);
    if (changed.length > 0) return badRequest(`${changed.join(', ')} would be overwritten`);
    const residence = record.personaNatural.datosContacto.find(({ codTipoDireccion }) => codTipoDireccion === '1');
    // Changes start only after the checks above, so a refused request leaves the existing data as
    // it was.
    record.datosBasicosGenericos.mail = mail;
    record.personaNatural.datosBasicos.celular = celular;
    Object.assign(residence!, address);
    residence!.telefono[0]!.numero = telefono.telefono;
    // One-time codes are sent to the new phone number and e-mail address.
    if (record === member!.persona) Object.assign(member!, { eMail: mail, movil: celular });
    return ok({ errorDetalle: { errorCode: 'OK' } });
  },
};

export const personalData: Operation[] = [query, update];
