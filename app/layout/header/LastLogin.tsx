/*
 * Shows when the member last signed in, read from storage once on mount.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getValueFromAsyncStorage } from '@/core/store';
import { Text } from '@/design-system';

import { useOnMount } from '../../screen';
import { colores } from '../../ui';

export function LastLogin() {
  // Stays empty until the read ends, and also when the stored text is no date, so the label then
  // stands alone.
  const [lastLogin, setLastLogin] = useState('');

  useOnMount(async () => {
    const stored = await getValueFromAsyncStorage('lastTime');
    // `dayjs(undefined)` would return the current time.
    const time = dayjs(stored ?? '');
    // Day and hour have no leading zero: "2024-03-05T09:04:05" becomes "5/03/2024 9:04:05".
    if (time.isValid()) setLastLogin(time.format('D/MM/YYYY H:mm:ss'));
  });

  return (
    <View accessible style={styles.foot}>
      <Text style={styles.text}>Última visita</Text>
      <Text style={styles.text}>{lastLogin}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    alignItems: 'flex-end',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: colores.gris.grisClaro1,
  },
  text: { fontSize: 12, lineHeight: 16, color: colores.gris.grisOscuro2 },
});
