/*
 * Shows the help menu, whose four entries are visible at all times and each replace this screen
 * with another.
 */
import { SectionHomeScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';

import { icons } from './icons';

export const Ayuda = ({ navigation }: ScreenProps<'Ayuda'>) => (
  <SectionHomeScreen
    navigation={navigation}
    name="Ayuda"
    title="Ayuda"
    entries={[
      {
        label: 'Preguntas frecuentes',
        icon: icons.questionMark,
        // `replace` takes this screen off the stack, so a screen that leads back here has to name
        // 'Ayuda' itself, as `GuiaUso` does.
        action: () => navigation.replace('PreguntasFrecuentes'),
        visible: true,
      },
      {
        label: 'Videos tutoriales',
        icon: icons.video,
        action: () => navigation.replace('VideoTutoriales'),
        visible: true,
      },
      {
        label: 'Guía de uso',
        icon: icons.instructions,
        action: () => navigation.replace('OnBoarding', { comeFrom: 'Ayuda' }),
        visible: true,
      },
      {
        label: 'Contáctanos',
        icon: icons.contact,
        action: () => navigation.replace('Contactanos'),
        visible: true,
      },
    ]}
  />
);
