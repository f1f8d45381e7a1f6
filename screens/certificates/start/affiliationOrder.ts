import { PREMIUM } from '@/core/constants';
import { type AffiliationGroup, HOLDER, ONE_MEMBER, type PersonDocument } from '@/services/affiliationCertificates';
import { lookUpHolder } from '@/services/contractHolder';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import { isHolder, isPayerOnly } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import type { CertificateOrder } from '../affiliation/certificateRequests';

/** For these roles in a premium contract, the insurer's list of members does not include the holder. */
const ROLES_WITHOUT_HOLDER = ['2', '3'];

/** The role of a holder whose premium contract was cancelled. */
const FORMER_HOLDER = '4';

async function premiumHolder(contract: ContractRecord, self: PersonDocument): Promise<PersonDocument | undefined> {
  const found = await lookUpHolder(contract, { type: self.tipDoc, doc: self.numDoc });
  return found && { tipDoc: found.type, numDoc: String(found.doc) };
}

export async function contractHolder(
  contract: ContractRecord,
  family: Promise<FamilyMemberRecord[] | undefined>,
  self: PersonDocument,
): Promise<PersonDocument | undefined> {
  if (isPayerOnly(contract)) return self;
  const isPremium = Number(contract.idProduct) === PREMIUM;
  const isListed = !ROLES_WITHOUT_HOLDER.includes(String(contract.idRol));
  const holders = isListed ? ((await family) ?? []).filter(({ parentesco }) => parentesco === 'T') : [];
  // A premium contract's `family` may list no holder, or a previous holder as well.
  const isUnclear = isPremium && holders.length !== 1;
  const present = isUnclear
    ? ((await premiumHolder(contract, self)) ?? holders.find(({ desEstado }) => desEstado === 'ACTIVO'))
    : undefined;
  const holder = present ?? holders[0];
  // `family` leaves out holders in the state "NO HABILITADO" and those whose premium contract was cancelled.
  const isOwn = isHolder(contract) || (isPremium && String(contract.idRol) === FORMER_HOLDER);
  return holder ?? (isOwn ? self : undefined);
}

export function onlyCertificate(group: AffiliationGroup, self: PersonDocument): CertificateOrder | undefined {
  const { contrato, listaBeneficiarios } = group;
  if (!isHolder(contrato)) return { group, kind: ONE_MEMBER, member: self };
  if (listaBeneficiarios.length > 1) return undefined;
  // A holder who only pays is not covered by the contract, so the certificate is about the covered person.
  const [user] = listaBeneficiarios;
  return isPayerOnly(contrato) && user ? { group, kind: ONE_MEMBER, member: user } : { group, kind: HOLDER };
}
