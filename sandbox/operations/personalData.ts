import { fullName, type Member, type Person, type PersonRecord } from '../members';
import { personRecord } from '../members/personRecord';
import { badRequest, ok, standardHeaders, type Operation } from '../operation';
import { keeper, type SandboxState } from '../state';

import { relativeOf } from './familyGroup';

const relatives = keeper(() => new Map<Person, PersonRecord>());

/** What the insurer knows of somebody in the member's family. The app changes it. */
export function recordOf(person: Person, member: Member, state: SandboxState): PersonRecord {
  if (person === member.family[0]) return member.persona;
  const { eMail: mail, movil: celular } = member;
  const records = relatives(state);
  if (!records.has(person)) {
    records.set(person, personRecord(person, { nombreCompleto: fullName(person), mail, celular }));
  }
  return records.get(person)!;
}

const update: Operation = {
  name: 'actualizarDatosPersonales',
  method: 'PUT',
  path: '/gateway/vurn/api/afiliados/v1.0.0/personas',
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
    const person = relativeOf(member, tipoIdentificacion, numIdentificacion);
    if (!person) return badRequest('the person is not of the family of the token');
    const [{ telefono, ...address }] = personaNatural.datosDeContacto;
    const { celular } = personaNatural.datosBasicos;
    if (!/^\d+$/.test(telefono.telefono)) return badRequest('the landline is no number');

    const record = recordOf(person, member!, state);
    const [residence] = record.personaNatural.datosContacto;
    record.datosBasicosGenericos.mail = mail;
    record.personaNatural.datosBasicos.celular = celular;
    Object.assign(residence!, address);
    residence!.telefono[0]!.numero = telefono.telefono;
    // One-time codes go where the member can be reached now.
    if (record === member!.persona) Object.assign(member!, { eMail: mail, movil: celular });
    return ok({ errorDetalle: { errorCode: 'OK' } });
  },
};

export const personalData: Operation[] = [update];
