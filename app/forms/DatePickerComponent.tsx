import dayjs from 'dayjs';
import { useId, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';

import { DayPicker } from './DayPicker';
import { FieldMessage } from './FieldMessage';

interface DatePickerComponentProps {
  label: string;
  /** The chosen day as the member reads it. */
  value: string;
  /** Where the picker opens. */
  mainDate: string | Date;
  minDate: string;
  maxDate: string;
  /** Undecided while nothing has been chosen. */
  isValid?: boolean;
  textInvalid: string;
  /** Told each day that the member picks, such as "2024/03/5". */
  onDateChange: (day: string) => void;
}

const BLUE = '#0098DA';
const RED = '#ce0019';

/** A row that opens a date picker. */
export function DatePickerComponent({
  label,
  value,
  mainDate,
  minDate,
  maxDate,
  isValid,
  textInvalid,
  onDateChange,
}: DatePickerComponentProps) {
  const messageId = useId();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const isInvalid = isValid === false;
  const stateColor = isInvalid ? RED : BLUE;
  const message = textInvalid || (isInvalid && !mainDate ? 'Campo requerido.' : '');

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        accessibilityHint={message}
        aria-describedby={messageId}
        onPress={() => setOpen(!isOpen)}
        style={[styles.row, { borderBottomColor: value ? stateColor : '#000000' }]}
      >
        <View style={styles.texts}>
          {value !== '' && <Text style={[styles.label, { color: stateColor }]}>{label}</Text>}
          <Text style={[styles.value, isOpen && isInvalid && { color: RED }]}>{value || label}</Text>
        </View>
        <Icon
          name={RegularIcons.Calendar}
          type={IconTypes.regular}
          fill={value ? stateColor : '#757575'}
          width={28}
          height={28}
        />
      </Pressable>
      <FieldMessage id={messageId} error={message} color={isInvalid ? RED : 'rgba(0, 0, 0, 0.38)'} />
      {isOpen && (
        <DayPicker
          label={label}
          date={dayjs(mainDate || undefined).toDate()}
          minDate={dayjs(minDate).toDate()}
          maxDate={dayjs(maxDate).toDate()}
          onPick={(day) => onDateChange(dayjs(day).format('YYYY/MM/D'))}
          canConfirm={value !== ''}
          onConfirm={close}
          onCancel={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, borderBottomWidth: 1 },
  texts: { flex: 1 },
  label: { fontSize: 13, lineHeight: 17 },
  value: { fontSize: Platform.OS === 'android' ? 16 : 15, lineHeight: 22, color: '#4f4f4f' },
});
