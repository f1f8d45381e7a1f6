import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/design-system';

import { blockTouches, colores, PickerModal, RadioRow, SvgImage } from '../ui';

export interface SelectorProps<Item> {
  /** Nothing while they are on their way: the window shows that. */
  listItems?: readonly Item[];
  /** The field of an item that is shown. */
  field_label: keyof Item;
  /** What that field holds in the item chosen so far. */
  currentSelected?: string;
  /** Of the header. */
  title: string;
  subTitle: string;
  description: string;
  /** An SVG text. */
  icon: string;
  actionItem: (item: Item) => void;
  /** The member leaves without a choice. */
  closeFunction: () => void;
}

/** Fills the screen with a list to choose from. Its owner shows it, and takes it away after a choice, too. */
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
    // What comes to lie under the finger then is not to take a second tap.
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

/** What a row has beside its label, and above and below it. */
const BESIDE = 80;
const AROUND = 20;

/** The height in which every label has room, so that a long list can be flung to its end. A short one does without. */
function useRowHeight(labels: readonly string[]): number | undefined {
  const { width, fontScale } = useWindowDimensions();
  if (labels.length < 100) return undefined;
  const longest = Math.max(...labels.map(({ length }) => length));
  // Few letters are wider than that, capitals too.
  const lines = Math.ceil((longest * 0.64 * FONT_SIZE * fontScale) / (width - BESIDE));
  return Math.max(48, lines * LINE_HEIGHT * fontScale + AROUND);
}

const styles = StyleSheet.create({
  loading: { margin: 32 },
  label: { flex: 1, fontSize: FONT_SIZE, lineHeight: LINE_HEIGHT, color: colores.gris.grisOscuro2 },
});
