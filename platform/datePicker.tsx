import DateTimePicker from '@react-native-community/datetimepicker';
import type { ComponentType } from 'react';
import { Platform, StyleSheet } from 'react-native';

export interface SystemDatePickerProps {
  /** Where it opens. */
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  onPick: (day: Date) => void;
  /** The dialog was left without a choice. A wheel would tell it, too, when a date has been typed into it. */
  onDismiss?: () => void;
}

/** The phone's own picker of a day: a dialog on Android; on iOS a wheel, which needs a place and tells every turn. */
export const SystemDatePicker: ComponentType<SystemDatePickerProps> | null = ({
  date,
  minDate,
  maxDate,
  onPick,
  onDismiss,
}) => (
  <DateTimePicker
    mode="date"
    display={Platform.OS === 'ios' ? 'spinner' : 'calendar'}
    locale="es-ES"
    positiveButton={{ label: 'Confirmar' }}
    negativeButton={{ label: 'Cancelar' }}
    value={date}
    minimumDate={minDate}
    maximumDate={maxDate}
    onValueChange={(_event, day) => onPick(day)}
    onDismiss={onDismiss}
    style={styles.wheel}
  />
);

// The wheel keeps its own width, however wide its place is.
const styles = StyleSheet.create({ wheel: { alignSelf: 'center' } });
