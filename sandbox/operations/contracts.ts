/*
 * Answers four contract queries, two for product 30 and two for product 31, from the contracts
 * stored with the signed-in member. Each handler selects contracts by product and number, resolves
 * the requested document to a person in the member's family, and keeps the contracts tied to that
 * person. The tie is an entry among the beneficiaries or, in the holder query, being the person
 * that `holderOf` finds. An unknown person or contract gives an empty list, not an error. People
 * are compared by object identity, so lookups must return the objects in `member.family`.
 */
import dayjs from 'dayjs';

import type { ContractRecord, Employer, Member, Person } from '../members';
import { ok, pairs, standardHeaders, type Operation } from '../operation';

import { listedPerson, namedPerson } from './familyGroup';

type Entry = ContractRecord['informacionBeneficiarios'][number];

/**
 * Keyed by the codes in contract entries, where the holder is `TITULAR`; the similar table in
 * `familyGroup` is keyed by a person's own code, `T`. Other codes fall back to `OTROS` where the
 * table is used.
 */
const relationships: Record<string, string> = { TITULAR: 'TITULAR', CO: 'CONYUGE', HI: 'HIJO' };

/** The app sends "null" instead of a number to get all contracts of a product. */
const contractsOf = (member: Member | undefined, idProduct: string, number = 'null') =>
  [...member!.contratos, ...member!.contractsOfOthers].filter(
    (contract) => contract.idProduct === idProduct && (number === 'null' || number === contract.numContrato),
  );

/**
 * Gives one part for each entry that lists the person, so a contract that lists them twice appears
 * twice. The check on `person` is essential: an entry that can't be resolved gives undefined,
 * which would otherwise equal an undefined person and return entries of people outside the family.
 */
const partsOf = (member: Member | undefined, contracts: ContractRecord[], person: Person | undefined) =>
  contracts.flatMap((contract) =>
    contract.informacionBeneficiarios
      .filter((entry) => person && listedPerson(member, entry) === person)
      .map((entry) => ({ contract, entry })),
  );

const epsPerson = (member: Member, { contract, entry }: { contract: ContractRecord; entry: Entry }) => {
  // Only the first status counts. A contract without one is treated as current, with regime `C`.
  const [status] = contract.informacionestadoprestacionservicios;
  // After a `RETIRO`, the centres and employers are those from the member's earlier affiliation
  // data, not the present ones.
  const { centres, employers } = status?.desCausal === 'RETIRO' ? member.earlier : member;
  // Fee, category and employers depend on the entry, not on the contract: a holder gets 4700, `B`
  // and the employers, and anyone else 0, `A` and an empty list. The centres are the same for
  // both.
  return {
    datosCotizanteBeneficiario: {
      tipoUsuario: entry.tipoUsuario,
      tipoRegimen: status?.desCausal === 'SUBSIDIADO' ? 'S' : 'C',
      producto: contract.idProduct,
      codigoPlan: contract.idPlan,
      numContrato: contract.numContrato,
      numeroFamilia: contract.famUsr,
      numUsuario: entry.numUsuario,
      estadoContrato: contract.nameStateContract,
      nombreCotizanteOBeneficiario: entry.nombreBeneficiario,
      parentesco: relationships[entry.parentesco] ?? 'OTROS',
      cuotaModeradora: entry.tipoUsuario === 'TITULAR' ? 4700 : 0,
      categoria: entry.tipoUsuario === 'TITULAR' ? 'B' : 'A',
      fechaInicioVigencia: entry.fechaInicioVigencia,
    },
    estadoPrestacionServicio: contract.informacionestadoprestacionservicios,
    ipsAsignadas: centres,
    empleadorCotizanteOsegundoCotizante: entry.tipoUsuario === 'TITULAR' ? employers : [],
  };
};

const epsQuery = '/gateway/vurn/api/afiliados/eps/v1.0.0/contratos/';
const epsHeaders = { ...standardHeaders, Accept: 'application/json' };

