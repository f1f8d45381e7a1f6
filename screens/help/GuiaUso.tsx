import { StyleSheet } from 'react-native';

import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { colores } from '@/app/ui';
import { Text } from '@/design-system';

/** A placeholder for a written guide. Members see the slides of "OnBoarding" instead. */
export const GuiaUso = ({ navigation }: ScreenProps<'GuiaUso'>) => (
  <InnerScreen title="Guía de uso" onBack={() => navigation.replace('Ayuda')}>
    <Text align="center" bold style={styles.title}>
      Guía de uso
    </Text>
  </InnerScreen>
);

const styles = StyleSheet.create({
  title: { marginTop: 14, fontSize: 20, lineHeight: 26, color: colores.coloresDeServicio.rojo100 },
});
