import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useTimers } from '@/app/screen';

import { ButtonHome, TITLE_SIZE } from './ButtonHome';
import type { HomeTile } from './HomeTile';

/** How long a tile shows that it was pressed, in milliseconds. */
const PRESSED = 500;

/** The room that the longest word of a title needs beside the margins, in letters' heights and in units. */
const WORD = 7;
const MARGINS = 50;

/** Below the tiles, of the list's width: for the tab bar and the picture. */
function roomBelow(width: number, height: number) {
  if (height < 670) return '30%';
  return height > 800 && width >= height ? '10%' : '40%';
}

/** The tiles in two columns, or below each other where the member's letters are too large for that. */
export function ListButtonsHome({ listaBotones }: { listaBotones: HomeTile[] }) {
  const { width, height, fontScale } = useWindowDimensions();
  const { after } = useTimers();
  const [pressed, setPressed] = useState<string>();

  const hasColumns = width / 2 - MARGINS >= WORD * TITLE_SIZE * fontScale;

  function press({ titulo, action }: HomeTile) {
    // The first tile counts, however quickly others are touched.
    if (pressed) return;
    setPressed(titulo);
    after(PRESSED, () => {
      action();
      setPressed(undefined);
    });
  }

  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.tiles, { paddingBottom: roomBelow(width, height) }]}
    >
      {listaBotones.map((item) => (
        <ButtonHome
          key={item.titulo}
          item={item}
          selected={item.titulo === pressed}
          onPress={() => press(item)}
          style={hasColumns ? styles.half : styles.whole}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tiles: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-end' },
  // Less than its share, so that the margins fit in; the tiles grow into the rest of the row.
  half: { flexBasis: '34%' },
  whole: { flexBasis: '60%' },
});
