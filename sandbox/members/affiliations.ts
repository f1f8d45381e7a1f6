/*
 * Builds a list of made-up members with varied families, contracts, employers and centres. An
 * entry states only what sets it apart and hands it to `member`; its contracts come from functions
 * that receive the family as a list, so the slices and indexes depend on the order of that list.
 * Ages and some end dates are worked out from the current day when `affiliations` is called. That
 * call must come after this module has loaded, because `endedEps` and `ended` are declared below
 * it.
 */
import dayjs from 'dayjs';

import { distantCentre, medicalCentre } from './centres';
import { epsContract, inArrears, premiumContract } from './contracts';
import { independent, pension } from './employers';
import { member, relative, type Member } from './member';
import { yearsAgo, type Person } from './person';

/**
 * The same boy, with the same document number, belongs to several families. That number alone
 * therefore doesn't identify one family. As a function, this describes him afresh for each of
 * them.
 */
const son = () =>
  relative({
    tipoIdentificacion: 'TI',
    numIdentificacion: '1020304131',
    primerNombre: 'TOMAS',
    fechaNacimiento: yearsAgo(9),
    genero: 'M',
    parentesco: 'HI',
  });

/**
 * Shared by the two members below who have the code CO themselves, so in those families the
 * relative has the code T.
 */
const husband = () =>
  relative({ numIdentificacion: '1020304145', primerNombre: 'RICARDO', genero: 'M', parentesco: 'T' });

