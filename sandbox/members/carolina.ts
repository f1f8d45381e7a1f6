/*
 * Defines a family of four with an EPS contract and a premium contract, built by `member` and
 * `relative`. It is a function because the birth dates and the default start of a job are worked
 * out from today's date at each call.
 */
import { epsContract, premiumContract } from './contracts';
import { bakery, employedBy, independent, school } from './employers';
import { member, relative } from './member';
import { yearsAgo } from './person';

/**
 * Spread into both children before their own fields. Without it, `relative` would give them its
 * default surnames.
 */
const surnames = { primerApellido: 'MORENO', segundoApellido: 'DIAZ' };

export const carolina = () =>
  member({
    person: {
      numIdentificacion: '1020304050',
      primerNombre: 'CAROLINA',
      segundoNombre: 'ISABEL',
      primerApellido: 'DIAZ',
      segundoApellido: 'LOPEZ',
      fechaNacimiento: yearsAgo(44),
      portrait: 'carolina.jpg',
    },
    eMail: 'carolina.diaz@arvelia.example',
    movil: '3005550110',
    employment: [
      employedBy(bakery),
      employedBy(school, { start: '2016-02-01', end: '2019-11-30' }),
      employedBy(independent('1020304050', 'CAROLINA ISABEL DIAZ LOPEZ')),
    ],
    relatives: [
      relative({
        numIdentificacion: '1020304051',
        primerNombre: 'ANDRES',
        segundoNombre: 'FELIPE',
        primerApellido: 'MORENO',
        segundoApellido: 'RUIZ',
        fechaNacimiento: yearsAgo(46),
        genero: 'M',
        parentesco: 'CO',
        portrait: 'andres.jpg',
      }),
      relative({
        ...surnames,
        numIdentificacion: '1020304052',
        primerNombre: 'LAURA',
        segundoNombre: 'SOFIA',
        fechaNacimiento: yearsAgo(20),
        parentesco: 'HI',
      }),
      relative({
        ...surnames,
        tipoIdentificacion: 'TI',
        numIdentificacion: '1020304053',
        primerNombre: 'SANTIAGO',
        fechaNacimiento: yearsAgo(10),
        genero: 'M',
        parentesco: 'HI',
        portrait: 'santiago.jpg',
      }),
    ],
    // `member` calls this with the finished family, the member first, so both contracts cover the
    // same four people.
    contratos: (family) => [epsContract(family), premiumContract(family)],
  });
