/*
 * Shows the form for the one-time code in the sign-up, recovery and sign-in flows, with the title
 * and button chosen by `metodo`. `useCodeEntry` holds the code, its error and the state of the
 * requests, and this component turns them into what is visible: the message and form disappear
 * while work is running, and the message also gives way to the offer to register the phone. Button
 * and form both submit through `verify`, and the link requests another code. The countdown is kept
 * here, because it affects nothing but that link.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized, LinkButton, PhoneButton } from '@/app/buttons';
import { FieldMessage } from '@/app/forms';
import type { ScreenProps } from '@/app/routes';
import { useBackButton, useParameters } from '@/app/screen';
import { CodeVerificationForm, Counter } from '@/app/security';
import { colores, column, GeneralStatusBarColor, HeaderGeneral, isTallWindow, Loading, ScreenContent } from '@/app/ui';
import { Text, VariantText } from '@/design-system';

import { flowTitles } from '../flowTitles';
import { useCodeEntry } from './useCodeEntry';

const buttonLabels = {
  Registro: 'REGISTRARME',
  OlvidarContrasena: 'RECUPERAR CONTRASEÑA',
  Login: 'INICIAR SESIÓN',
};

export function IngresarCodigoConfirmacion({ navigation, route }: ScreenProps<'IngresarCodigoConfirmacion'>) {
  const { params } = route;
  const errorId = useId();
  const parameter = useParameters();
  const entry = useCodeEntry(navigation, params);
  // React calls the passed function on the first render and keeps the result, so rendering again
  // does not restart the countdown.
  const [openedAt] = useState(Date.now);
  // Nothing sets this back to true. Once the first countdown has ended, the link no longer waits.
  const [isCounting, setCounting] = useState(true);
  // The countdown only delays a second code, not the first one.
  const mustWait = isCounting && entry.isSent;

  // A channel that was not selected gives a falsy entry, which is filtered out below. With both
  // selected, the heading has two lines, the phone first.
  const channels = [
    params.methodContactMovil && 'Revisa tu celular',
    params.methodContactMail && 'Revisa tu correo electrónico',
  ];
  // `isSent` is also false if the response was lost. The code may still arrive in that case.
  const [heading, text] = entry.isSent
    ? [channels.filter(Boolean).join('\n'), parameter('MSG_CHECK_CODE_BODY')]
    : ['No pudimos confirmar el envío', 'Si el código te llega, ingrésalo aquí. Si no, solicítalo nuevamente.'];

  // Hands over the parameters unchanged, so the choice of the channel can be made again with the
  // same data. The header and the back button of the phone share this.
  const back = () => navigation.replace('SeleccionarEnvioCodigo', params);
  useBackButton(back);

  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral
        title={flowTitles[params.metodo]}
        isVisibleBack
        isVisibleClose
        onPressBack={back}
        onPressClose={() => navigation.replace('Login', { typeDocument: params.documentType })}
      />
      <ScreenContent style={styles.ground} contentContainerStyle={styles.content}>
        <View style={styles.form}>
          {!entry.isCovered && !entry.isOffering && (
            // Without `collapsable={false}`, Android would remove this view, and not announce the text.
            <View aria-live="polite" collapsable={false} style={styles.message}>
              <Text role="heading" aria-level={2} variant={VariantText.h2} bold style={styles.heading}>
                {heading}
              </Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          )}
          <View>
            {!entry.isCovered && (
              <CodeVerificationForm
                numberOfInputs={6}
                updateValue={entry.changeCode}
                submit={entry.verify}
                errorId={errorId}
              />
            )}
            <FieldMessage id={errorId} error={entry.errorCodigo ?? ''} color={colores.coloresDeServicio.rojoError} />
          </View>
          <View style={styles.again}>
            {entry.isSent && <Counter startedAt={openedAt} disablePresentCode={() => setCounting(false)} />}
            <LinkButton
              label={parameter('MSG_NO_RECEICE_CODE_CONFIRMATION')}
              disabled={mustWait}
              onPress={entry.requestCode}
              labelStyle={size}
            />
          </View>
          <ButtonPersonalized
            testID="btn_registro_registrar"
            title={buttonLabels[params.metodo]}
            disabled={entry.isCovered}
            onPress={() => entry.verify()}
          />
        </View>
        {params.metodo === 'Login' && <PhoneButton />}
      </ScreenContent>
      {entry.isCovered && <Loading />}
      {entry.notices}
    </>
  );
}

/**
 * Has to stand before `styles`, which spreads it while the module loads. The component reads it
 * later, when it renders.
 */
const size = isTallWindow ? { fontSize: 20, lineHeight: 28 } : { fontSize: 16, lineHeight: 22 };

const styles = StyleSheet.create({
  ground: { backgroundColor: colores.blanco.blanco100 },
  content: { flexGrow: 1 },
  form: {
    ...column,
    gap: isTallWindow ? 24 : 12,
    paddingHorizontal: 24,
    paddingVertical: isTallWindow ? 40 : 16,
  },
  message: { gap: 4 },
  again: { gap: 4 },
  heading: { color: colores.coloresPrimarios.azulArvelia1 },
  text: { ...size, color: colores.gris.grisOscuro1 },
});
