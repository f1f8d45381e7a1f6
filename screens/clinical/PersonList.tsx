import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colores, column, estilosGenerales, ScreenList } from '@/app/ui';
import { CaseTypes, Text } from '@/design-system';
import { conversionNombre } from '@/services/texts';

/** After scrolling this far, the name on the card at the top is no longer visible. */
const NAME_OFFSET = 40;

type PersonListProps<Item> = ComponentProps<typeof ScreenList<Item>> & {
  nombre: string;
};

/** A list about one person, whose name stays visible while the list scrolls. */
export function PersonList<Item>({ nombre, ...list }: PersonListProps<Item>) {
  const [isNameVisible, setNameVisible] = useState(true);
  return (
    <View style={estilosGenerales.flex}>
      <ScreenList
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setNameVisible(nativeEvent.contentOffset.y < NAME_OFFSET)}
        {...list}
      />
      {!isNameVisible && (
        // Screen readers find the name on the card.
        <View aria-hidden style={styles.bar}>
          <Text bold caseType={CaseTypes['Title Case']} numberOfLines={1} style={styles.name}>
            {conversionNombre(nombre)}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 8,
    backgroundColor: '#fff',
    boxShadow: '0 2px 6px rgba(0,0,0,0.18)',
    pointerEvents: 'none',
  },
  name: { ...column, paddingHorizontal: 16, color: colores.coloresPrimarios.azulArvelia1 },
});