export const affiliations = (): Member[] => [
  member({
    person: {
      numIdentificacion: '1020304114',
      primerNombre: 'VALENTINA',
      fechaNacimiento: yearsAgo(20),
      parentesco: 'HI',
    },
    relatives: [
      relative({
        numIdentificacion: '1020304130',
        primerNombre: 'MARTHA',
        fechaNacimiento: yearsAgo(47),
        parentesco: 'T',
      }),
      son(),
      relative({
        tipoIdentificacion: 'RC',
        numIdentificacion: '1020304132',
        primerNombre: 'ELENA',
        fechaNacimiento: yearsAgo(5),
        parentesco: 'HI',
      }),
    ],
    // The same person has a different role in each contract, so a role can't be stored once per
    // member.
    contratos: (family) => [epsContract(family, { idRol: '8' }), premiumContract(family, { idRol: '3' })],
  }),
  member({
    person: { numIdentificacion: '1020304115', primerNombre: 'ALBERTO', genero: 'M' },
    relatives: [relative({ numIdentificacion: '1020304134', primerNombre: 'LUCIA', parentesco: 'CO' }), son()],
    // Leaves the first person out of the only contract, which covers just the other two of the
    // three.
    contratos: (family) => [premiumContract(family.slice(1), { idRol: '1' })],
  }),
  member({
    person: { numIdentificacion: '1020304116' },
    employers: [independent('1020304116', 'ANDREA ROJAS PARDO')],
    centres: [distantCentre],
  }),
  member({
    person: { numIdentificacion: '1020304117' },
    employers: [],
    centres: [],
    // The contract is enabled, but with a cause of its own, and the member has neither employers
    // nor centres. Code that takes the first of either list gets undefined here.
    contratos: (family) => [
      epsContract(family, {
        informacionestadoprestacionservicios: [
          { codEstado: '0', codCausal: '28', desCausal: 'SUBSIDIADO', estadoHabilitado: 'HABILITADO' },
        ],
      }),
    ],
  }),
  member({
    person: { numIdentificacion: '1020304118' },
    relatives: [son()],
    // Two premium contracts exist side by side. The second covers only the first person and has a
    // number of its own, which is what tells the two apart.
    contratos: (family) => [
      epsContract(family),
      premiumContract(family),
      premiumContract(family.slice(0, 1), { numContrato: '80500601' }),
    ],
  }),
  member({
    person: { numIdentificacion: '1020304119' },
    // Combines a contract without `famUsr`, a premium contract with another plan, and one that
    // ended long ago. The fixed dates of the last stay in the past, so unlike other end dates here
    // it needs no calculation.
    contratos: (family) => [
      epsContract(family, { famUsr: null }),
      premiumContract(family, { idPlan: '5', namePlan: 'PLAN CLASICO FAMILIAR', namePlanOnly: 'PLAN CLASICO' }),
      premiumContract(family, {
        numContrato: '80500602',
        idRol: '4',
        fechaInicioVigencia: '2014-03-01',
        fechaFinVigencia: '2017-02-28',
        informacionestadoprestacionservicios: ended,
      }),
    ],
  }),
  member({
    person: { numIdentificacion: '1020304120', estado: 'RETIRADO' },
    // The only contract has ended, and its menu is empty. The end is always one month before the
    // current day, so the contract stays recently ended whenever the sandbox runs.
    contratos: (family) => [
      epsContract(family, {
        idRol: '12',
        fechaFinVigencia: dayjs().subtract(1, 'month').format('YYYY-MM-DD'),
        informacionestadoprestacionservicios: ended,
        menu: {},
      }),
    ],
  }),
  member({
    person: { numIdentificacion: '1020304121', primerNombre: 'PATRICIA' },
    // The ended contract comes first on purpose of order: code that takes the first one in the
    // list gets it instead of the current one.
    contratos: (family) => [endedEps(family), epsContract(family), premiumContract(family)],
  }),
  member({
    person: { numIdentificacion: '1020304122', primerNombre: 'BEATRIZ' },
    relatives: [
      relative({ numIdentificacion: '1020304221', primerNombre: 'HECTOR', estado: 'RETIRADO', parentesco: 'T' }),
      son(),
    ],
    // Swaps the first two people in a copy: [a, b, c] becomes [b, a, c]. The two contracts thus
    // list the same family in different orders, so people must be matched by their document, not
    // by their position. The exclamation marks rely on a family of at least two.
    contratos: (family) => [epsContract(family), premiumContract(family.toSpliced(0, 2, family[1]!, family[0]!))],
  }),
  member({
    person: {
      listedAs: 'TI',
      numIdentificacion: '1020304123',
      primerNombre: 'JULIANA',
      fechaNacimiento: yearsAgo(18),
    },
    contratos: (family) => [epsContract(family), premiumContract(family)],
  }),
  member({
    person: { numIdentificacion: '1020304124', primerNombre: 'CATALINA' },
    relatives: [son()],
    // The first person is alone in this contract, while the premium contract covers the whole
    // family.
    contratos: (family) => [epsContract(family.slice(0, 1)), premiumContract(family)],
    // The rest of the family has a contract with another number. It is passed separately from
    // `contratos`, because the member isn't part of it.
    contractsOfOthers: (family) => [epsContract(family.slice(1), { numContrato: '40100300' })],
  }),
  member({
    person: { numIdentificacion: '1020304125' },
    contratos: (family) => [epsContract(family, { nameCiudadContrato: 'CARTAGENA' })],
  }),
  member({
    person: { numIdentificacion: '1020304140', primerNombre: 'GABRIELA' },
    relatives: [
      son(),
      relative({
        tipoIdentificacion: 'RC',
        numIdentificacion: '1020304144',
        primerNombre: 'SARA',
        fechaNacimiento: yearsAgo(6),
        parentesco: 'HD',
      }),
    ],
    // Only this contract gets the fields for arrears; the premium contract of the same family
    // doesn't.
    contratos: (family) => [epsContract(family, inArrears), premiumContract(family)],
  }),
  member({
    person: { numIdentificacion: '1020304141', primerNombre: 'LILIANA', parentesco: 'CO' },
    relatives: [husband()],
    // The first person has the code CO in one contract and T in the other. The spread makes a copy
    // for the premium contract, so the entry in `family` keeps its code. The husband is only in
    // the first contract.
    contratos: (family) => [
      epsContract(family, { idRol: '8', ...inArrears }),
      premiumContract([{ ...family[0]!, parentesco: 'T' }]),
    ],
  }),
  member({
    person: { numIdentificacion: '1020304142', primerNombre: 'MARCELA', parentesco: 'CO' },
    relatives: [husband()],
    // Like the entry above, but with another role and without a premium contract to fall back on.
    contratos: (family) => [epsContract(family, { idRol: '7', ...inArrears })],
  }),
  member({
    person: { numIdentificacion: '1020304143', primerNombre: 'ADRIANA' },
    eMail: 'adriana+salud@arvelia.example',
    movil: '',
    centres: [distantCentre],
  }),
  member({
    person: { numIdentificacion: '1020304146' },
    eMail: 'NO TIENE',
    // The e-mail field holds words instead of an address, and the end date is "" rather than
    // absent. `memberCard` treats such a date as no end.
    contratos: (family) => [epsContract(family), premiumContract(family, { fechaFinVigencia: '' })],
  }),
  member({
    person: { numIdentificacion: '1020304160', primerNombre: 'GLORIA', fechaNacimiento: yearsAgo(71), records: 400 },
    employers: [pension],
  }),
  member({
    person: { numIdentificacion: '1020304170' },
    // The menu names just two entries, so what else a menu may offer is absent rather than set to
    // 0.
    contratos: (family) => [epsContract(family, { menu: { citasMedicas: 1, directorioMedico: 1 } })],
  }),
  member({ person: { numIdentificacion: '1020304126', records: 1 }, centres: [medicalCentre] }),
  member({ person: { tipoIdentificacion: 'PA', numIdentificacion: 'AB123456', primerNombre: 'INGRID' } }),
];

/**
 * Ends a contract on two levels: the overrides cover the contract itself, and the second step
 * covers the people in it, whose entries `epsContract` has already built.
 */
const endedEps = (family: Person[]) => {
  const contract = epsContract(family, {
    numContrato: '40100100',
    idRol: '12',
    fechaFinVigencia: dayjs().subtract(1, 'year').format('YYYY-MM-DD'),
    informacionestadoprestacionservicios: ended,
  });
  // Copies the entries instead of changing them, so the contract from the first step stays as it
  // was.
  const informacionBeneficiarios = contract.informacionBeneficiarios.map((entry) => ({
    ...entry,
    estadoBeneficiarioContrato: 'RETIRADO',
  }));
  // The new list must follow the spread, or the old one would replace it.
  return { ...contract, informacionBeneficiarios };
};

/**
 * The contracts that use this refer to one and the same list, so it must not be changed in place.
 */
const ended = [{ codEstado: '10', codCausal: '1', desCausal: 'RETIRO', estadoHabilitado: 'NO HABILITADO' }];
