/*
 * Shows the general or the biometric terms, and leaves either by going back or, if `codeEntry` was
 * passed, by replacing itself with a new code entry.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/app/routes';
import { goBackOr } from '@/app/screen';
import { PageScreen } from '@/app/webPages';
import { settings } from '@/core/environment';
import { GlobalData } from '@/core/store';

export function Terminos({ navigation, route }: ScreenProps<'Terminos'>) {
  const { isTermAndConditionsBiometrics, codeEntry } = route.params ?? {};
  // State keeps the object from the first render, so replacing the constants later doesn't change
  // the URL of an open page.
  const [parameters] = useState(GlobalData.StringConstants);
  const terms = isTermAndConditionsBiometrics
    ? 'URL_TERMS_AND_CONDITIONS_BIOMETRICS'
    : 'URL_SERVICES_TERMINOS_CONDICIONES';

  const back = () => {
    // The terms have replaced the code entry, which has to start again.
    if (codeEntry) navigation.replace('IngresarCodigoConfirmacion', codeEntry);
    else goBackOr(navigation, 'Registro');
  };

  return (
    <PageScreen title="Términos y condiciones" url={parameters[terms] || settings.TERMS_AND_DATA_URL} onBack={back} />
  );
}
