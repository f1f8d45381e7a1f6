/*
 * Shows the app's version and the date of its last update, above a card with the supported
 * systems. The first two come from the environment, but the supported systems are fixed text that
 * has to be edited here.
 */
import { StyleSheet, View } from 'react-native';

import { CardGeneral } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { colores } from '@/app/ui';
import { APP_LAST_UPDATE_VERSION_DATE, APP_VERSION } from '@/core/environment';
import { Text, VariantText } from '@/design-system';

export const InfoAPP = ({ navigation }: ScreenProps<'InfoAPP'>) => (
  <InnerScreen title="Información App" onBack={() => navigation.replace('Configuracion')}>
    <View style={styles.card}>
      <Fact label="Versión: " value={APP_VERSION} />
      <View style={styles.rule} />
      <Fact label="Última actualización: " value={APP_LAST_UPDATE_VERSION_DATE} />
    </View>
    <CardGeneral title="Versiones soportadas">
      <Text variant={VariantText.h4}>Android : v8 hasta v10 , IOS : v11 hasta v13</Text>
    </CardGeneral>
  </InnerScreen>
);

/**
 * The label is nested in the outer text, so both flow as one line and only the label is bold.
 * Labels end with a space, because nothing else separates them from the value.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text variant={VariantText.h4} style={styles.fact}>
    <Text variant={VariantText.h4} bold>
      {label}
    </Text>
    {value}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colores.gris.grisClaro1,
    borderRadius: 6,
    backgroundColor: colores.gris.grisClaro2,
    boxShadow: '0 1px 3px rgba(0,0,0,0.12)',
  },
  fact: { padding: 14 },
  rule: { height: 1, backgroundColor: colores.gris.grisClaro1 },
});
