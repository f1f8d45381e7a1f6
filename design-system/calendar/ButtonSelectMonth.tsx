/*
 * Lets the user choose the month that the calendar shows, from a drop-down of month names. Months
 * are handled by their index, from 0 for the first to 11 for the last. The open state lives in the
 * calendar's context rather than here.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { Text } from '../text';
import { useCalendar } from './CalendarContext';
import { DropDown } from './DropDown';

export function ButtonSelectMonth() {
  const { months, selectMonthYear, changeSelectMonthYear, openButtonSelectMonth, setOpenButtonSelectMonth } =
    useCalendar();
  return (
    <DropDown
      label="Mes"
      text={months[selectMonthYear.month]!}
      open={openButtonSelectMonth}
      setOpen={setOpenButtonSelectMonth}
    >
      {months.map((name, month) => (
        <TouchableOpacity
          key={name}
          accessibilityRole="button"
          {...ariaCurrentProps(month === selectMonthYear.month)}
          hitSlop={2}
          style={styles.option}
          onPress={() => {
            // Passing the month alone keeps the year shown. The selected day isn't changed either.
            changeSelectMonthYear({ month });
            setOpenButtonSelectMonth(false);
          }}
        >
          <Text>{name}</Text>
        </TouchableOpacity>
      ))}
    </DropDown>
  );
}

/**
 * The margins leave a gap of 4 between two options, which their hit slops of 2 fill exactly
 * without overlapping.
 */
const styles = StyleSheet.create({
  option: { marginVertical: 2 },
});
