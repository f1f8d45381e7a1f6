/*
 * Draws the head of a place's detail: its photo, its name as a heading, and an optional line of
 * detail.
 */
import { StyleSheet, View } from 'react-native';

import { Text, VariantText } from '@/design-system';

import { colores } from '../ui';
import { PlacePhoto } from './PlacePhoto';

interface PlaceHeaderProps {
  photo?: string;
  name: string;
  detail?: string;
}

export const PlaceHeader = ({ photo, name, detail }: PlaceHeaderProps) => (
  <View style={styles.head}>
    <PlacePhoto photo={photo} size={64} />
    <View style={styles.texts}>
      <Text role="heading" aria-level={2} variant={VariantText.h4} bold style={styles.name}>
        {name}
      </Text>
      {detail ? <Text style={styles.detail}>{detail}</Text> : null}
    </View>
  </View>
);

/**
 * `texts` takes the width that the photo leaves, so a long name wraps instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  texts: { flex: 1, gap: 3 },
  name: { textTransform: 'capitalize', color: colores.coloresPrimarios.azulArvelia1 },
  detail: { color: colores.gris.grisOscuro2 },
});
