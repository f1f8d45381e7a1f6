/*
 * Renders app bar content as a bold white heading. Without a title the heading is still rendered,
 * only empty.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text, VariantText } from '../text';
import { styles } from './styles';

export function AppBarTitle({ title }: { title?: ReactNode }) {
  return (
    <View style={[styles.content, { alignSelf: 'center' }]}>
      <Text variant={VariantText.h3} bold style={styles.text} role="heading">
        {title}
      </Text>
    </View>
  );
}
