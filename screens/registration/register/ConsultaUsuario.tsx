/*
 * Keeps the typed values in state and derives the error messages from them on each render, so no
 * message can outlast its cause. Until the first submission, only problems in fields already
 * touched are passed down; afterwards, the full set is. `submit` requires a network, then either
 * focuses the first invalid field or hands the values to `continuarProceso`. The document type,
 * its list and the expression for the strength belong to the parent. Sign-up adds the consent
 * checkbox and its rule.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { openURLButton } from '@/app/cards';
import {
  CheckBoxRow,
  DocumentTypeField,
  type DocumentTypes,
  eyeIcons,
  fieldColorsOnWhite,
  FieldMessage,
  InputForm,
  type RuleSet,
  Validator,
} from '@/app/forms';
import {
  findPasswordError,
  FortalezaContrasenaValidador,
  notRated,
  PasswordRequirements,
  rateStrength,
} from '@/app/password';
import { useBusy, useParameters } from '@/app/screen';
import { colores, column, svgIcon } from '@/app/ui';
import { GlobalData } from '@/core/store';

import type { NewPassword } from './fetchCodeDelivery';

interface ConsultaUsuarioProps {
  isSignUp: boolean;
  documentType: string;
  changeDocumentType: (code: string) => void;
  numeroDocumento?: string;
  documentTypes: DocumentTypes;
  /** The regular expression for `rateStrength`. */
  regex: string;
  /**
   * `submit` stops without a message of its own if this resolves to false, so the implementation
   * has to tell the member.
   */
  requireNetwork: () => Promise<boolean>;
  showRules: () => void;
  continuarProceso: (account: NewPassword) => Promise<void>;
}

/**
 * Shared by the field's own validation and by `errors`, so that both apply the same limit: 20
 * characters pass and 21 fail.
 */
const numberRules = { required: true, maxlength: 20 };
const firstError = (value: unknown, rules: RuleSet) => Validator.validate(value, rules).errorMessage;

