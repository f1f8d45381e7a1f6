/*
 * Lets the member pick a day with whatever the platform offers: the system picker alone on
 * Android, the system picker in a bottom sheet elsewhere, or the `Calendar` in that sheet where
 * there is no system picker. The sheet reports selections through `onPick` and leaves confirming
 * to its button, while on Android one choice does both. No selected day is kept here, so the
 * caller must store what `onPick` reports.
 */
import { use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Calendar } from '@/design-system';
import { SystemDatePicker } from '@/platform/datePicker';

import { TextButton } from '../buttons';
import { AppModal, colores } from '../ui';

interface DayPickerProps {
  label: string;
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  /** Called whenever the member selects a day, even before it is confirmed. On Android, called only on confirmation. */
  onPick: (day: Date) => void;
  /**
   * Only enables the sheet's button. The Android picker does not consult it.
   */
  canConfirm: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

export function DayPicker({ label, date, minDate, maxDate, onPick, canConfirm, onConfirm, onCancel }: DayPickerProps) {
  // Reading the context directly gives null where there is no provider, whereas
  // `useSafeAreaInsets` would throw. Hence the `insets?.bottom` below.
  const insets = use(SafeAreaInsetsContext);

  if (SystemDatePicker && Platform.OS === 'android') {
    // The day is reported first, so the caller has received it by the time `onConfirm` runs, which
    // may close the picker.
    const confirm = (day: Date) => {
      onPick(day);
      onConfirm();
    };
    return <SystemDatePicker {...{ date, minDate, maxDate }} onPick={confirm} onDismiss={onCancel} />;
  }
  // `Calendar` works with times in milliseconds, so dates are converted on the way in and back
  // again on selection. A missing limit stays undefined.
  return (
    <AppModal transparent animationType="slide" onRequestClose={onCancel} aria-label={label}>
      <View style={styles.backdrop}>
        <View accessibilityViewIsModal style={[styles.sheet, { paddingBottom: insets?.bottom }]}>
          <View style={styles.buttons}>
            <TextButton label="Cancelar" color="#4f4f4f" onPress={onCancel} />
            <TextButton
              label="Confirmar"
              color={colores.coloresPrimarios.azulArvelia4}
              disabled={!canConfirm}
              onPress={onConfirm}
            />
          </View>
          {SystemDatePicker ? (
            <SystemDatePicker {...{ date, minDate, maxDate, onPick }} />
          ) : (
            <View style={styles.calendar}>
              <Calendar
                initialDate={date.getTime()}
                minDate={minDate?.getTime()}
                maxDate={maxDate?.getTime()}
                onSelectDate={(time) => onPick(new Date(time))}
              />
            </View>
          )}
        </View>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colores.negro.negro50 },
  sheet: { backgroundColor: colores.blanco.blanco100 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderBottomColor: colores.gris.grisClaro1,
  },
  calendar: { alignSelf: 'center', width: '100%', maxWidth: 420, padding: 16 },
});
