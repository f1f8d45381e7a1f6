/*
 * Shows the chosen document type by name and opens the list of types when pressed. The caller
 * holds the chosen code and the loaded list, and only the open state lives here. A press with an
 * empty list first waits for `loadAgain`, and its result decides whether the chooser opens.
 */
import { useState } from 'react';

import { constantesLocales } from '@/core/constants';
import type { DocumentTypeRow } from '@/services/documentTypes';

import { svgIcon } from '../ui';
import { ButtonSelectForm, type ButtonSelectFormProps } from './ButtonSelectForm';
import type { FieldColors } from './fieldColors';
import { SelectTiposDocumentos } from './SelectTiposDocumentos';
import type { DocumentTypes } from './useDocumentTypes';

const { CEDULA_CIUDADANIA } = constantesLocales;

function typeName(types: readonly DocumentTypeRow[], code: string): string {
  // Most members have this type, so its name is built in and shows even before the list has loaded.
  if (types.length === 0 && code === 'CC') return CEDULA_CIUDADANIA;
  // A code that is not in the list gives an empty string, so the field shows no value.
  const { Label = '' } = types.find(({ Code }) => Code === code) ?? {};
  // Any label containing this phrase, in upper or lower case, is shown as the built-in name. The
  // text therefore stays the same when the list arrives after the built-in name was shown.
  return Label.toLowerCase().includes('cedula de ciudadania') ? CEDULA_CIUDADANIA : Label;
}

interface DocumentTypeFieldProps
  extends
    FieldColors,
    Pick<ButtonSelectFormProps, 'ref' | 'entryDuration' | 'messageError' | 'iconWidth' | 'iconHeight'> {
  documentTypes: DocumentTypes;
  typeDocument: string;
  changeDocumentType: (code: string) => void;
  iconColor: string;
}

export function DocumentTypeField({
  documentTypes: { list, loadAgain },
  typeDocument,
  changeDocumentType,
  iconColor,
  ...look
}: DocumentTypeFieldProps) {
  const [isChoosing, setChoosing] = useState(false);
  // `look` is spread last, so an `iconWidth` or `iconHeight` from the caller replaces the 20 set
  // here.
  return (
    <>
      <ButtonSelectForm
        label="Tipo de documento"
        textInput={typeName(list, typeDocument)}
        isChoosing={isChoosing}
        callbak={async () => setChoosing(list.length > 0 || (await loadAgain()))}
        icon={svgIcon('AddressCard', iconColor)}
        iconWidth={20}
        iconHeight={20}
        secondIcon={svgIcon('ChevronDown')}
        {...look}
      />
      {isChoosing && (
        <SelectTiposDocumentos
          typesDocuments={list}
          typeDocument={typeDocument}
          changeDocumentType={changeDocumentType}
          updateShow={() => setChoosing(false)}
        />
      )}
    </>
  );
}
