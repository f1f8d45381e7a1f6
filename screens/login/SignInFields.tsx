/*
 * Renders the part of the form that deals with the password: the field, the biometric controls,
 * the submit button and any open notices. It holds no state, because everything comes from the
 * `useSignIn` result that the parent passes in.
 */
import { StyleSheet, View } from 'react-native';

import { eyeIcons, InputForm } from '@/app/forms';
import { svgIcon } from '@/app/ui';

import { LoginButton } from './LoginButton';
import { fieldRules, signInFieldProps } from './signInFieldProps';
import type { useSignIn } from './useSignIn';

interface SignInFieldsProps {
  signIn: ReturnType<typeof useSignIn>;
  label: string;
}

export function SignInFields({ signIn, label }: SignInFieldsProps) {
  // A changed `passwordFieldKey` makes React mount a new password field, which drops the state of
  // the old one. Hiding the field keeps that state.
  const { biometrics, passwordFieldKey, errors, notices, setPassword, submit } = signIn;
  return (
    <>
      {/* Hidden instead of unmounted, because a new field would not show an existing error. */}
      <View style={biometrics.hidesPassword && styles.hidden}>
        <InputForm
          key={passwordFieldKey}
          defaultText="Contraseña"
          autoComplete="current-password"
          secureText
          setValueToUpdate={setPassword}
          paramsValidate={fieldRules.password}
          messageError={errors.password}
          icon={svgIcon('Lock', '#fff')}
          entryDuration={900}
          {...eyeIcons}
          {...signInFieldProps}
        />
      </View>
      {biometrics.controls}
      <LoginButton label={label} onPress={submit} />
      {notices}
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
});