const epsContracts: Operation = {
  name: 'consultarContratosEPS',
  method: 'GET',
  path:
    epsQuery +
    pairs(
      'numcontrato',
      'tipoidentificacioncotizanteobeneficiario',
      'numidentificacioncotizanteobeneficiario',
      'numusuario',
      'fechaconsultaprestacionservicio',
    ),
  token: 'user',
  headers: epsHeaders,
  empty: { beneficiario: [] },
  // The names in `pairs` are the keys of `params`, and their case matters: this query spells them
  // in lower case, the family query below in mixed case.
  handle({ params, member }) {
    const parts = partsOf(
      member,
      contractsOf(member, '30', params.numcontrato),
      namedPerson(
        member,
        params.tipoidentificacioncotizanteobeneficiario,
        params.numidentificacioncotizanteobeneficiario,
      ),
    );
    return ok({ beneficiario: parts.map((part) => epsPerson(member!, part)) });
  },
};

/**
 * Lists the last three months before the current one for each employer, oldest first: in January
 * 2027 they are 202610, 202611 and 202612. Day.js limits the day to the length of the month, so on
 * 31 March one month back is still February. The first beneficiary is taken as the holder, so a
 * suspended contract with employers needs at least one entry. Without a suspension the list is
 * empty.
 */
const arrears = (
  { suspendedForNonPayment, informacionBeneficiarios: [holder] }: ContractRecord,
  employers: Employer[],
) =>
  (suspendedForNonPayment ? employers : []).map((employer) => ({
    TipoIdentificacionCotizanteO2doCotizante: holder!.tipoidentificacionbeneficiario,
    numIdentificacionCotizanteO2doCotizante: holder!.numidentificacionbeneficiario,
    ...employer,
    conceptocotizacion: [3, 2, 1].map((months) => ({
      periodoCartera: dayjs().subtract(months, 'month').format('YYYYMM'),
    })),
  }));

const epsFamily: Operation = {
  name: 'consultarContratosEPS/family',
  method: 'GET',
  path: epsQuery + pairs('numcontrato', 'tipoIdentificacionCotizante', 'numIdentificacionCotizante'),
  token: 'user',
  headers: epsHeaders,
  empty: { contratoPos: [], errorDetalle: { errorCode: 'OK' } },
  handle({ params, member }) {
    const parts = partsOf(
      member,
      contractsOf(member, '30', params.numcontrato),
      namedPerson(member, params.tipoIdentificacionCotizante, params.numIdentificacionCotizante),
    );
    // The person only selects the contract. The answer then contains the whole family group, with
    // `parentesco` as the raw code and not translated as in `epsPerson`.
    const contratoPos = parts.map(({ contract }) => ({
      informacionGrupoFamiliar: contract.informacionBeneficiarios.map((person) => ({
        nombreCotizanteOBeneficiario: person.nombreBeneficiario,
        tipoIdentificacionBeneficiario: person.tipoidentificacionbeneficiario,
        numIdentificacionBeneficiario: person.numidentificacionbeneficiario,
        tipoUsuario: person.tipoUsuario,
        parentesco: person.parentesco,
      })),
      estadoCartera: { empleador: arrears(contract, member!.employers) },
    }));
    return ok({ contratoPos, errorDetalle: { errorCode: 'OK' } });
  },
};

/** Members with role 1 pay for a contract that doesn't list them. `listed` can begin with a former holder. */
export function holderOf(member: Member | undefined, { idRol, informacionBeneficiarios: listed }: ContractRecord) {
  // The first person in `family` is the member, so there is no entry to resolve.
  if (idRol === '1') return member!.family[0];
  // With an inactive former holder in first place and an active holder in second, the second is
  // chosen. If nobody is active, the first entry stands in. The result is undefined for an empty
  // list or for a holder outside the member's family.
  const holder = listed.find(({ estadoBeneficiarioContrato }) => estadoBeneficiarioContrato === 'ACTIVO') ?? listed[0];
  return holder && listedPerson(member, holder);
}

/**
 * Without a holder both values are undefined, and JSON leaves such keys out instead of sending
 * null.
 */
