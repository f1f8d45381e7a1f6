import { PREMIUM } from '@/core/constants';
import { type AffiliationGroup, HOLDER, ONE_MEMBER, type PersonDocument } from '@/services/affiliationCertificates';
import { lookUpHolder } from '@/services/contractHolder';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import { isHolder, isPayerOnly } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import type { CertificateOrder } from '../affiliation/certificateRequests';

/** Roles in a premium contract whose users do not tell who its holder is. */
const ROLES_WITHOUT_HOLDER = ['2', '3'];

/** Of a premium contract that was cancelled. */
const FORMER_HOLDER = '4';

async function premiumHolder(contract: ContractRecord, self: PersonDocument): Promise<PersonDocument | undefined> {
  const found = await lookUpHolder(contract, { type: self.tipDoc, doc: self.numDoc });
  return found && { tipDoc: found.type, numDoc: String(found.doc) };
}

/** Whose contract it is. Nobody where that can't be found out. */
export async function contractHolder(
  contract: ContractRecord,
  family: Promise<FamilyMemberRecord[] | undefined>,
  self: PersonDocument,
): Promise<PersonDocument | undefined> {
  if (isPayerOnly(contract)) return self;
  const isPremium = Number(contract.idProduct) === PREMIUM;
  const isListed = !ROLES_WITHOUT_HOLDER.includes(String(contract.idRol));
  const holders = isListed ? ((await family) ?? []).filter(({ parentesco }) => parentesco === 'T') : [];
  // Who has handed a premium contract over to somebody else can still be listed as its holder.
  const isUnclear = isPremium && holders.length !== 1;
  const present = isUnclear
    ? ((await premiumHolder(contract, self)) ?? holders.find(({ desEstado }) => desEstado === 'ACTIVO'))
    : undefined;
  const holder = present ?? holders[0];
  // Disabled members are not among the users, and a holder can be one. So can who has left a premium plan.
  const isOwn = isHolder(contract) || (isPremium && String(contract.idRol) === FORMER_HOLDER);
  return holder ?? (isOwn ? self : undefined);
}

/** The certificate of those who have nothing to choose; undefined for a holder with others in the contract. */
export function onlyCertificate(group: AffiliationGroup, self: PersonDocument): CertificateOrder | undefined {
  const { contrato, listaBeneficiarios } = group;
  if (!isHolder(contrato)) return { group, kind: ONE_MEMBER, member: self };
  if (listaBeneficiarios.length > 1) return undefined;
  // Who only pays for somebody is no user of the contract.
  const [user] = listaBeneficiarios;
  return isPayerOnly(contrato) && user ? { group, kind: ONE_MEMBER, member: user } : { group, kind: HOLDER };
}
