import { CardBeneficiario, usePortrait } from '@/app/cards';
import { ObserverContracts } from '@/app/observers';
import type { AffiliatedPerson } from '@/app/routes';
import type { ContractRecord } from '@/services/types';

interface AffiliatedCardProps {
  person: AffiliatedPerson;
  isBeneficiario?: boolean;
  /** By which the person is covered; the selected one if not given. */
  contract?: ContractRecord;
  onPress?: () => void;
}

/** A person with their portrait, or the default one until it has come. */
export function AffiliatedCard({
  person,
  isBeneficiario,
  contract = ObserverContracts.selectedContract,
  onPress,
}: AffiliatedCardProps) {
  const { nombre, tipoDocumento, numDoc, parentesco = '', urlPhoto } = person;
  return (
    <CardBeneficiario
      urlPhoto={usePortrait(urlPhoto, tipoDocumento, numDoc)}
      nombre={nombre}
      tipoIdentificacion={tipoDocumento}
      identificacion={numDoc}
      isBeneficiario={isBeneficiario}
      parentesco={parentesco}
      // Codes have one or two letters.
      isParentescoConvertido={parentesco.length > 2}
      contratoSeleccionado={contract}
      onPress={onPress}
    />
  );
}
