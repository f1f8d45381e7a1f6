import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { useTimers } from '@/app/screen';

import { ButtonHome, TITLE_SIZE } from './ButtonHome';
import type { HomeTile } from './HomeTile';

const PRESS_EFFECT_MS = 500;

/** The width of the longest word in a title, as a multiple of the font size. */
const LONGEST_WORD_WIDTH = 7;
const TITLE_MARGINS = 50;

/** Leaves room for the tab bar, and keeps a part of the background picture visible. */
function roomBelow(width: number, height: number) {
  if (height < 670) return '30%';
  return height > 800 && width >= height ? '10%' : '40%';
}

export function ListButtonsHome({ listaBotones }: { listaBotones: HomeTile[] }) {
  const { width, height, fontScale } = useWindowDimensions();
  const { after } = useTimers();
  const [pressed, setPressed] = useState<string>();

  const hasColumns = width / 2 - TITLE_MARGINS >= LONGEST_WORD_WIDTH * TITLE_SIZE * fontScale;

  function press({ titulo, action }: HomeTile) {
    if (pressed) return;
    setPressed(titulo);
    after(PRESS_EFFECT_MS, () => {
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
  // Less than half, which leaves room for the margins. The tiles grow to fill the row.
  half: { flexBasis: '34%' },
  whole: { flexBasis: '60%' },
});
