import type { AffiliatedPerson, AffiliationDetailParams, RouteParams } from '@/app/routes';
import { constantesLocales, PREMIUM } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { familyOf, type FamilyMemberRecord } from '@/services/familyGroup';
import { documentTypeLetters } from '@/services/labels';
import { ownEntry } from '@/services/membership';
import { photoAddress } from '@/services/portraits';
import { signedInPerson } from '@/services/signedInPerson';
import { conversionNombre } from '@/services/texts';
import type { ContractRecord } from '@/services/types';

import { consultarAfiliacion, consultarPac } from './affiliation';

/** Users of a contract who see their own affiliation alone. */
const OTHERS = ['BENEFICIARIO', 'UPC ADICIONAL', 'SEGUNDO COTIZANTE'];

/** The cause "99" takes a child out of the member's care. */
const isChildInCare = ({ edad, parentesco, codMotivo }: FamilyMemberRecord) =>
  edad < 18 && parentesco === 'HI' && Number(codMotivo) !== 99;

/** Of the contract's family, whose affiliation its holder may see. */
async function membersInCare(contract: ContractRecord, self: AffiliatedPerson) {
  const isSelf = ({ tipDoc, numDoc }: FamilyMemberRecord) =>
    documentTypeLetters(tipDoc) === self.tipoDocumento && String(numDoc) === String(self.numDoc);
  const family = (await familyOf(contract)) ?? [];
  return family
    .filter((member) => isSelf(member) || isChildInCare(member))
    .map((member) => {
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

/**
 * The signed-in member's affiliation. For a holder with children under 18 it is the choice between them, which the
 * selected contract's family makes up. Throws where the insurer's records lack the member.
 */
export async function findAffiliation(
  contract: ContractRecord,
  isBeneficiario: boolean,
): Promise<AffiliationDetailParams | RouteParams['ListaBeneficiariosMiAfiliacion']> {
  const person = await signedInPerson();
  if (!person) throw new Error('Nobody is signed in.');
  const { tipoIdentificacion: tipoDocumento, numIdentificacion: numDoc } = person.datosBasicosGenericos;
  const { data, affiliation, empleador } = await consultarAfiliacion({ tipoDocumento, numDoc });

  const { tipoUsuario = '', parentesco } =
    Number(contract.idProduct) === PREMIUM ? (ownEntry(contract, person) ?? {}) : data;
  const self: AffiliatedPerson = {
    ...{ tipoDocumento, numDoc, parentesco },
    nombre: conversionNombre(data.nombreCotizanteOBeneficiario),
    urlPhoto: photoAddress(await getValueFromAsyncStorage(constantesLocales.KEY_FOTO_USER)),
  };

  if (tipoUsuario === 'TITULAR') {
    const beneficiariosVisibles = await membersInCare(contract, self);
    if (beneficiariosVisibles.length > 1) return { beneficiariosVisibles, detalleAfiliacion: affiliation, empleador };
  } else if (!OTHERS.includes(tipoUsuario)) {
    throw new Error('The contract says nothing of the member.');
  }
  return { beneficiario: { ...self, ...affiliation, hasPAC: await consultarPac(self) }, isBeneficiario, empleador };
}
