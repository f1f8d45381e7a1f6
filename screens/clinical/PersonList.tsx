import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colores, column, estilosGenerales, ScreenList } from '@/app/ui';
import { CaseTypes, Text } from '@/design-system';
import { conversionNombre } from '@/services/texts';

/** How far a list scrolls until the name on the card at its head is out of sight. */
const NAME_ON_CARD = 40;

type PersonListProps<Item> = ComponentProps<typeof ScreenList<Item>> & {
  /** Of the person whose card is at the head of the list. */
  nombre: string;
};

/** What there is of one person, whose name stays in sight however far the list scrolls. */
export function PersonList<Item>({ nombre, ...list }: PersonListProps<Item>) {
  const [isCardInSight, setCardInSight] = useState(true);
  return (
    <View style={estilosGenerales.flex}>
      <ScreenList
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setCardInSight(nativeEvent.contentOffset.y < NAME_ON_CARD)}
        {...list}
      />
      {!isCardInSight && (
        // Screen readers still have the card.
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
