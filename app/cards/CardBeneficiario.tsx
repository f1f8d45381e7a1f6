/*
 * Shows a person as a card with portrait, name, document and relationship, from either of two
 * shapes of props. `CardBeneficiario` picks the variant: one uses the photo and contract it is
 * given, the other gets its portrait from `usePortrait` and its contract from `ObserverContracts`.
 * Both convert their data to texts and leave the layout to `PersonCard`.
 */
import { useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { modificarNombre } from '@/core/requests';
import { obtenerParentesco } from '@/services/labels';
import { portraitUrl } from '@/services/portraits';
import type { ContractRecord } from '@/services/types';

import { ObserverContracts } from '../observers';
import { PersonCard } from './PersonCard';
import { documentText, relationshipText } from './personTexts';
import { usePortrait } from './usePortrait';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface GivenPhotoCardProps {
  urlPhoto?: unknown;
  nombre: string;
  /** An abbreviation, such as "CC", or a numeric code. */
  tipoIdentificacion: string | number;
  identificacion: string | number;
  isBeneficiario?: boolean;
  /** A code or, with `isParentescoConvertido`, the name of the relationship. */
  parentesco?: string;
  isParentescoConvertido?: boolean;
  contratoSeleccionado?: ContractRecord;
  onPress?: () => void;
  keepsChevronPlace?: boolean;
}

interface PortraitCardProps {
  beneficiario: {
    nombre: string;
    /** A code of one or two letters. Anything longer is shown unchanged. */
    parentesco?: string | null;
    numDoc: string | number;
    tipoDocumento: string;
    photoUrl?: string;
  };
  isBeneficiario?: boolean;
  onPress?: () => void;
  /** Set this for names that start with the surnames. */
  formatearNombre?: boolean;
}

export type CardBeneficiarioProps = GivenPhotoCardProps | PortraitCardProps;

/** If you pass a `beneficiario`, the card fetches their portrait itself. */
export function CardBeneficiario(props: CardBeneficiarioProps) {
  // Tests whether the key exists, not its value, so callers must leave `beneficiario` out entirely
  // to get the other variant.
  if (!('beneficiario' in props)) return <GivenPhotoCard {...props} />;
  const { tipoDocumento, numDoc } = props.beneficiario;
  // A different document remounts the card, so neither the contract nor any portrait state carries
  // over from the previous person.
  return <PortraitCard key={`${tipoDocumento} ${numDoc}`} {...props} />;
}

function GivenPhotoCard({
  urlPhoto,
  nombre,
  tipoIdentificacion,
  identificacion,
  isBeneficiario,
  parentesco = '',
  isParentescoConvertido,
  contratoSeleccionado,
  onPress,
  keepsChevronPlace = true,
}: GivenPhotoCardProps) {
  // An empty relationship skips the lookup, and so does one that the caller has already converted.
  const relationship = relationshipText(
    parentesco && !isParentescoConvertido ? obtenerParentesco(parentesco) : parentesco,
    contratoSeleccionado,
  );
  // If `portraitUrl` gives null or undefined, the default photo is used. `trim` removes the space
  // left after "Beneficiario" when the relationship is empty.
  return (
    <PersonCard
      photo={portraitUrl(urlPhoto) ?? URL_PHOTO_DEFAULT}
      name={modificarNombre(nombre)}
      document={documentText(tipoIdentificacion, identificacion)}
      relationship={isBeneficiario ? `Beneficiario ${relationship}`.trim() : relationship}
      {...{ onPress, keepsChevronPlace }}
    />
  );
}

function PortraitCard({ beneficiario, isBeneficiario, onPress, formatearNombre }: PortraitCardProps) {
  const { nombre, parentesco, numDoc, tipoDocumento, photoUrl } = beneficiario;
  // Read once, on mount. Selecting another contract later does not change a card that is already
  // on screen.
  const [contract] = useState(ObserverContracts.selectedContract);
  // "CO" is looked up as a code, while "Hijo" passes unchanged. Null, undefined and an empty text
  // match neither length and skip the lookup, too.
  const isCode = parentesco?.length === 1 || parentesco?.length === 2;
  const relationship = relationshipText(isCode ? obtenerParentesco(parentesco) : parentesco, contract);
  return (
    <PersonCard
      photo={usePortrait(portraitUrl(photoUrl), tipoDocumento, numDoc)}
      name={formatearNombre ? modificarNombre(nombre) : nombre}
      document={documentText(tipoDocumento, numDoc)}
      relationship={isBeneficiario ? `Beneficiario ${relationship}` : relationship}
      onPress={onPress}
    />
  );
}
