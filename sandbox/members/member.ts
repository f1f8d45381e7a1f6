import dayjs from 'dayjs';

import { dentalCentre, distantCentre, medicalCentre, type AssignedCentre } from './centres';
import { epsContract, type ContractRecord } from './contracts';
import { bakery, employedBy, school, type Employer, type Employment } from './employers';
import { fullName, yearsAgo, type Person } from './person';
import { personRecord, type PersonRecord } from './personRecord';

/** A phone that may sign in without a code. `MAC` is the app's own identifier. */
export interface SecuredDevice {
  MAC: string;
  nombre: string;
  Plataforma: string;
  'Sistema Operativo': string;
  Departamento: string;
  Pais: string;
  'Fecha de registro': string;
  'Fecha de actualizacion': string;
  IP: string;
}

/** Somebody who can sign in, with everything that the insurer knows of them. */
export interface Member {
  /** False for somebody who is affiliated and has no account yet. */
  registered: boolean;
  password: string;
  /** Those that a new password must differ from. */
  earlierPasswords: string[];
  /** "lock" and "expired" refuse a sign-in. */
  statusUser: string;
  /** Days until the password expires. */
  valityDays: number;
  /** False when the member must set a new password first. */
  passwordReset: boolean;
  /** "Y" when the new terms have to be accepted. */
  firstAccess: 'Y' | 'N';
  lastLogin: string;
  userId: string;
  eMail: string;
  movil: string;
  securedDevices: SecuredDevice[];
  /** How many phones may be registered; without it, any number. */
  deviceLimit?: number;
  employers: Employer[];
  /** What the member's contributions came from, up to now. */
  employment: Employment[];
  /** Where the member and the family are treated. */
  centres: AssignedCentre[];
  /** The same, and for whom the member worked, as an EPS contract that has ended still tells it. */
  earlier: Pick<Member, 'centres' | 'employers'>;
  /** The family group, the member first. */
  family: Person[];
  persona: PersonRecord;
  contratos: ContractRecord[];
  /** EPS contracts of others in which the family has a part, such as that of a child's father. */
  contractsOfOthers: ContractRecord[];
}

type Changes = Partial<Omit<Member, 'persona' | 'family' | 'contratos' | 'contractsOfOthers'>> & {
  /** What is said of the member as a person; the document number must be. */
  person: Partial<Person> & Pick<Person, 'numIdentificacion'>;
  /** Everybody else in the family group. */
  relatives?: Person[];
  contratos?: (family: Person[]) => ContractRecord[];
  contractsOfOthers?: (family: Person[]) => ContractRecord[];
};

export const relative = (person: Partial<Person> & Pick<Person, 'numIdentificacion' | 'parentesco'>): Person => ({
  tipoIdentificacion: 'CC',
  primerNombre: 'ANDREA',
  segundoNombre: '',
  primerApellido: 'ROJAS',
  segundoApellido: 'PARDO',
  fechaNacimiento: yearsAgo(38),
  genero: 'F',
  estado: 'ACTIVO',
  ...person,
});

/** A member in good standing with an EPS contract, but for what is said otherwise. */
export function member({ person, relatives = [], contratos, contractsOfOthers, ...changes }: Changes): Member {
  const self = relative({ parentesco: 'T', ...person });
  const family = [self, ...relatives];
  const eMail = changes.eMail ?? 'miembro@arvelia.example';
  const movil = changes.movil ?? '3005550199';
  return {
    registered: true,
    password: 'Clave*Segura1',
    earlierPasswords: [],
    statusUser: 'active',
    valityDays: 90,
    passwordReset: true,
    firstAccess: 'N',
    lastLogin: dayjs().subtract(2, 'day').format('YYYY-MM-DDTHH:mm:ss'),
    userId: `${self.tipoIdentificacion}${self.numIdentificacion}`,
    securedDevices: [],
    employers: [bakery],
    employment: (changes.employers ?? [bakery]).map((employer) => employedBy(employer)),
    centres: [medicalCentre, dentalCentre],
    earlier: { centres: [distantCentre], employers: [school] },
    ...changes,
    eMail,
    movil,
    family,
    contratos: contratos ? contratos(family) : [epsContract(family)],
    contractsOfOthers: contractsOfOthers?.(family) ?? [],
    persona: personRecord(self, { nombreCompleto: fullName(self), mail: eMail, celular: movil }),
  };
}
