import type { ContractRecord } from '@/services/types';

import { ObserverContracts } from '../observers';
import { CardBeneficiario } from './CardBeneficiario';
import { usePortrait } from './usePortrait';

interface Member {
  nombre: string;
  /** The abbreviation, such as "CC", not the numeric code. */
  tipoDocumento: string;
  numDoc: string;
  /** A code, or the name of the relationship. */
  parentesco?: string;
  isBeneficiario?: boolean;
  urlPhoto?: string;
}

interface MemberCardProps<Person extends Member> {
  member: Person;
  /** Shown instead of `tipoDocumento`. */
  documentType?: string;
  contract?: ContractRecord;
  /** Called with the member and their portrait, so that the next screen doesn't have to load it. */
  onPress?: (member: Person) => void;
  /** Set this to false if no card in the list can be pressed, so that the text has more room. */
  keepsChevronPlace?: boolean;
}

export function MemberCard<Person extends Member>({
  member,
  documentType,
  contract = ObserverContracts.selectedContract,
  onPress,
  keepsChevronPlace,
}: MemberCardProps<Person>) {
  const { nombre, tipoDocumento, numDoc, parentesco, isBeneficiario } = member;
  const urlPhoto = usePortrait(member.urlPhoto, tipoDocumento, numDoc);
  return (
    <CardBeneficiario
      urlPhoto={urlPhoto}
      nombre={nombre}
      tipoIdentificacion={documentType ?? tipoDocumento}
      identificacion={numDoc}
      isBeneficiario={isBeneficiario}
      parentesco={parentesco}
      // Codes have one or two letters. Anything longer is the name of the relationship.
      isParentescoConvertido={Boolean(parentesco && parentesco.length > 2)}
      contratoSeleccionado={contract}
      keepsChevronPlace={keepsChevronPlace}
      onPress={onPress && (() => onPress({ ...member, urlPhoto }))}
    />
  );
}
