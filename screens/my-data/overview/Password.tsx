import { View } from 'react-native';

import { CardRow, DataCard } from '@/app/cards';
import type { Navigation } from '@/app/routes';

/** Opens the password change with `push`, so that "MisDatos" is unchanged when the member returns. */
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
