/*
 * Greets a remembered member by name and photo and asks for the password alone, since the document
 * comes from the stored `userData`. `useSignIn` receives that document with the host's functions,
 * and `SignInFields` works on the object it returns. Two text buttons lead away: one to password
 * recovery, the other through logout to the form for another account.
 */
import { StyleSheet, TextInput } from 'react-native';

import { estilosGenerales } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { capitalizeLetters } from '@/core/requests';
import { parameter } from '@/core/store';
import { Image, Text } from '@/design-system';
import { handleLogOut } from '@/services/logout';
import { portraitUrl } from '@/services/portraits';
import type { Persona } from '@/services/types';

import { LoginButton } from './LoginButton';
import { SignInFields } from './SignInFields';
import { type SignInHost, useSignIn } from './useSignIn';

/**
 * Stands in both when there is no portrait and when the portrait fails to load.
 */
const { URL_PHOTO_DEFAULT } = constantesLocales;

interface InactivityformProps extends SignInHost {
  userData: Persona;
  /** A data URL. For members without a photo, it ends after the prefix. */
  fotoUser?: string;
  /** The initial document type of the form that opens after "Cambiar de cuenta". */
  nextType?: string;
}

/** The sign-in form for a remembered member. */
export function Inactivityform({ userData, fotoUser, nextType, ...host }: InactivityformProps) {
  // `host` is also passed on whole to `useSignIn`, so its functions have to stay in it.
  const { navigation, changeLoadingVisible } = host;
  const { tipoIdentificacion: documentType, numIdentificacion } = userData.datosBasicosGenericos;
  // The insurer sometimes sends a number instead of a string.
  const documentNumber = String(numIdentificacion);
  // Without `personaNatural` both names are undefined, and the greeting has no name.
  const { primerNombre, segundoNombre } = userData.personaNatural?.datosBasicos ?? {};
  const signIn = useSignIn('returning', { documentType, documentNumber }, host);

  // Logout receives a `replace` of its own, which adds the next document type to whichever login
  // route it opens. The loading cover is not taken away here.
  function changeAccount() {
    changeLoadingVisible(true);
    void handleLogOut({ replace: (login) => navigation.replace(login, { typeDocument: nextType }) });
  }

  // `filter(Boolean)` drops a missing second name before joining, so no stray space remains.
  // Password recovery passes on this member's document type, not `nextType`.
  return (
    <>
      <Image
        src={{ uri: portraitUrl(fotoUser) ?? URL_PHOTO_DEFAULT }}
        onErrorSource={{ uri: URL_PHOTO_DEFAULT }}
        style={styles.photo}
      />
      <Text role="heading" align="center" style={styles.greeting}>
        Hola, {capitalizeLetters([primerNombre, segundoNombre].filter(Boolean).join(' '))}
      </Text>
      {/* Tells password managers whose password this is. */}
      <TextInput readOnly aria-hidden autoComplete="username" value={documentNumber} style={styles.hidden} />
      <SignInFields signIn={signIn} label={parameter('BTN_LABEL_INACTIVITY')} />
      <LoginButton
        look="text"
        label={parameter('BTN_LABEL_FORGOT_PASSWORD')}
        onPress={() => navigation.replace('Registro', { metodo: 'OlvidarContrasena', typeDocument: documentType })}
      />
      <LoginButton look="text" label={parameter('BTN_LABEL_CHANGE_ACCOUNT')} onPress={changeAccount} />
    </>
  );
}

const styles = StyleSheet.create({
  photo: { alignSelf: 'center', width: 100, height: 100, borderRadius: 50, borderWidth: 4, borderColor: '#fff' },
  hidden: { display: 'none' },
  greeting: { ...estilosGenerales.RobotoBold, fontSize: 20, lineHeight: 26, color: '#fff' },
});
