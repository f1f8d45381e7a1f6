import { Text } from '@/design-system';

import type { ScreenProps } from '../routes';
import { StartScreen } from './StartScreen';

const titles = { MisDatos: 'Mis Datos' };

/** Holds the place of a start screen to come, so that the tab bar leads somewhere. */
export const UnbuiltStartScreen = ({ navigation, route }: ScreenProps<keyof typeof titles>) => (
  <StartScreen navigation={navigation} title={titles[route.name]} name={route.name}>
    <Text align="center">Esta sección estará disponible próximamente.</Text>
  </StartScreen>
);
