import { openURLButton } from '@/app/cards';
import { StartScreen } from '@/app/frame';
import { outlineOf, placeLines } from '@/app/look';
import type { ScreenProps } from '@/app/routes';
import { useMessage, useOnOpen, useParameters } from '@/app/screen';
import { signedInPerson } from '@/services/signedInPerson';

/** From Lucide (design-system/icons/drawings/LICENSE). */
const CROSS =
  'M4 9a2 2 0 0 0-2 2v2a2 2 0 0 0 2 2h4a1 1 0 0 1 1 1v4a2 2 0 0 0 2 2h2a2 2 0 0 0 2-2v-4a1 1 0 0 1 1-1h4a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2h-4a1 1 0 0 1-1-1V4a2 2 0 0 0-2-2h-2a2 2 0 0 0-2 2v4a1 1 0 0 1-1 1z';

/** The ways to everybody who treats members, and to the insurer's offices. */
export function RedAtencion({ navigation }: ScreenProps<'RedAtencion'>) {
  const parameter = useParameters();
  const { message, hasNetwork } = useMessage();

  useOnOpen(async () => {
    if (!(await signedInPerson())) return navigation.replace('Login');
    await hasNetwork();
  });

  const screen = (label: string, lines: string, route: 'CentrosMedicos' | 'Oficinas' | 'InicioDirectorio') => ({
    label,
    icon: outlineOf(lines),
    action: async () => {
      if (await hasNetwork()) navigation.replace(route);
    },
    visible: true,
  });
  const pharmacies = (label: string, address: string) => ({
    label,
    icon: outlineOf(CROSS),
    action: () => openURLButton(address),
    visible: Boolean(address),
  });

  return (
    <StartScreen
      navigation={navigation}
      name="RedAtencion"
      title="Red de atención"
      message={message}
      entries={[
        screen('Centro Médicos', placeLines.hospital, 'CentrosMedicos'),
        screen('Oficinas', placeLines.skyline, 'Oficinas'),
        screen('Directorio Médico', placeLines.openBook, 'InicioDirectorio'),
        pharmacies('Red Farmacias PBS', parameter('URL_SERVICE_PALMIRENA')),
        pharmacies('Red Farmacias no PBS', parameter('URL_SERVICE_TOLVARIS')),
      ]}
    />
  );
}
