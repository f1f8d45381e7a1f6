import { View } from 'react-native';

import { CardRow, DataCard } from '@/app/cards';
import type { Navigation } from '@/app/routes';

/** The way to another password. Whoever comes back from there finds the screen as it was. */
export const Password = ({ navigation }: { navigation: Navigation }) => (
  <DataCard
    title="Contraseña"
    actions={[{ label: 'CAMBIAR', onPress: () => navigation.push('EditarPassword', { backScreen: 'MisDatos' }) }]}
  >
    <View aria-hidden>
      <CardRow icon="Lock" label="**************" />
    </View>
  </DataCard>
);
