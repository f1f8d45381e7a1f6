import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { ButtonSelectForm, type DocumentTypeRow, InputForm, outline, SelectTiposDocumentos } from '@/app/forms';
import { parameter } from '@/core/store';

import { fieldLook } from './fieldLook';
import { LoginButton } from './LoginButton';
import { SignInFields } from './SignInFields';
import { type SignInHost, useSignIn } from './useSignIn';

const CEDULA_CIUDADANIA = 'Cédula de Ciudadanía';

function typeName(types: readonly DocumentTypeRow[], code: string): string {
  // Nearly everybody has it, so the list need not be there.
  if (types.length === 0 && code === 'CC') return CEDULA_CIUDADANIA;
  const { Label = '' } = types.find(({ Code }) => Code === code) ?? {};
  return Label.toLowerCase().includes('cedula de ciudadania') ? CEDULA_CIUDADANIA : Label;
}

interface LoginFormProps extends SignInHost {
  /** Empty until it is loaded. */
  typesDocuments: readonly DocumentTypeRow[];
  /** Answers whether it is there now. */
  loadTypesAgain: () => Promise<boolean>;
  typeDocument: string;
  changeDocumentType: (code: string) => void;
}

/** The sign-in of somebody whom the phone does not remember. */
export function LoginForm({
  typesDocuments,
  loadTypesAgain,
  typeDocument,
  changeDocumentType,
  ...host
}: LoginFormProps) {
  const [documentNumber, setDocumentNumber] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const signIn = useSignIn('login', { documentType: typeDocument, documentNumber }, host);
  const numberField = useRef<TextInput>(null);
  const numberError = signIn.errors.documentNumber;
  // On a low screen the field is out of sight when the button is pressed.
  useEffect(() => {
    if (numberError) numberField.current?.focus();
  }, [numberError]);

  const chooseType = async () => setChoosing(typesDocuments.length > 0 || (await loadTypesAgain()));
  const register = (metodo: 'Registro' | 'OlvidarContrasena') => host.navigation.replace('Registro', { metodo });

  return (
    <>
      <ButtonSelectForm
        label="Tipo de documento"
        textInput={typeName(typesDocuments, typeDocument)}
        callbak={chooseType}
        icon={outline('AddressCard', '#fff')}
        iconWidth={20}
        iconHeight={20}
        secondIcon={outline('ChevronDown')}
        entryDuration={500}
      />
      {isChoosing && (
        <SelectTiposDocumentos
          typesDocuments={typesDocuments}
          typeDocument={typeDocument}
          changeDocumentType={changeDocumentType}
          updateShow={() => setChoosing(false)}
        />
      )}
      <InputForm
        ref={numberField}
        defaultText="Número de documento"
        autoComplete="username"
        setValueToUpdate={setDocumentNumber}
        messageError={numberError}
        icon={outline('User', '#fff')}
        entryDuration={700}
        {...fieldLook}
      />
      <SignInFields signIn={signIn} label={parameter('BTN_LABEL_LOGIN')} />
      <LoginButton look="outlined" label="REGISTRARME" onPress={() => register('Registro')} />
      <LoginButton look="text" label="Olvidé mi contraseña" onPress={() => register('OlvidarContrasena')} />
    </>
  );
}
