/*
 * Draws a row of dots, one for each page, whose colours follow the scroll position.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { colores } from '../ui';

const FAINT = '#96dfff';
const STRONG = colores.coloresPrimarios.azulArvelia4;

interface DotsProps {
  count: number;
  position: Animated.Value;
  top: number;
}

export function Dots({ count, position, top }: DotsProps) {
  return (
    <View aria-hidden style={[styles.row, { top }]}>
      {Array.from({ length: count }, (_, page) => {
        // At position 1.5, dots 1 and 2 are both halfway between the two colours. Without `clamp`,
        // dots more than one page away would get colours beyond the faint one.
        const backgroundColor = position.interpolate({
          inputRange: [page - 1, page, page + 1],
          outputRange: [FAINT, STRONG, FAINT],
          extrapolate: 'clamp',
        });
        return <Animated.View key={page} style={[styles.dot, { backgroundColor }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { width: 10, height: 10, borderRadius: 5, margin: 7 },
});
