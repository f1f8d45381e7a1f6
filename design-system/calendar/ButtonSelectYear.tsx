/*
 * Lets the user choose the year that the calendar shows, from a list that grows at both ends.
 * Later years are added when the end is reached; earlier ones by the header button, by pulling the
 * list down or by scrolling back to the top. The chosen year goes to the calendar's context, while
 * the list of years is kept here.
 */
import { useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, Pressable, StyleSheet } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { CHEVRON_VIEW_BOX } from '../icons/chevronViewBox';
import { Text } from '../text';
import { useCalendar } from './CalendarContext';
import { getYears, getYearsCalendar } from './dates';
import { DropDown } from './DropDown';

/**
 * The number of years requested at a time. The sign passed to `getYearsCalendar` tells the
 * direction.
 */
const YEARS_ADDED = 8;

/** Stays 0 until a year list is first scrolled. After that, returning to the top of a list adds earlier years. */
let firstOffset = 0;

export function ButtonSelectYear() {
  const {
    selectMonthYear,
    changeSelectMonthYear,
    openButtonSelectYear,
    setOpenButtonSelectYear,
    withHeaderComponentInYears,
  } = useCalendar();
  // Built from the year shown at the first render. Later changes of year move the highlight but
  // don't rebuild the list.
  const [years, setYears] = useState(() => getYears(selectMonthYear.year));

  // The updater form lets several calls in a row each start from the newest first year, not from
  // the one last rendered. The list must not be empty, as its first entry is the starting point.
  const addEarlier = () => setYears((list) => [...getYearsCalendar(list[0]!, -YEARS_ADDED), ...list]);
  const addLater = () => setYears((list) => [...list, ...getYearsCalendar(list.at(-1)!, YEARS_ADDED)]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y;
    // With offsets of 0, 12, 40 and 0, the first leaves `firstOffset` at 0, the second stores 12,
    // the third does nothing and the last adds years. Without the stored offset, an event at 0
    // before any real scrolling would already add some. The variable belongs to the module, so it
    // is shared by all calendars and outlives them.
    if (firstOffset === 0) firstOffset = offset;
    else if (offset === 0 && firstOffset > 0) addEarlier();
  };

  // The list header counts as index 0 for `stickyHeaderIndices`, so the button for earlier years
  // stays in reach while scrolling. Using the year as the key lets rows keep their identity when
  // others are put in front of them.
  return (
    <DropDown
      label="Año"
      text={String(selectMonthYear.year)}
      open={openButtonSelectYear}
      setOpen={setOpenButtonSelectYear}
      panelStyle={styles.panel}
    >
      <FlatList
        data={years}
        keyExtractor={String}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          withHeaderComponentInYears ? (
            <Pressable role="button" aria-label="Años anteriores" onPress={addEarlier} style={styles.header}>
              <Icon type={IconTypes.regular} name={RegularIcons.ChevronUp} height={10} viewBox={CHEVRON_VIEW_BOX} />
            </Pressable>
          ) : null
        }
        stickyHeaderIndices={withHeaderComponentInYears ? [0] : undefined}
        renderItem={({ item: year }) => (
          <Pressable
            role="button"
            {...ariaCurrentProps(year === selectMonthYear.year)}
            hitSlop={2}
            style={styles.option}
            onPress={() => {
              // The month stays as it is, because only the year is passed.
              changeSelectMonthYear({ year });
              setOpenButtonSelectYear(false);
            }}
          >
            <Text>{year}</Text>
          </Pressable>
        )}
        onRefresh={addEarlier}
        refreshing={false}
        // Pulling the list down adds years immediately, so the refresh indicator is moved out of sight.
        progressViewOffset={1000}
        onEndReached={addLater}
        onScroll={onScroll}
      />
    </DropDown>
  );
}

/**
 * The fixed height gives the list a bounded window in which it can scroll and detect its end. The
 * header needs an opaque background because the years pass beneath it while it sticks.
 */
const styles = StyleSheet.create({
  panel: { height: 200 },
  header: { paddingVertical: 4, backgroundColor: '#fff' },
  option: { marginVertical: 2 },
});
