import dayjs from 'dayjs';

import { dentalCentre, distantCentre, medicalCentre, type AssignedCentre } from './centres';
import { epsContract, type ContractRecord } from './contracts';
import { bakery, employedBy, school, type Employer, type Employment } from './employers';
import { fullName, yearsAgo, type Person } from './person';
import { personRecord, type PersonRecord } from './personRecord';

/** A phone that can sign in without a code. `MAC` is an ID created by the app. */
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

export interface Member {
  registered: boolean;
  password: string;
  /** A new password must differ from these. */
  earlierPasswords: string[];
  /** "active", or one of "lock" and "expired", which prevent a sign-in. */
  statusUser: string;
  /** Days until the password expires. */
  valityDays: number;
  /** False if the member has to set a new password first. */
  passwordReset: boolean;
  /** "Y" if the member has to accept new terms. */
  firstAccess: 'Y' | 'N';
  lastLogin: string;
  userId: string;
  eMail: string;
  movil: string;
  securedDevices: SecuredDevice[];
  deviceLimit?: number;
  employers: Employer[];
  /** Past and present jobs. */
  employment: Employment[];
  centres: AssignedCentre[];
  /** The centres and employers that an EPS contract still lists after it has ended. */
  earlier: Pick<Member, 'centres' | 'employers'>;
  /** The member comes first. */
  family: Person[];
  persona: PersonRecord;
  contratos: ContractRecord[];
  /** Other people's EPS contracts that cover somebody in the family, such as that of a child's father. */
  contractsOfOthers: ContractRecord[];
}

type Changes = Partial<Omit<Member, 'persona' | 'family' | 'contratos' | 'contractsOfOthers'>> & {
  person: Partial<Person> & Pick<Person, 'numIdentificacion'>;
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
