import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/design-system';

import { blockTouches, colores, PickerModal, RadioRow, SvgImage } from '../ui';

export interface SelectorProps<Item> {
  /** Undefined while the items load. */
  listItems?: readonly Item[];
  field_label: keyof Item;
  /** The label of the current item. */
  currentSelected?: string;
  title: string;
  subTitle: string;
  description: string;
  icon: string;
  actionItem: (item: Item) => void;
  closeFunction: () => void;
}

/** The parent has to unmount it to close it, even after a choice. */
export function Selector<Item>({
  listItems,
  field_label,
  currentSelected,
  title,
  subTitle,
  description,
  icon,
  actionItem,
  closeFunction,
}: SelectorProps<Item>) {
  const items = (listItems ?? []).filter((item) => item?.[field_label]);
  const labels = items.map((item) => String(item[field_label]));
  const rowHeight = useRowHeight(labels);

  const isLoading = !listItems;
  useEffect(() => {
    // If the items appear during a double tap, the second tap must not choose one.
    if (isLoading) return () => blockTouches();
  }, [isLoading]);

  return (
    <PickerModal
      title={title}
      banner={{ title: subTitle, subtitle: description, icon: <SvgImage fileSvg={icon} /> }}
      rowHeight={rowHeight}
      onClose={() => closeFunction()}
    >
      {isLoading && (
        <ActivityIndicator
          accessible
          role="progressbar"
          aria-label="Cargando"
          size="large"
          color={colores.coloresPrimarios.azulArvelia4}
          style={styles.loading}
        />
      )}
      {items.map((item, index) => (
        <RadioRow
          key={index}
          isChecked={labels[index] === currentSelected}
          onPress={() => actionItem(item)}
          style={{ height: rowHeight }}
        >
          <Text style={styles.label}>{labels[index]}</Text>
        </RadioRow>
      ))}
    </PickerModal>
  );
}

const FONT_SIZE = 16;
const LINE_HEIGHT = 22;

const ROW_EXTRA_WIDTH = 80;
const ROW_EXTRA_HEIGHT = 20;

/** Long lists need a fixed row height to scroll quickly. */
function useRowHeight(labels: readonly string[]): number | undefined {
  const { width, fontScale } = useWindowDimensions();
  if (labels.length < 100) return undefined;
  const longest = Math.max(...labels.map(({ length }) => length));
  // Few characters are wider than 0.64 times the font size, even among capitals.
  const lines = Math.ceil((longest * 0.64 * FONT_SIZE * fontScale) / (width - ROW_EXTRA_WIDTH));
  return Math.max(48, lines * LINE_HEIGHT * fontScale + ROW_EXTRA_HEIGHT);
}

const styles = StyleSheet.create({
  loading: { margin: 32 },
  label: { flex: 1, fontSize: FONT_SIZE, lineHeight: LINE_HEIGHT, color: colores.gris.grisOscuro2 },
});