/** Asks for the member's document and a new password. */
export function ConsultaUsuario({
  isSignUp,
  documentType,
  changeDocumentType,
  numeroDocumento = '',
  documentTypes,
  regex,
  requireNetwork,
  showRules,
  continuarProceso,
}: ConsultaUsuarioProps) {
  const parameter = useParameters(GlobalData.StringConstants);
  // The prop only gives the initial value; a later change of it doesn't overwrite what the member
  // has typed.
  const [documentNumber, setDocumentNumber] = useState(numeroDocumento);
  // Undefined until the member types something.
  const [typedPassword, setPassword] = useState<string>();
  const [typedConfirmation, setConfirmation] = useState<string>();
  const [checkTerminos, setCheckTerminos] = useState(false);
  const [strength, setStrength] = useState(notRated);
  const [isSubmitted, setSubmitted] = useState(false);
  const numberField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  const confirmationField = useRef<TextInput>(null);
  const { run } = useBusy();

  const contrasena = typedPassword ?? '';
  const confirmacion = typedConfirmation ?? '';
  // An empty string means valid, and `submit` relies on that. In password recovery the checkbox
  // isn't rendered, so its error is fixed to an empty string; otherwise it would block the form
  // with nothing to tick.
  const errors = {
    documentNumber: firstError(documentNumber, numberRules),
    contrasena: findPasswordError(contrasena),
    confirmacion: firstError(confirmacion, { required: true, confirm_password: contrasena }),
    checkTerminos: isSignUp ? firstError(checkTerminos, { check: true }) : '',
  };
  // An untouched field shows nothing, even though it is invalid. For the confirmation, undefined
  // gives no message, a cleared field gives 'Campo requerido', and other text gives the result of
  // the comparison with the password. The document number and the checkbox have no entry, so their
  // messages from here wait for the submission.
  const whileTyping = {
    contrasena: typedPassword === undefined ? '' : errors.contrasena,
    confirmacion: typedConfirmation === '' ? 'Campo requerido' : typedConfirmation && errors.confirmacion,
  };
  // The switch is permanent: once submitted, messages still follow each change, but untouched
  // fields are included too.
  const shown: Partial<typeof errors> = isSubmitted ? errors : whileTyping;

  // If `rateStrength` returns null or undefined, the last rating stays on display. The updater
  // form reads the latest state rather than the one from this render.
  function changePassword(text: string) {
    setPassword(text);
    setStrength((last) => rateStrength(text, regex) ?? last);
  }

  async function submit() {
    // Stopping before `setSubmitted` means that an attempt without a network doesn't turn on the
    // full set of errors.
    if (!(await requireNetwork())) return;
    // This doesn't change `errors` within the running call, which holds the values from the render
    // that created this function. The checks that follow can therefore use it at once. Their order
    // matches the order of the fields on the screen; an unticked checkbox gets no focus, only its
    // message.
    setSubmitted(true);
    // The first invalid field may have scrolled out of view when the button is pressed.
    if (errors.documentNumber) numberField.current?.focus();
    else if (errors.contrasena) passwordField.current?.focus();
    else if (errors.confirmacion) confirmationField.current?.focus();
    else if (!errors.checkTerminos) {
      // The number is trimmed here, so ' 77 ' is sent as '77'. The password goes on exactly as
      // typed, because spaces in it may be intended.
      await continuarProceso({ documentType, documentNumber: documentNumber.trim(), contrasena });
    }
  }

  return (
    <View style={styles.form}>
      <DocumentTypeField
        documentTypes={documentTypes}
        typeDocument={documentType}
        changeDocumentType={changeDocumentType}
        iconColor={BLUE}
        {...fieldColorsOnWhite}
      />
      <InputForm
        ref={numberField}
        defaultText="Número de documento"
        textInput={numeroDocumento}
        autoComplete="username"
        setValueToUpdate={setDocumentNumber}
        paramsValidate={numberRules}
        messageError={shown.documentNumber}
        icon={svgIcon('User', BLUE)}
        verticalMargin={0}
        {...fieldColorsOnWhite}
      />
      <InputForm
        ref={passwordField}
        defaultText={isSignUp ? 'Contraseña' : 'Asigna nueva contraseña'}
        setValueToUpdate={changePassword}
        messageError={shown.contrasena}
        {...passwordFieldProps}
      />
      <PasswordRequirements passwordString={contrasena} />
      <InputForm
        ref={confirmationField}
        defaultText="Confirmación contraseña"
        setValueToUpdate={setConfirmation}
        messageError={shown.confirmacion}
        {...passwordFieldProps}
      />
      <FortalezaContrasenaValidador openModalFortalezaContrasena={showRules} {...strength} />
      {isSignUp && (
        <View>
          <CheckBoxRow
            label={parameter('MSG_ACEPTO_POLITICAS_PROTECCION_DATOS')}
            isChecked={checkTerminos}
            onPress={() => setCheckTerminos(!checkTerminos)}
            onPressLabel={() => openURLButton(parameter('PDF_ACEPTO_POLITICAS_DATOS'))}
          />
          <FieldMessage
            id="checkTerminos"
            error={shown.checkTerminos ?? ''}
            color={fieldColorsOnWhite.colorErrorText}
          />
        </View>
      )}
      <ButtonPersonalized title="continuar" testID="btn_registro_continuar" onPress={() => run(submit)} />
    </View>
  );
}

/**
 * Declared after the component, which works because the component reads it only when it renders,
 * after the module has been evaluated.
 */
const BLUE = colores.coloresPrimarios.azulArvelia2;

/**
 * Shared by both password fields. `validateInput` is false because their messages come from
 * `shown`; the confirmation in particular depends on the other field. `as const` keeps
 * 'new-password' a literal type instead of widening it to string.
 */
const passwordFieldProps = {
  autoComplete: 'new-password',
  secureText: true,
  contextMenuHidden: true,
  validateInput: false,
  icon: svgIcon('Lock', BLUE),
  verticalMargin: 0,
  ...eyeIcons,
  ...fieldColorsOnWhite,
} as const;

const styles = StyleSheet.create({
  form: { ...column, gap: 14, paddingHorizontal: 20, paddingVertical: 14 },
});
