import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { AttachedFiles, type useAttachments } from '@/app/files';
import { InputForm, onWhite } from '@/app/forms';
import { colores, Heading, leadTo, outline } from '@/app/look';
import { useParameters } from '@/app/screen';
import { Text } from '@/design-system';

import { type Contact, contactErrors, fieldInNeed } from './contact';

interface RequestFormProps {
  /** What the insurer has of the member. */
  initialContact: Contact;
  portabilidad: boolean;
  attachments: ReturnType<typeof useAttachments>;
  /** Called once the form is in order. */
  onSend: (contact: Contact) => void;
}

export function RequestForm({ initialContact, portabilidad, attachments, onSend }: RequestFormProps) {
  const parameter = useParameters();
  const [contact, setContact] = useState(initialContact);
  // Until the member has written in a field or sent the form, nothing is called wrong.
  const [reviewed, setReviewed] = useState<Partial<Record<keyof Contact, true>>>({});
  const errors = contactErrors(initialContact, contact, portabilidad);
  const cellInput = useRef<TextInput>(null);
  const mailInput = useRef<TextInput>(null);
  const fileField = useRef<View>(null);

  const field = (name: keyof Contact) => ({
    ...onWhite,
    verticalMargin: 0,
    textInput: initialContact[name],
    setValueToUpdate: (text: string) => {
      setContact({ ...contact, [name]: text });
      setReviewed({ ...reviewed, [name]: true });
    },
    validateInput: false,
    messageError: reviewed[name] ? errors[name] : '',
  });

  function send() {
    setReviewed({ celular: true, telefonoFijo: true, correoElectronico: true });
    const hasFiles = attachments.validarFiles();
    const inNeed = fieldInNeed(contact, errors, portabilidad);
    if (inNeed) leadTo((inNeed === 'celular' ? cellInput : mailInput).current);
    else if (hasFiles) onSend(contact);
    else leadTo(fileField.current);
  }

  return (
    <>
      <InputForm
        ref={cellInput}
        defaultText="Celular"
        icon={outline('Mobile', BLUE)}
        autoComplete="tel"
        {...field('celular')}
      />
      <InputForm
        defaultText="Teléfono fijo"
        optional
        icon={outline('Phone', BLUE)}
        autoComplete="tel"
        {...field('telefonoFijo')}
        // As "0" the insurer keeps that there is none.
        textInput={initialContact.telefonoFijo.replace(/^0$/, '')}
      />
      <InputForm
        ref={mailInput}
        defaultText="Correo electrónico"
        icon={outline('Envelope', BLUE)}
        autoComplete="email"
        {...field('correoElectronico')}
      />
      <View>
        <Heading>Adjunta tu orden médica</Heading>
        <Text>{parameter('MSG_ADJUNTAR_ORDEN_MEDICA')}</Text>
      </View>
      <AttachedFiles ref={fileField} attachments={attachments} hint={parameter('MSG_FORMAT_VALIDATE')} />
      <ButtonPersonalized title="ENVIAR" onPress={send} />
    </>
  );
}

const BLUE = colores.coloresPrimarios.azulArvelia4;
