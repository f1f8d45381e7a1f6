/*
 * Shows the menu of regulations, whose one entry opens a document on the web. The screen stays
 * covered until the network check ends. Offline, it is then uncovered at once, without the entry
 * and the regulator's logo. Online, both are added first and the cover goes 200 ms later.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openURLButton } from '@/app/cards';
import { SectionHomeScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage, useOnMount, useParameters, useTimers } from '@/app/screen';
import { SvgImage } from '@/app/ui';
import { GlobalData } from '@/core/store';
import { supersaludUpdate } from '@/src/assets/images/supersaludUpdate';

import { icons } from './icons';

/** The documents are on the insurer's website, so the entries are hidden offline. */
export function InicioNormatividad({ navigation }: ScreenProps<'InicioNormatividad'>) {
  const parameter = useParameters(GlobalData.StringConstants);
  const { message, requireNetwork } = useMessage();
  const { after } = useTimers();
  const [isCovered, setCovered] = useState(true);
  const [isOnline, setOnline] = useState(false);

  useOnMount(async () => {
    const uncover = () => setCovered(false);
    // The cover has to go on this path too, or the screen would stay covered offline.
    if (!(await requireNetwork())) return uncover();
    // This comes before the timer, so that the entry and the logo are drawn while the cover still
    // hides the change.
    setOnline(true);
    after(200, uncover);
  });

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="InicioNormatividad"
      title="Normatividad"
      {...{ isCovered, message }}
      entries={[
        {
          label: parameter('MSG_NORMATIVIDAD_ACEPTO_POLITICAS_PROTECCION_DATOS'),
          icon: icons.documents,
          // The address is looked up at the tap, whereas the label is looked up on each render.
          action: () => openURLButton(parameter('PDF_ACEPTO_POLITICAS_DATOS')),
          visible: isOnline,
        },
      ]}
    >
      {isOnline && (
        <View accessible role="img" aria-label="Vigilado Supersalud" style={styles.regulator}>
          <SvgImage fileSvg={supersaludUpdate} width={174} height={108} />
        </View>
      )}
    </SectionHomeScreen>
  );
}

const styles = StyleSheet.create({
  regulator: { alignSelf: 'center', marginTop: 24 },
});
