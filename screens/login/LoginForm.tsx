/*
 * Collects the document type and number and hands them to `useSignIn`, which supplies the errors,
 * the password state and the submit action that `SignInFields` renders. The document type belongs
 * to the parent, while the number is state of this form. Two more buttons leave for "Registro"
 * without signing in.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { DocumentTypeField, type DocumentTypes, InputForm } from '@/app/forms';
import { svgIcon } from '@/app/ui';
import { parameter } from '@/core/store';

import { LoginButton } from './LoginButton';
import { fieldRules, signInFieldProps } from './signInFieldProps';
import { SignInFields } from './SignInFields';
import { type SignInHost, useSignIn } from './useSignIn';

interface LoginFormProps extends SignInHost {
  documentTypes: DocumentTypes;
  typeDocument: string;
  changeDocumentType: (code: string) => void;
}

/** The sign-in form if no member is remembered. */
export function LoginForm({ documentTypes, typeDocument, changeDocumentType, ...host }: LoginFormProps) {
  const [documentNumber, setDocumentNumber] = useState('');
  // Called again in each render, so the hook receives the type and number as they are now.
  const signIn = useSignIn('login', { documentType: typeDocument, documentNumber }, host);
  const numberField = useRef<TextInput>(null);
  const numberError = signIn.errors.documentNumber;
  // On small screens, the field may have scrolled out of view when the button is pressed.
  useEffect(() => {
    // Runs when the error changes, not on each render, so typing in the password field doesn't
    // pull the focus back here.
    if (numberError) numberField.current?.focus();
  }, [numberError]);

  // Replaces the screen at once, and takes the chosen document type along so that the member
  // needn't select it again.
  const register = (metodo: 'Registro' | 'OlvidarContrasena') =>
    host.navigation.replace('Registro', { metodo, typeDocument });

  return (
    <>
      <DocumentTypeField
        documentTypes={documentTypes}
        typeDocument={typeDocument}
        changeDocumentType={changeDocumentType}
        iconColor="#fff"
        entryDuration={500}
      />
      <InputForm
        ref={numberField}
        defaultText="Número de documento"
        autoComplete="username"
        setValueToUpdate={setDocumentNumber}
        paramsValidate={fieldRules.documentNumber}
        messageError={numberError}
        icon={svgIcon('User', '#fff')}
        entryDuration={700}
        {...signInFieldProps}
      />
      <SignInFields signIn={signIn} label={parameter('BTN_LABEL_LOGIN')} />
      <LoginButton look="outlined" label="REGISTRARME" onPress={() => register('Registro')} />
      <LoginButton look="text" label="Olvidé mi contraseña" onPress={() => register('OlvidarContrasena')} />
    </>
  );
}
