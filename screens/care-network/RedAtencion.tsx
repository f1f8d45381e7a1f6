/*
 * Shows the menu of the care network: three screens of the app and two pharmacy pages on the web.
 * On mounting it sends anyone without a session to the login and then checks the connection. The
 * entries come from two small builders, one for routes and one for addresses that are read from
 * the app's parameters.
 */
import { openURLButton } from '@/app/cards';
import { SectionHomeScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage, useOnMount, useParameters } from '@/app/screen';
import { placeIconPaths, svgFromPath } from '@/app/ui';
import { signedInPerson } from '@/services/signedInPerson';

/** From Lucide (design-system/icons/drawings/LICENSE). */
const CROSS =
  'M4 9a2 2 0 0 0-2 2v2a2 2 0 0 0 2 2h4a1 1 0 0 1 1 1v4a2 2 0 0 0 2 2h2a2 2 0 0 0 2-2v-4a1 1 0 0 1 1-1h4a2 2 0 0 0 2-2v-2a2 2 0 0 0-2-2h-4a1 1 0 0 1-1-1V4a2 2 0 0 0-2-2h-2a2 2 0 0 0-2 2v4a1 1 0 0 1-1 1z';

export function RedAtencion({ navigation }: ScreenProps<'RedAtencion'>) {
  const parameter = useParameters();
  const { message, requireNetwork } = useMessage();

  useOnMount(async () => {
    // Returning here also skips the network check, so no message appears while the login takes
    // over.
    if (!(await signedInPerson())) return navigation.replace('Login');
    await requireNetwork();
  });

  const screen = (label: string, lines: string, route: 'CentrosMedicos' | 'Oficinas' | 'InicioDirectorio') => ({
    label,
    icon: svgFromPath(lines),
    action: async () => {
      // The connection may have gone since mounting, so it is checked again on each press.
      // `replace` takes this menu off the stack.
      if (await requireNetwork()) navigation.replace(route);
    },
    visible: true,
  });
  // An entry whose parameter is empty is marked as not visible, since it would have nothing to
  // open.
  const pharmacies = (label: string, url: string) => ({
    label,
    icon: svgFromPath(CROSS),
    action: () => openURLButton(url),
    visible: Boolean(url),
  });

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="RedAtencion"
      title="Red de atención"
      message={message}
      entries={[
        screen('Centro Médicos', placeIconPaths.hospital, 'CentrosMedicos'),
        screen('Oficinas', placeIconPaths.skyline, 'Oficinas'),
        screen('Directorio Médico', placeIconPaths.openBook, 'InicioDirectorio'),
        pharmacies('Red Farmacias PBS', parameter('URL_SERVICE_PALMIRENA')),
        pharmacies('Red Farmacias no PBS', parameter('URL_SERVICE_TOLVARIS')),
      ]}
    />
  );
}
