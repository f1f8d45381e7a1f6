/*
 * Shows the topic names as a horizontally scrolling row of tabs and brings the selected one to the
 * middle. Layout callbacks store the width of the bar and the place of each tab in refs, and an
 * effect reads them when the selection changes. The caller owns the selection: a press reports an
 * index through `onSelect`, and the new `selected` comes back as a prop. A selection made
 * elsewhere therefore moves the row in the same way.
 */
import { useEffect, useRef } from 'react';
import { type LayoutRectangle, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { colores, svgIcon, SvgImage } from '@/app/ui';
import { Text } from '@/design-system';
import { pressOnSpace } from '@/design-system/pressOnKey';

interface TopicsProps {
  names: string[];
  selected: number;
  onSelect: (topic: number) => void;
}

export function Topics({ names, selected, onSelect }: TopicsProps) {
  const bar = useRef<ScrollView>(null);
  // Measurements are kept in refs because nothing drawn depends on them; in state, each layout
  // event would cause another render.
  const barWidth = useRef(0);
  // Has the same order as `names`. An entry is missing until its tab has been laid out.
  const places = useRef<LayoutRectangle[]>([]);

  useEffect(() => {
    const place = places.current[selected];
    // Aligns the middle of the tab with the middle of the bar. A tab at 300 that is 100 wide, in a
    // bar of 360, gives 300 - (360 - 100) / 2 = 170, so it appears from 130 to 230.
    if (place) bar.current?.scrollTo({ x: place.x - (barWidth.current - place.width) / 2, animated: true });
  }, [selected]);

  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} bold style={styles.heading}>
        Temas
      </Text>
      <ScrollView
        ref={bar}
        role="tablist"
        aria-label="Temas"
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => {
          barWidth.current = nativeEvent.layout.width;
        }}
        contentContainerStyle={styles.chips}
      >
        {names.map((name, index) => {
          const isSelected = index === selected;
          const select = () => onSelect(index);
          return (
            <Pressable
              key={index}
              role="tab"
              aria-selected={isSelected}
              onPress={select}
              {...pressOnSpace(select)}
              onLayout={({ nativeEvent }) => {
                // The position is relative to the scrolled content, not to its visible part, which
                // is the measure that `scrollTo` expects.
                places.current[index] = nativeEvent.layout;
              }}
              style={styles.touch}
            >
              <View style={[styles.chip, isSelected && styles.selected]}>
                <SvgImage fileSvg={info_icon} width={15} height={15} color={isSelected ? WHITE : GREY} />
                <Text bold style={isSelected ? styles.selectedName : styles.name}>
                  {name}
                </Text>
              </View>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const info_icon = svgIcon('Circleexclamation');

const WHITE = colores.blanco.blanco100;
/**
 * Also outlines the selected chip, because `selected` does not override the border colour.
 */
const GREY = '#7f7f7f';

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: colores.gris.grisClaro1 },
  heading: { paddingHorizontal: 16, paddingTop: 12, color: colores.coloresPrimarios.azulArvelia1 },
  chips: { gap: 14, paddingHorizontal: 16 },
  // Taller than the chip, so that it is easy to hit.
  touch: { minHeight: 50, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 30,
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: GREY,
    borderRadius: 20,
    backgroundColor: WHITE,
  },
  selected: {
    minHeight: 33,
    paddingHorizontal: 13,
    paddingVertical: 6,
    backgroundColor: colores.coloresPrimarios.azulArvelia4,
  },
  name: { fontSize: 14, color: GREY },
  selectedName: { fontSize: 15, color: WHITE },
});
