/*
 * Draws the bar of page buttons under a paged list: arrows to the first and previous page, a few
 * numbered buttons, and arrows to the next and last page. It holds no state: each press passes a
 * page index to `cambiarPaginaActual`, and the bar changes only when the caller renders it again
 * with other props. With one page or none it draws nothing.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';
import { ariaCurrentProps } from '@/design-system/ariaCurrentProps';

import { getVisiblePages } from './getVisiblePages';

export interface PaginadorProps {
  /** The whole list, not just the current page. */
  entradaDatos?: readonly unknown[];
  /**
   * Must match the page size by which the caller slices its list, or the number of pages is wrong.
   */
  quantityItems: number;
  /** Counted from 0. */
  currentPage: number;
  /**
   * Gets an index counted from 0, although the buttons show numbers from 1. Pressing the current
   * page calls it too.
   */
  cambiarPaginaActual: (page: number) => void;
}

export function Paginador({ entradaDatos = [], quantityItems, currentPage, cambiarPaginaActual }: PaginadorProps) {
  // A partly filled last page counts: 25 items at 10 a page give 3 pages, so `last` is 2.
  const count = Math.ceil(entradaDatos.length / quantityItems);
  if (count <= 1) return null;

  const last = count - 1;
  // `page` is where the arrow leads, and `end` is the page on which it is disabled. On page 0 the
  // previous arrow would lead to -1, but it can't be pressed there.
  const arrow = (icon: keyof typeof RegularIcons, name: string, page: number, end: number) => (
    <Arrow icon={icon} name={name} disabled={currentPage === end} onPress={() => cambiarPaginaActual(page)} />
  );
  return (
    <View style={styles.bar}>
      {arrow('Anglesleft', 'Primera página', 0, 0)}
      {arrow('Chevronleft', 'Página anterior', currentPage - 1, 0)}
      {getVisiblePages(count, currentPage).map((page) => {
        const isCurrent = page === currentPage;
        return (
          <Pressable
            key={page}
            role="button"
            aria-label={`Página ${page + 1}`}
            {...ariaCurrentProps(isCurrent)}
            onPress={() => cambiarPaginaActual(page)}
            style={styles.control}
          >
            <View style={[styles.circle, isCurrent && styles.currentCircle]}>
              {/* A larger font would not fit into the circle. */}
              <Text maxFontSizeMultiplier={2} style={isCurrent ? styles.currentNumber : styles.number}>
                {page + 1}
              </Text>
            </View>
          </Pressable>
        );
      })}
      {arrow('Chevronright', 'Página siguiente', currentPage + 1, last)}
      {arrow('Anglesright', 'Última página', last, last)}
    </View>
  );
}

interface ArrowProps {
  icon: keyof typeof RegularIcons;
  name: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ icon, name, disabled, onPress }: ArrowProps) {
  return (
    <Pressable role="button" aria-label={name} disabled={disabled} onPress={onPress} style={styles.control}>
      <Icon
        name={icon}
        type={IconTypes.regular}
        width={ARROW_SIZE}
        height={ARROW_SIZE}
        fill={disabled ? LIGHT_GREY : 'rgba(0,0,0,0.54)'}
      />
    </Pressable>
  );
}

const ARROW_SIZE = 32;
const LIGHT_GREY = '#eaeaea';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  control: { width: 44, height: 44, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LIGHT_GREY,
  },
  currentCircle: { backgroundColor: '#0097dd' },
  number: { color: 'rgba(0,0,0,0.6)' },
  currentNumber: { color: '#fff' },
});
