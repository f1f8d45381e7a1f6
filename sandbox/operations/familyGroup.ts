/*
 * Finds people in the signed-in member's family by their document and decides whose data the
 * member may see; the clinical and contract operations build on these lookups. `relativeOf`
 * accepts several forms of a document type, `namedPerson` only the abbreviation, and
 * `personInCare` adds rules on age and relationship to the latter. They return the object from
 * `member.family` itself, or undefined, and callers compare by identity, so returning copies would
 * break them. The one operation here lists the family group of a contract.
 */
import dayjs from 'dayjs';

import { age, documentTypeCode, packedName, type ContractRecord, type Member, type Person } from '../members';
import { ok, pairs, type Operation } from '../operation';

/** `type` is an abbreviation such as "CC", or a numeric code. */
export const relativeOf = (member: Member | undefined, type: unknown, number: unknown): Person | undefined =>
  member!.family.find(
    (person) =>
      [person.tipoIdentificacion, person.listedAs, String(documentTypeCode(person))].includes(String(type)) &&
      person.numIdentificacion === String(number),
  );

/** For services that only accept an abbreviation such as "CC" as the document type. */
export const namedPerson = (member: Member | undefined, type: unknown, number: unknown): Person | undefined =>
  member!.family.find((person) => person.tipoIdentificacion === type && person.numIdentificacion === String(number));

/**
 * Uses `relativeOf` because an entry may give the type in the `listedAs` form, which `namedPerson`
 * doesn't accept.
 */
export const listedPerson = (
  member: Member | undefined,
  entry: ContractRecord['informacionBeneficiarios'][number],
): Person | undefined => relativeOf(member, entry.tipoidentificacionbeneficiario, entry.numidentificacionbeneficiario);

/**
 * Keyed by product: `MC` counts as a child under product 30 but not under 31.
 */
const CHILD_RELATIONSHIPS = { 30: ['HI', 'HD', 'MC'], 31: ['HI', 'HD'] };

/** Finds a person whose data the member may see: the member or, for a holder, one of their children under 18. */
export function personInCare(member: Member | undefined, type: unknown, number: unknown): Person | undefined {
  const person = namedPerson(member, type, number);
  const [self] = member!.family;
  // Relies on `person` being found, which the order of the conditions in `isInCare` ensures.
  const isChildOf = ({ idProduct, informacionBeneficiarios }: ContractRecord) =>
    CHILD_RELATIONSHIPS[idProduct].includes(person!.parentesco) &&
    informacionBeneficiarios.some((entry) => listedPerson(member, entry) === person);
  // Only the member's own contracts count, not `contractsOfOthers`. Someone aged 17 passes; at 18
  // access ends.
  const isInCare = person && self?.parentesco === 'T' && age(person) < 18 && member!.contratos.some(isChildOf);
  // Members may see their own data whatever their age or role.
  return person === self || isInCare ? person : undefined;
}

export type Identifiers = { type: string; value: string }[] | undefined;

export const identifier = (identifiers: Identifiers, name: string) =>
  identifiers?.find(({ type }) => type === name)?.value;

/**
 * `HD` and `MC` count as children above but are described as `OTROS`.
 */
const relationships: Record<string, string> = { T: 'TITULAR', CO: 'CONYUGE', HI: 'HIJO' };

const familyMember = (person: Person) => ({
  numDoc: person.numIdentificacion,
  tipDoc: String(documentTypeCode(person)),
  nombre: packedName(person),
  parentesco: person.parentesco,
  descParent: relationships[person.parentesco] ?? 'OTROS',
  edad: age(person),
  fecNacim: dayjs(person.fechaNacimiento).format('DD-MM-YYYY'),
  sexo: person.genero,
  desEstado: person.estado,
  codMotivo: 0,
});

const familyOfContract: Operation = {
  name: 'obtenerBeneficiarios',
  method: 'GET',
  path:
    '/gateway/vurn/api/aseguramiento/afiliaciones/ValidadorDerechos/V1.0.0/' +
    pairs('codcia', 'codplan', 'contusr', 'famusr'),
  token: 'user',
  empty: { consultarPorContratoFamilia: { return: {} } },
  handle({ params, member }) {
    // All four values must match. Path parameters are text, so `famUsr` is converted first.
    const contracts = member!.contratos.filter(
      ({ idProduct, idPlan, numContrato, famUsr }) =>
        idProduct === params.codcia &&
        idPlan === params.codplan &&
        numContrato === params.contusr &&
        String(famUsr) === params.famusr,
    );
    // Each entry must belong to someone in `member.family`; an unresolved one would make
    // `familyMember` throw.
    const datosContrato = contracts.map((contract) => ({
      datosUsuario: contract.informacionBeneficiarios.map((entry) => ({
        ...familyMember(listedPerson(member, entry)!),
        desMotivo: contract.informacionestadoprestacionservicios[0]?.desCausal,
      })),
    }));
    // Without a match, `datosContrato` is left out altogether, which gives the same answer as
    // `empty`.
    return ok({ consultarPorContratoFamilia: { return: datosContrato.length ? { datosContrato } : {} } });
  },
};

export const familyGroup: Operation[] = [familyOfContract];
