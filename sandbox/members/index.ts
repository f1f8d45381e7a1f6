import { affiliations } from './affiliations';
import { carolina } from './carolina';
import type { Member } from './member';
import { outcomes } from './outcomes';

export { centres, type AssignedCentre } from './centres';
export { member, relative, type Member, type SecuredDevice } from './member';
export { epsContract, premiumContract, type ContractRecord } from './contracts';
export type { Employer, Employment } from './employers';
export { age, documentTypeCode, fullName, packedName, yearsAgo, type Person } from './person';
export type { PersonRecord } from './personRecord';

/** Creates new members for each sandbox, because dates are relative to today and the app changes the records. */
export const allMembers = (): Member[] => [carolina(), ...outcomes(), ...affiliations()];
