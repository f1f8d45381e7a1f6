/*
 * Draws a row of weekday letters and below it six weeks of days for the month being shown. The
 * month, the selected date and the limits all come from the calendar context. A press on a day
 * goes back there through changeSelectedDate, so no state is kept here.
 */
import { use } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { OstrivanContext } from '../provider';
import { Text } from '../text';
import { useCalendar } from './CalendarContext';
import { type CalendarDay, convertToEpoch, fullDayName, getCalendarDays, isSameDay, shortDays } from './dates';

export function CalendarTable() {
  const { primaryColors } = use(OstrivanContext).theme.colors;
  const { month, year } = useCalendar().selectMonthYear;
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        {shortDays.map((letter, index) => (
          <View key={index} style={styles.cell}>
            <Text bold style={{ color: primaryColors.supplementary }}>
              {letter}
            </Text>
          </View>
        ))}
      </View>
      {getCalendarDays(month, year).map((week, index) => (
        <View key={index} style={styles.row}>
          {week.map((date) => (
            <DayCell key={`${date.month}-${date.day}`} date={date} />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * One day of the grid, which also holds days of the neighbouring months. Those fill up the first
 * and last weeks but cannot be pressed.
 */
function DayCell({ date }: { date: CalendarDay }) {
  const { secondaryColors, neutralColors, commonColors } = use(OstrivanContext).theme.colors;
  // A missing limit becomes infinite, so its comparison below is false and it disables nothing.
  const { minDate = -Infinity, maxDate = Infinity, selectMonthYear, selectDate, changeSelectedDate } = useCalendar();

  // The limits are compared with the local midnight at which the day starts. A limit that is
  // itself a midnight therefore includes its own day.
  const midnight = convertToEpoch(date.day, date.month, date.year);
  const isInMonth = date.month === selectMonthYear.month && date.year === selectMonthYear.year;
  const isDisabled = !isInMonth || midnight < minDate || midnight > maxDate;
  // A disabled day is not highlighted, even if it is the selected one. With 31 January selected
  // and February shown, a leading cell for 31 January looks like its neighbours.
  const isSelected = !isDisabled && isSameDay(date, selectDate);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={fullDayName(date)}
      {...ariaCurrentProps(isSelected)}
      disabled={isDisabled}
      hitSlop={{ top: 4, bottom: 4, left: 5, right: 5 }}
      style={[styles.cell, styles.circle, { backgroundColor: isSelected ? secondaryColors.main : neutralColors[100] }]}
      onPress={() => changeSelectedDate(date)}
    >
      <Text
        bold={isSelected}
        style={[isSelected && { color: commonColors.white }, isDisabled && { color: neutralColors[500] }]}
      >
        {date.day}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', margin: 4 },
  cell: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 50 },
});
