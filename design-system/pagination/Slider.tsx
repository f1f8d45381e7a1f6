/*
 * Draws one dot per page and widens the dot of the current page. It keeps no state: a press
 * reports the page number, and the dots change once the parent passes that number back.
 */
import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { OstrivanContext } from '../provider';
import type { PageButtonProps, PagerProps } from './pager';

export type SliderProps = PagerProps & PageButtonProps;

/**
 * `style` and the remaining properties go to each dot, not to the row. They come last, so they
 * override the label and hit area set here.
 */
export function Slider({ count, page = 1, onPageChange, style, ...others }: SliderProps) {
  const { neutralColors, tonalitys } = use(OstrivanContext).theme.colors;
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_page, index) => {
        // Pages count from 1, so the first dot reports 1, not 0.
        const number = index + 1;
        const isCurrent = number === page;
        return (
          <Pressable
            key={number}
            role="button"
            aria-label={`Página ${number}`}
            {...ariaCurrentProps(isCurrent)}
            hitSlop={{ top: 18, bottom: 18, left: 3, right: 3 }}
            onPress={(event) => onPageChange?.(event, number)}
            style={[
              styles.dot,
              { backgroundColor: neutralColors[200] },
              isCurrent && [styles.current, { backgroundColor: tonalitys.main[400] }],
              style,
            ]}
            {...others}
          />
        );
      })}
    </View>
  );
}

/**
 * The side margins of 3 match the hit area's 3, so the areas of neighbouring dots meet without
 * overlapping. Four pages take 24 + 3 × 8 + 4 × 6 = 72.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 50, marginHorizontal: 3 },
  current: { width: 24 },
});
