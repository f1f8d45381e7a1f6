import DateTimePicker from '@react-native-community/datetimepicker';
import type { ComponentType } from 'react';
import { Platform, StyleSheet } from 'react-native';

export interface SystemDatePickerProps {
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  onPick: (day: Date) => void;
  /** Called when Android's dialog is cancelled. Don't use it on iOS, where typing a date also calls it. */
  onDismiss?: () => void;
}

/** A dialog on Android, and on iOS a wheel that calls `onPick` on each turn. */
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

// The wheel has a fixed width, so centre it.
const styles = StyleSheet.create({ wheel: { alignSelf: 'center' } });