const asHolder = (person: Person | undefined) => ({
  tipoIdentificacionTitularFamilia: person?.tipoIdentificacion,
  numIdentificacionTitularFamilia: person?.numIdentificacion,
});

const plan = (contract: ContractRecord) => ({
  producto: contract.idProduct,
  codigoPlan: contract.idPlan,
  numContrato: contract.numContrato,
  tipoContrato: 'FAMILIAR',
  nombrePlan: contract.namePlan,
});

const premiumHolder: Operation = {
  name: 'consultarContratosMP/A',
  method: 'GET',
  path:
    '/gateway/vurn/api/afiliado/mp/v1.0/contratos/' +
    pairs(
      'producto',
      'codigoplan',
      'numcontrato',
      'numerofamilia',
      'tipoidentificacioncontratantetitfamilia',
      'numidentificacioncontratantetitfamilia',
      'codestadocontrato',
    ),
  token: 'user',
  empty: { contratos: [] },
  handle({ params, member }) {
    const { tipoidentificacioncontratantetitfamilia: type, numidentificacioncontratantetitfamilia: number } = params;
    const person = namedPerson(member, type, number);
    // Compares with the holder and not with the entries: a listed child gets nothing here, while a
    // member with role 1 gets a contract that doesn't list them. As in `partsOf`, the check on
    // `person` keeps an unknown person from matching a contract whose holder is unknown.
    const own = contractsOf(member, '31', params.numcontrato).filter(
      (contract) => person && holderOf(member, contract) === person,
    );
    const contratos = own.map((contract) => ({
      caratula: {
        ...plan(contract),
        fechaInicioVigencia: contract.fechaInicioVigencia,
        fechaFinVigencia: contract.fechaFinVigencia,
      },
      titularFamilia: {
        ...asHolder(holderOf(member, contract)),
        numeroFamilia: contract.famUsr,
        fechaInicioVigencia: contract.fechaInicioVigencia,
        informacionBeneficiarios: contract.informacionBeneficiarios.map((person) => ({
          numIdentificacionBeneficiario: person.numidentificacionbeneficiario,
        })),
      },
      anexosContrato: [],
    }));
    return ok({ contratos });
  },
};

const premiumBeneficiary: Operation = {
  name: 'consultarContratosMP/B',
  method: 'GET',
  path:
    '/gateway/vurn/api/afiliados/mp/contratos/v1.0.0/beneficiarios/' +
    pairs(
      'producto',
      'codigoplan',
      'numcontrato',
      'numerofamilia',
      'tipoidentificacionbeneficiario',
      'numidentificacionbeneficiario',
      'numusuario',
      'fechaconsultaprestacionservicio',
    ),
  token: 'user',
  empty: { contrato: [] },
  handle({ params, member }) {
    const parts = partsOf(
      member,
      contractsOf(member, '31', params.numcontrato),
      namedPerson(member, params.tipoidentificacionbeneficiario, params.numidentificacionbeneficiario),
    );
    // The holder comes from the same `holderOf` that the holder query filters by, so the document
    // sent here selects this contract there. State and end date under `informacionBeneficiarios`
    // belong to the person's entry, whereas `estadoContrato` belongs to the contract.
    const contrato = parts.map(({ contract, entry }) => ({
      informacionBasicaContrato: {
        ...plan(contract),
        ...asHolder(holderOf(member, contract)),
        estadoContrato: contract.nameStateContract,
        numeroFamilia: contract.famUsr,
      },
      informacionBeneficiarios: {
        fechaFinVigencia: entry.fechaFinVigencia,
        numUsuario: entry.numUsuario,
        estadoBeneficiario: entry.estadoBeneficiarioContrato,
      },
      estadoUsuarioPrestacionServicio: {
        estadoHabilitado: contract.informacionestadoprestacionservicios[0]?.estadoHabilitado,
      },
    }));
    return ok({ contrato });
  },
};

export const contracts: Operation[] = [epsContracts, epsFamily, premiumHolder, premiumBeneficiary];
