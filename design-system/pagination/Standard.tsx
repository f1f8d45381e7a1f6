/*
 * Draws numbered page buttons between two pairs of arrows for the first, previous, next and last
 * page. `pageWindow` decides which numbers appear and where the "…" goes, and this component turns
 * each item into a button or plain text. It holds no state: each press calls `onPageChange` with a
 * target page, and the row changes when the parent passes a new `page`.
 */
import { use } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { BgColors, IconButton, type IconButtonProps } from '../button';
import { IconTypes, RegularIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { Text } from '../text';
import { IconSizes } from '../theme';
import type { PageButtonProps, PagerProps } from './pager';
import { pageWindow, SEPARATOR } from './pageWindow';

/**
 * The inherited button properties apply to the numbered buttons, not to the arrows.
 */
export interface StandardProps extends PagerProps, PageButtonProps {
  /** After the current page, `siblingCount + 1` more pages are shown. */
  siblingCount?: number;
  /** How many of the last pages are shown after the "…". */
  boundaryCount?: number;
}

export function Standard({
  count,
  page = 1,
  onPageChange,
  siblingCount = 1,
  boundaryCount = 1,
  style,
  ...others
}: StandardProps) {
  const { primaryColors, neutralColors, tonalitys } = use(OstrivanContext).theme.colors;
  // The comparisons also cover pages out of range. With a `count` of 0 and the default page 1,
  // both are true and all four arrows are disabled.
  const isFirst = page <= 1;
  const isLast = page >= count;
  // Builds a press handler for a fixed target. The target isn't checked against the range: on page
  // 1 the previous arrow would ask for page 0, and being disabled is what prevents it.
  const changeTo = (target: number) => (event: GestureResponderEvent) => onPageChange?.(event, target);

  return (
    <View style={styles.row}>
      <Arrow
        name={RegularIcons.Anglesleft}
        aria-label="Primera página"
        disabled={isFirst}
        onPress={changeTo(1)}
        style={styles.before}
      />
      <Arrow
        name={RegularIcons.Chevronleft}
        aria-label="Página anterior"
        disabled={isFirst}
        onPress={changeTo(page - 1)}
        style={styles.before}
      />
      {pageWindow({ count, page, siblingCount, boundaryCount }).map((item) => {
        // The window holds at most one separator, so the character itself can serve as a key
        // beside the page numbers.
        if (item === SEPARATOR) {
          return (
            <Text key={item} style={styles.separator}>
              {item}
            </Text>
          );
        }
        // On page 6 of 10 the items are 6, 7, 8, … and 10, and the first of them is the current
        // one.
        const isCurrent = item === page;
        return (
          <Pressable
            key={item}
            role="button"
            aria-label={`Página ${item}`}
            {...ariaCurrentProps(isCurrent)}
            hitSlop={2}
            onPress={changeTo(item)}
            style={[styles.page, { backgroundColor: isCurrent ? tonalitys.main[400] : neutralColors[200] }, style]}
            {...others}
          >
            <Text bold={isCurrent} style={{ color: isCurrent ? neutralColors[200] : primaryColors.main }}>
              {item}
            </Text>
          </Pressable>
        );
      })}
      <Arrow
        name={RegularIcons.Chevronright}
        aria-label="Página siguiente"
        disabled={isLast}
        onPress={changeTo(page + 1)}
        style={styles.after}
      />
      <Arrow
        name={RegularIcons.Anglesright}
        aria-label="Última página"
        disabled={isLast}
        onPress={changeTo(count)}
        style={styles.after}
      />
    </View>
  );
}

/**
 * The properties are spread last, so a caller can replace the shared look.
 */
function Arrow(props: IconButtonProps) {
  return <IconButton type={IconTypes.regular} size={IconSizes.Little} bgColor={BgColors.white} {...props} />;
}

/**
 * A button is 40 wide with margins of 2.5, which leaves 5 between neighbours. The hit area adds 2
 * on each side, so two areas in a row don't overlap.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  before: { marginRight: 5 },
  after: { marginLeft: 5 },
  separator: { paddingHorizontal: 5 },
  page: {
    width: 40,
    height: 40,
    borderRadius: 50,
    marginHorizontal: 2.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
