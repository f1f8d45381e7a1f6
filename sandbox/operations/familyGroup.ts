import dayjs from 'dayjs';

import { age, documentTypeCode, packedName, type Member, type Person } from '../members';
import { ok, pairs, type Operation } from '../operation';

/** The person of the member's family with this document, whose type comes as letters or as their code. */
export const relativeOf = (member: Member | undefined, type: unknown, number: unknown): Person | undefined =>
  member!.family.find(
    (person) =>
      [person.tipoIdentificacion, String(documentTypeCode(person))].includes(String(type)) &&
      person.numIdentificacion === String(number),
  );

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
    const contracts = member!.contratos.filter(
      ({ idProduct, idPlan, numContrato, famUsr }) =>
        idProduct === params.codcia &&
        idPlan === params.codplan &&
        numContrato === params.contusr &&
        famUsr === params.famusr,
    );
    const datosContrato = contracts.map(({ informacionestadoprestacionservicios: [status] }) => ({
      datosUsuario: member!.family.map((person) => ({ ...familyMember(person), desMotivo: status?.desCausal })),
    }));
    return ok({ consultarPorContratoFamilia: { return: datosContrato.length ? { datosContrato } : {} } });
  },
};

export const familyGroup: Operation[] = [familyOfContract];
