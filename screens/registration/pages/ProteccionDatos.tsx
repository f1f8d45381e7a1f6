/*
 * Shows the data protection page from a configurable URL; on iOS, going back waits for the delay
 * of `delayOnIos`, and `Registro` is the destination if no screen lies beneath.
 */
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useParameters, useTimers } from '@/app/screen';
import { PageScreen } from '@/app/webPages';

export function ProteccionDatos({ navigation }: ScreenProps<'ProteccionDatos'>) {
  const parameter = useParameters();
  const { delayOnIos } = useTimers();

  return (
    <PageScreen
      title="Ley de protección de datos"
      url={parameter('URL_SERVICES_PROTECCION_DATOS')}
      onBack={() => delayOnIos(() => goBackOr(navigation, 'Registro'))}
    />
  );
}
