import { useState } from 'react';

import { StartScreen } from '@/app/frame';
import { outline } from '@/app/look';
import type { ScreenProps } from '@/app/routes';
import { useOnOpen, useTimers } from '@/app/screen';

export function Configuracion({ navigation }: ScreenProps<'Configuracion'>) {
  const { after } = useTimers();
  const [isCovered, setCovered] = useState(true);
  useOnOpen(() => after(200, () => setCovered(false)));

  return (
    <StartScreen
      navigation={navigation}
      name="Configuracion"
      title="Configuracion"
      isCovered={isCovered}
      entries={[
        {
          label: 'Información App',
          icon: outline('Circleexclamation'),
          action: () => navigation.replace('InfoAPP'),
          visible: true,
        },
      ]}
    />
  );
}
