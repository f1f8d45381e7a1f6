/*
 * Form for the contact data and the medical order of an authorization request. It keeps the edited
 * contact in its own state and derives the errors from it on each render, while the attachments
 * belong to the parent. Sending checks the files and the fields, and passes the contact on only if
 * nothing needs correcting.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { AttachedFiles, type useAttachments } from '@/app/files';
import { fieldColorsOnWhite, InputForm, useFields } from '@/app/forms';
import { useParameters } from '@/app/screen';
import { colores, Heading, svgIcon } from '@/app/ui';
import { Text } from '@/design-system';

import { type Contact, contactErrors, fieldToCorrect } from './contact';

interface RequestFormProps {
  /**
   * Read into the state on the first render only, so the parent has to wait for the person's data
   * before it renders the form.
   */
  initialContact: Contact;
  portabilidad: boolean;
  attachments: ReturnType<typeof useAttachments>;
  onSend: (contact: Contact) => void;
}

export function RequestForm({ initialContact, portabilidad, attachments, onSend }: RequestFormProps) {
  const parameter = useParameters();
  const [contact, setContact] = useState(initialContact);
  const errors = contactErrors(initialContact, contact, portabilidad);
  // The files get an entry without an error text, so that they can be focused by name like the
  // fields.
  const { field, fieldRef, markTouched, validateForm } = useFields({ ...errors, files: '' });

  // textInput stays at the initial value while edits go to contact. The landline overrides it
  // after the spread, so a recorded "0" appears blank, although contact keeps "0" until the member
  // types.
  const textField = (name: keyof Contact) => ({
    ...fieldColorsOnWhite,
    ...field(name),
    verticalMargin: 0,
    textInput: initialContact[name],
    // Updates from the last state, so that two fields filled in together, as by autofill, do not
    // overwrite each other.
    setValueToUpdate: (text: string) => {
      setContact((last) => ({ ...last, [name]: text }));
      markTouched(name);
    },
    validateInput: false,
  });

  function send() {
    // The files are checked even if a field is wrong, but a field to correct takes precedence.
    // With valid fields and no valid files, validateForm receives 'files'; with nothing to
    // correct, null.
    const missing = attachments.validarFiles() ? null : 'files';
    if (validateForm(fieldToCorrect(contact, errors, portabilidad) ?? missing)) onSend(contact);
  }

  return (
    <>
      <InputForm defaultText="Celular" icon={svgIcon('Mobile', BLUE)} autoComplete="tel" {...textField('celular')} />
      <InputForm
        defaultText="Teléfono fijo"
        optional
        icon={svgIcon('Phone', BLUE)}
        autoComplete="tel"
        {...textField('telefonoFijo')}
        // The insurer records a missing landline as "0".
        textInput={initialContact.telefonoFijo.replace(/^0$/, '')}
      />
      <InputForm
        defaultText="Correo electrónico"
        icon={svgIcon('Envelope', BLUE)}
        autoComplete="email"
        {...textField('correoElectronico')}
      />
      <View>
        <Heading>Adjunta tu orden médica</Heading>
        <Text>{parameter('MSG_ADJUNTAR_ORDEN_MEDICA')}</Text>
      </View>
      <AttachedFiles ref={fieldRef('files')} attachments={attachments} hint={parameter('MSG_FORMAT_VALIDATE')} />
      <ButtonPersonalized title="ENVIAR" onPress={send} />
    </>
  );
}

/**
 * May stand below the component, because it is read only when the form renders, after the module
 * has loaded.
 */
const BLUE = colores.coloresPrimarios.azulArvelia4;
