/*
 * The row above the day grid: an arrow to the previous month, the month and year pickers, and an
 * arrow to the next month. It keeps no state. It reads the month shown from the calendar context
 * and sends changes back there.
 */
import { StyleSheet, View } from 'react-native';

import { BgColors, IconButton } from '../button';
import { IconTypes, RegularIcons } from '../icons';
import { IconSizes } from '../theme';
import { ButtonSelectMonth } from './ButtonSelectMonth';
import { ButtonSelectYear } from './ButtonSelectYear';
import { useCalendar } from './CalendarContext';

export function SliderCalendar() {
  // Months run from 0 to 11, so the arrows change the year as well at either end. From January
  // 2025, the left arrow sends month 11 and year 2024. From March 2025, the right arrow sends only
  // month 3, so changeSelectMonthYear has to accept a change without a year.
  const { selectMonthYear, changeSelectMonthYear } = useCalendar();
  const { month, year } = selectMonthYear;
  return (
    <View style={styles.slider}>
      <IconButton
        name={RegularIcons.Chevronleft}
        type={IconTypes.regular}
        size={IconSizes.ExtraSmall}
        bgColor={BgColors.neutral}
        aria-label="Mes anterior"
        onPress={() => changeSelectMonthYear(month === 0 ? { month: 11, year: year - 1 } : { month: month - 1 })}
      />
      <ButtonSelectMonth />
      <ButtonSelectYear />
      <IconButton
        name={RegularIcons.Chevronright}
        type={IconTypes.regular}
        size={IconSizes.ExtraSmall}
        bgColor={BgColors.neutral}
        aria-label="Mes siguiente"
        onPress={() => changeSelectMonthYear(month === 11 ? { month: 0, year: year + 1 } : { month: month + 1 })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'flex-start' },
});
