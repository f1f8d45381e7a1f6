/*
 * Shows the settings menu, which has one entry and stays covered for the first 200 ms.
 */
import { useState } from 'react';

import { SectionHomeScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useOnMount, useTimers } from '@/app/screen';
import { svgIcon } from '@/app/ui';

export function Configuracion({ navigation }: ScreenProps<'Configuracion'>) {
  const { after } = useTimers();
  const [isCovered, setCovered] = useState(true);
  // Nothing else clears `isCovered`, so without this timer the menu would stay covered.
  useOnMount(() => after(200, () => setCovered(false)));

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="Configuracion"
      title="Configuracion"
      isCovered={isCovered}
      entries={[
        {
          label: 'Información App',
          icon: svgIcon('Circleexclamation'),
          action: () => navigation.replace('InfoAPP'),
          visible: true,
        },
      ]}
    />
  );
}
