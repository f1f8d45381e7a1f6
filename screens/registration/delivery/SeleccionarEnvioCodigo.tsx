/*
 * Lets the member pick the phone or the e-mail address for the confirmation code and passes the
 * choice on as two opposite flags. Continuing turns on the loading state, checks the network,
 * saves the contacts and only then replaces the route. Going back leads to sign-in or to the
 * registration form, with the document details handed back. The help link opens its phone numbers
 * in the same message dialog that the network check uses.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized, LinkButton } from '@/app/buttons';
import { ModalGeneral } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { useBackButton, useMessage, useParameters } from '@/app/screen';
import {
  colores,
  column,
  GeneralStatusBarColor,
  HeaderGeneral,
  isTallWindow,
  Loading,
  RadioRow,
  ScreenContent,
} from '@/app/ui';
import { saveEmailAndPhoneUserWithAsteriks } from '@/core/requests';
import { GlobalData } from '@/core/store';
import { Text } from '@/design-system';

import { flowTitles } from '../flowTitles';
import { LlamarTrabenza } from './LlamarTrabenza';

/** The next screen requests the code. */
export function SeleccionarEnvioCodigo({ navigation, route: { params } }: ScreenProps<'SeleccionarEnvioCodigo'>) {
  const parameter = useParameters();
  const { message, showMessage, requireNetwork } = useMessage();
  // The phone comes first if there is one; an empty `movil` starts the choice at e-mail.
  const [methodContactIsPhone, setMethodContactIsPhone] = useState(Boolean(params.movil));
  const [isLoading, setLoading] = useState(false);
  // The text marks its bold part with two `$` signs: "Choose $phone or e-mail$ now" gives "Choose
  // ", "phone or e-mail" and " now". The middle part also names the radio group for screen
  // readers, so a changed text must keep both signs.
  const [before, contacts, after] = parameter('TXT_DESC_COD_CONFIRMACION').split('$');

  function back() {
    const { documentType: typeDocument, documentNumber: numeroDocumento } = params;
    if (params.back === 'Login') return navigation.replace('Login', { typeDocument });
    // The registration form knows two flows here: whatever is not "Registro" goes back as
    // "OlvidarContrasena".
    const metodo = params.metodo === 'Registro' ? 'Registro' : 'OlvidarContrasena';
    navigation.replace('Registro', { metodo, typeDocument, numeroDocumento });
  }
  // The header's close button uses the same function, so both ways out lead to the same screen.
  useBackButton(back);

  async function continuar() {
    // Set before the first `await`, so the button is disabled while the network is checked. It is
    // reset only when offline, because otherwise this screen is replaced.
    setLoading(true);
    if (!(await requireNetwork())) return setLoading(false);
    saveEmailAndPhoneUserWithAsteriks(params);
    const channel = { methodContactMovil: methodContactIsPhone, methodContactMail: !methodContactIsPhone };
    // The channel is spread last in both objects, so it overrides the flags that came with the
    // parameters. Choosing the phone gives `methodContactMovil: true` and `methodContactMail:
    // false` in each.
    navigation.replace('IngresarCodigoConfirmacion', { ...params, ...channel, data: { ...params.data, ...channel } });
  }

  // One boolean serves both rows, so checking one unchecks the other.
  const choice = (contact: string, isPhone: boolean) => {
    const isChecked = methodContactIsPhone === isPhone;
    return (
      <RadioRow
        isChecked={isChecked}
        onPress={() => setMethodContactIsPhone(isPhone)}
        style={[styles.choice, isChecked && styles.checked]}
        ringStyle={styles.ring}
      >
        <Text bold style={[styles.contact, isChecked && styles.blue]}>
          {contact}
        </Text>
      </RadioRow>
    );
  };

  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={flowTitles[params.metodo]} isVisibleBack isVisibleClose onPressClose={back} />
      <ScreenContent contentContainerStyle={styles.content}>
        <Text style={styles.text}>
          {before}
          <Text bold style={styles.text}>
            {contacts}
          </Text>
          {after}
        </Text>
        <View role="radiogroup" aria-label={contacts} style={styles.choices}>
          {params.movil ? choice(params.movil, true) : null}
          {params.eMail ? choice(params.eMail, false) : null}
        </View>
        <LinkButton
          label="Ayuda para ingresar a la oficina virtual"
          onPress={() =>
            showMessage('llamarTrabenza', undefined, {
              children: <LlamarTrabenza stringConstants={GlobalData.StringConstants} />,
            })
          }
          labelStyle={textSize}
        />
        <ButtonPersonalized
          testID="btn_registro_continuar"
          title="continuar"
          disabled={isLoading}
          onPress={() => continuar()}
        />
      </ScreenContent>
      {isLoading && <Loading />}
      <ModalGeneral {...message} messageButtonDefault="ACEPTAR" />
    </>
  );
}

const { azulArvelia1, azulArvelia4 } = colores.coloresPrimarios;

/**
 * Shared by the text, the contacts and the help link, so that their font size and line height
 * change together.
 */
const textSize = isTallWindow ? { fontSize: 22, lineHeight: 31 } : { fontSize: 18, lineHeight: 26 };

const styles = StyleSheet.create({
  content: {
    ...column,
    gap: isTallWindow ? 28 : 20,
    paddingHorizontal: 24,
    paddingVertical: isTallWindow ? 40 : 24,
  },
  text: { ...textSize, color: colores.gris.grisOscuro1 },
  choices: { gap: 12 },
  choice: {
    minHeight: 68,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colores.gris.grisClaro1,
    backgroundColor: colores.blanco.blanco100,
  },
  checked: { borderColor: azulArvelia4 },
  ring: { width: 26, height: 26, borderRadius: 13 },
  // Without `minWidth`, browsers would not wrap a long e-mail address.
  contact: { flex: 1, minWidth: 0, ...textSize, color: colores.gris.grisOscuro2 },
  blue: { color: azulArvelia1 },
});
