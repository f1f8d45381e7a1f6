import { CardBeneficiario, usePortrait } from '@/app/cards';
import { ObserverContracts } from '@/app/observers';
import type { ChosenMember } from '@/app/routes';

interface MemberCardProps {
  member: ChosenMember;
  /** In place of the letters. */
  documentType?: string;
  /** Told the member with the portrait, so that the next screen has it. */
  onPress?: (member: ChosenMember) => void;
}

/** A person for whom authorizations are asked or looked up. */
export function MemberCard({ member, documentType, onPress }: MemberCardProps) {
  const urlPhoto = usePortrait(member.urlPhoto, member.tipoDocumento, member.numDoc);
  return (
    <CardBeneficiario
      urlPhoto={urlPhoto}
      nombre={member.nombre}
      tipoIdentificacion={documentType ?? member.tipoDocumento}
      identificacion={member.numDoc}
      isBeneficiario={member.isBeneficiario}
      parentesco={member.parentesco}
      contratoSeleccionado={ObserverContracts.selectedContract}
      onPress={onPress && (() => onPress({ ...member, urlPhoto }))}
    />
  );
}
