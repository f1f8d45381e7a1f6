/*
 * Finds the affiliation that the signed-in person may see, or the list of persons they can choose
 * from. It asks for the person's own EPS affiliation first, then decides from the selected
 * contract or the EPS record whether they are a holder. A holder with children in their care gets
 * the list, and anyone else their own affiliation, or undefined if there is none.
 */
import { ObserverContracts, ObserverPhoto } from '@/app/observers';
import type { AffiliatedPerson, AffiliationDetailParams, RouteParams } from '@/app/routes';
import { PREMIUM } from '@/core/constants';
import { fetchFamily, isMinorChild, isRecordOf } from '@/services/familyGroup';
import { documentTypeLetters } from '@/services/labels';
import { coveringEpsContract, ownEntry } from '@/services/membership';
import { signedInMember } from '@/services/signedInMember';
import { signedInPerson } from '@/services/signedInPerson';
import { conversionNombre } from '@/services/texts';
import type { ContractRecord } from '@/services/types';

import { consultarAfiliacion, consultarPac } from './affiliation';

/** The `codMotivo` of children who are not in the holder's care. */
const OUT_OF_CARE = 99;

/**
 * The member stays in the list whatever their age. Without a family group the list is empty, and
 * the caller falls back to the member's own affiliation.
 */
async function membersInCare(contract: ContractRecord, self: AffiliatedPerson) {
  const isSelf = isRecordOf(self.tipoDocumento, self.numDoc);
  const family = (await fetchFamily(contract)) ?? [];
  return family
    .filter((member) => isSelf(member) || (isMinorChild(member, contract) && Number(member.codMotivo) !== OUT_OF_CARE))
    .map((member) => {
      // Keeps the name and portrait already found, instead of those in the family record.
      if (isSelf(member)) return { ...self, isBeneficiario: false };
      const { tipDoc, numDoc, nombre, parentesco, fecNacim, sexo } = member;
      const tipoDocumento = documentTypeLetters(tipDoc);
      return {
        ...{ numDoc, parentesco, fecNacim, sexo, tipoDocumento },
        nombre: conversionNombre(nombre),
        isBeneficiario: true,
      };
    });
}

/** Returns a list to choose from if the member is a holder with children under 18. */
export async function findAffiliation(
  contract: ContractRecord,
  isBeneficiario: boolean,
): Promise<AffiliationDetailParams | RouteParams['ListaBeneficiariosMiAfiliacion'] | undefined> {
  const person = await signedInPerson();
  if (!person) throw new Error('Nobody is signed in.');
  const { numIdentificacion: numDoc, nombreCompleto = '' } = person.datosBasicosGenericos;
  const { documentType: tipoDocumento } = await signedInMember();
  // This can be a different contract from the selected one: with premium contract 80 selected, EPS
  // contract 40 may be the one asked. Without a covering contract no query is made.
  const eps = coveringEpsContract(contract, ObserverContracts.contracts, person);
  const found = eps && (await consultarAfiliacion({ tipoDocumento, numDoc }, eps.numContrato));

  // A person can be a holder in one contract and a beneficiary in the other, so the selected one
  // decides. The contract's own entry also stands in when no EPS affiliation was found.
  const entry = Number(contract.idProduct) === PREMIUM || !found ? ownEntry(contract, person) : found.data;
  const self: AffiliatedPerson = {
    ...{ tipoDocumento, numDoc },
    parentesco: (entry ?? found?.data)?.parentesco,
    nombre: found ? conversionNombre(found.data.nombreCotizanteOBeneficiario) : nombreCompleto,
    urlPhoto: await ObserverPhoto.getPhoto(),
  };

  const { affiliation, empleador = [] } = found ?? {};
  if (entry?.tipoUsuario === 'TITULAR') {
    const beneficiariosVisibles = await membersInCare(contract, self);
    // The holder is in the list too, so a single entry leaves nothing to choose.
    if (beneficiariosVisibles.length > 1) return { beneficiariosVisibles, detalleAfiliacion: affiliation, empleador };
  }
  // Without an affiliation this stops before asking for the complementary plan. The affiliation is
  // spread last, so its values win over those in `self`.
  return (
    affiliation && {
      beneficiario: { ...self, ...affiliation, hasPAC: await consultarPac(self) },
      isBeneficiario,
      empleador,
    }
  );
}
