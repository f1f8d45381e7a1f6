/*
 * Shows the form for a person's basic data and supporting files. The recorded values stay as they
 * were when the form opened, and the typed ones change with each input. Errors are worked out from
 * both on each render and reach the fields through `useFields`. On saving, only the list of
 * differences is handed to `onSave`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AttachedFiles, type useAttachments } from '@/app/files';
import {
  DocumentTypeField,
  type DocumentTypes,
  fieldColorsOnWhite,
  InputForm,
  requiredError,
  useFields,
} from '@/app/forms';
import { useParameters } from '@/app/screen';
import { colores, Heading } from '@/app/ui';
import { Text } from '@/design-system';
import type { Persona } from '@/services/types';

import { iconFieldProps } from '../iconFieldProps';
import { SaveButton } from '../SaveButton';
import { type BasicData, basicDataErrors, basicDataOf, type BasicField, changeList, hasLetters } from './basicData';
import { BirthDateField } from './BirthDateField';
import { GenderField } from './GenderField';

interface BasicDataFormProps {
  person: Persona;
  documentTypes: DocumentTypes;
  attachments: ReturnType<typeof useAttachments>;
  requireNetwork: () => Promise<boolean>;
  onSave: (changes: string) => Promise<void>;
}

export function BasicDataForm({ person, documentTypes, attachments, requireNetwork, onSave }: BasicDataFormProps) {
  const parameter = useParameters();
  // The initializer runs once, so a later change of `person` doesn't reach the open form. Another
  // person needs a new mount.
  const [recorded] = useState(() => basicDataOf(person));
  const [typed, setTyped] = useState(recorded);
  // Looks at the first file only. Without one, the error under `papers` counts like that of any
  // other field.
  const papers = requiredError(attachments.files[0]?.fileName);
  const { field, fieldRef, markTouched, validateForm } = useFields({ ...basicDataErrors(recorded, typed), papers });

  // Builds on the latest state, so that two changes before the next render don't undo each other.
  const change = (changes: Partial<BasicData>) => setTyped((last) => ({ ...last, ...changes }));
  // Gathers the props that the five text inputs share. The name serves as the key for the value,
  // the error and the change, so it must be a key of `BasicData`.
  const textField = (name: BasicField, defaultText: string) => ({
    ...iconFieldProps('User'),
    ...field(name),
    defaultText,
    textInput: typed[name],
    setValueToUpdate: (text: string) => {
      change({ [name]: text });
      // A text field is marked as touched with each change. The pickers for type, date and gender
      // only call `change` here.
      markTouched(name);
    },
  });

  return (
    <>
      <DocumentTypeField
        {...fieldColorsOnWhite}
        {...field('TIPDOC')}
        documentTypes={documentTypes}
        typeDocument={typed.TIPDOC}
        changeDocumentType={(TIPDOC) => change({ TIPDOC })}
        iconColor={colores.coloresPrimarios.azulArvelia4}
        iconWidth={24}
        iconHeight={24}
      />
      <InputForm inputMode={hasLetters(typed) ? 'text' : 'numeric'} {...textField('NUMDOC', 'Número de documento')} />
      <InputForm autoComplete="given-name" {...textField('PRIMNOMBRE', 'Primer nombre')} />
      <InputForm autoComplete="additional-name" optional {...textField('SEGNOMBRE', 'Segundo nombre')} />
      <InputForm autoComplete="family-name" {...textField('PRIMAPELLIDO', 'Primer apellido')} />
      <InputForm autoComplete="family-name" optional {...textField('SEGAPELLIDO', 'Segundo apellido')} />
      <BirthDateField
        {...field('FENACIMIENTO')}
        value={typed.FENACIMIENTO}
        onChange={(FENACIMIENTO) => change({ FENACIMIENTO })}
      />
      <GenderField {...field('GENERO')} value={typed.GENERO} onChange={(GENERO) => change({ GENERO })} />
      <View>
        <Heading>Archivos de soporte</Heading>
        <Text>{parameter('MSG_ADJUNTAR_ARCHIVO_EDITAR_BASICOS')}</Text>
      </View>
      <AttachedFiles
        ref={fieldRef('papers')}
        attachments={attachments}
        hint={parameter('MSG_FORMAT_VALIDATE_EDITAR_BASICOS')}
      />
      <SaveButton
        requireNetwork={requireNetwork}
        validateForm={() => {
          // The result of this call isn't used. What blocks saving is the `papers` error, which
          // `validateForm` sees.
          attachments.validarFiles();
          return validateForm();
        }}
        onSave={() => onSave(changeList(recorded, typed))}
      />
    </>
  );
}
