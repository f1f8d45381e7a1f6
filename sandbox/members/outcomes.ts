/*
 * Lists members who each show a different situation at sign-in or right after it, such as a locked
 * account, an expired password or a contract in arrears. Each entry has its own document number
 * and states just what differs from the defaults of `member`. Contracts are passed as functions
 * because the family exists only once `member` has built it.
 */
import dayjs from 'dayjs';

import { encrypt } from '../cipher';

import { epsContract, inArrears, premiumContract } from './contracts';
import { bakery, school } from './employers';
import { member, type Member, type SecuredDevice } from './member';

/** The app stores this ID as "deviceID". */
const registeredPhone = '00000000-0000-4000-8000-000000000001';
/**
 * Day first, unlike the YYYY-MM-DD dates of contracts and jobs. A function, so the date is current
 * whenever members are created.
 */
const registeredOn = () => dayjs().subtract(3, 'month').format('DD/MM/YYYY');

/**
 * The `MAC` is the phone's ID, a slash and the encrypted document, type and number joined as in
 * "CC1020304112". Members with this phone share the first part and differ in the number that is
 * encrypted. The type is fixed, so the number must belong to a member with a "CC".
 */
const phoneOf = (numIdentificacion: string): SecuredDevice => ({
  MAC: `${registeredPhone}/${encrypt(`CC${numIdentificacion}`)}`,
  nombre: 'Teléfono de Andrea',
  Plataforma: 'APP',
  'Sistema Operativo': 'android-14',
  Departamento: 'Bogotá',
  Pais: 'Colombia',
  'Fecha de registro': registeredOn(),
  'Fecha de actualizacion': registeredOn(),
  IP: '203.0.113.7',
});

/** A member for each outcome of a sign-in. */
export const outcomes = (): Member[] => [
  member({ person: { numIdentificacion: '1020304101' }, statusUser: 'lock' }),
  member({ person: { numIdentificacion: '1020304102' }, statusUser: 'expired', valityDays: 0 }),
  member({ person: { numIdentificacion: '1020304103' }, valityDays: 5 }),
  member({ person: { numIdentificacion: '1020304104' }, registered: false, password: '', firstAccess: 'Y' }),
  member({ person: { numIdentificacion: '1020304105' }, eMail: '', movil: '' }),
  member({
    person: { numIdentificacion: '1020304106' },
    // Replaces the role "6" of the EPS contract and leaves its other terms as they are.
    contratos: (family) => [epsContract(family, { idRol: '14' })],
  }),
  member({ person: { numIdentificacion: '1020304107' } }),
  member({ person: { numIdentificacion: '1020304108' }, contratos: (family) => [premiumContract(family)] }),
  member({
    person: { numIdentificacion: '1020304109' },
    employers: [bakery, school],
    // Replaces the payment flag and the service status together, so that both tell of the arrears.
    // The two employers above also give this member two jobs, since `member` derives `employment`
    // from them.
    contratos: (family) => [epsContract(family, inArrears)],
  }),
  member({ person: { numIdentificacion: '1020304110' }, passwordReset: false }),
  member({ person: { numIdentificacion: '1020304111' }, firstAccess: 'Y' }),
  member({ person: { numIdentificacion: '1020304112' }, securedDevices: [phoneOf('1020304112')] }),
  member({
    person: {
      numIdentificacion: '1020304113',
      primerNombre: 'MARIA DE LOS ANGELES',
      segundoNombre: 'ALEJANDRINA DEL PILAR',
      primerApellido: 'FERNANDEZ DE SOTOMAYOR',
      segundoApellido: 'MONTENEGRO DE LA ESPRIELLA',
    },
  }),
  member({ person: { numIdentificacion: '1020304133' }, securedDevices: [phoneOf('1020304133')], deviceLimit: 1 }),
  member({ person: { tipoIdentificacion: 'PT', numIdentificacion: '5102030' } }),
];
