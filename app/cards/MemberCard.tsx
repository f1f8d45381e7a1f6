import type { ContractRecord } from '@/services/types';

import { ObserverContracts } from '../observers';
import { CardBeneficiario } from './CardBeneficiario';
import { usePortrait } from './usePortrait';

interface Member {
  nombre: string;
  /** In letters. */
  tipoDocumento: string;
  numDoc: string;
  /** A code, or the relationship's name. */
  parentesco?: string;
  isBeneficiario?: boolean;
  /** Nothing while the portrait has not come yet. */
  urlPhoto?: string;
}

interface MemberCardProps<Person extends Member> {
  member: Person;
  /** In place of the letters. */
  documentType?: string;
  /** The one that serves the person, if it is not the selected one. */
  contract?: ContractRecord;
  /** Told the member with the portrait, so that the next screen has it. */
  onPress?: (member: Person) => void;
  /** False where no card of the list can be pressed, and each needs all of its width. */
  keepsChevronPlace?: boolean;
}

/** A person for whom something is done, with the default portrait until theirs has come. */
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
      // Codes have one or two letters.
      isParentescoConvertido={Boolean(parentesco && parentesco.length > 2)}
      contratoSeleccionado={contract}
      keepsChevronPlace={keepsChevronPlace}
      onPress={onPress && (() => onPress({ ...member, urlPhoto }))}
    />
  );
}
