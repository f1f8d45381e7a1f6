/*
 * Shows a dialog for choosing a start and an end date. Each picked date is checked against the
 * other one and the current time, and the verdict is stored with it. Both verdicts must be
 * positive to enable the filter button, and the length of the range is checked only when it is
 * pressed. The choices survive closing, so a parent that wants an empty dialog has to remount it.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { parameter, type StringConstants } from '@/core/store';
import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';

import { TextButton } from '../buttons';
import { DialogContent, DialogWindow } from '../message';
import { estilosGenerales } from '../ui';
import { DatePickerComponent } from './DatePickerComponent';

interface ModalFilterProps {
  modalVisible: boolean;
  closeModal: () => void;
  /** Both dates are at 00:00, even `end`. */
  onPressFilter: (start: Dayjs, end: Dayjs) => void;
  stringConstants: StringConstants;
  /** The maximum length of the range, and how far back the end can be, in days. */
  rangoDiasMaximo?: number | string;
  /** How far back the start can be, in days. */
  numDaysMininum?: number | string;
  /** Overrides `numDaysMininum`. */
  rangeMaxInMinDate?: number | string;
}

/**
 * An empty object means that nothing is chosen yet. An invalid day is stored too, so that the
 * field can show it next to its message.
 */
interface Choice {
  day?: Dayjs;
  isValid?: boolean;
  message?: string;
}

const isNotInFuture = (day: Dayjs) => !day.isAfter(dayjs());

export function ModalFilter({
  modalVisible,
  closeModal,
  onPressFilter,
  stringConstants,
  rangoDiasMaximo = 180,
  numDaysMininum = 180,
  rangeMaxInMinDate,
}: ModalFilterProps) {
  const titleId = useId();
  // Kept from the first render, so that the limits do not move while the dialog is in use.
  const [today] = useState(() => dayjs());
  const [start, setStart] = useState<Choice>({});
  const [end, setEnd] = useState<Choice>({});

  // Formatting drops the time. On 28 June 2024, '365' gives '2023-06-29', and 0 gives the day
  // itself.
  const daysAgo = (days: number | string) => today.subtract(Number(days), 'day').format('YYYY-MM-DD');

  // Judges only the start. If the end was invalid, it stays so until it is chosen again, even if
  // this choice corrects the order. The same day as the end is allowed.
  const chooseStart = (day: Dayjs) => {
    const isInOrder = !end.day || !day.isAfter(end.day);
    const message = isInOrder ? '' : 'La fecha no puede ser mayor que la posterior.';
    setStart({ day, message, isValid: isInOrder && isNotInFuture(day) });
  };
  const chooseEnd = (day: Dayjs) => {
    const isInOrder = !start.day || !day.isBefore(start.day);
    const message = isInOrder ? '' : 'La fecha inicio debe ser menor a fecha fin.';
    setEnd({ day, message, isValid: isInOrder && isNotInFuture(day) });
  };
  // A range that is too long leaves the dialog open without a call. With a limit of 10, 18 to 28
  // June passes. Closing after a successful call is up to the parent.
  const filter = () => {
    if (!start.day || !end.day || end.day.diff(start.day, 'day') > Number(rangoDiasMaximo)) return;
    onPressFilter(start.day, end.day);
  };

  // Without a choice, the shown text is empty, but the picker starts at today.
  const field = ({ day, isValid, message = '' }: Choice) => ({
    value: day?.format('D/MM/YYYY') ?? '',
    mainDate: day?.format('YYYY/MM/D') ?? today.toDate(),
    maxDate: daysAgo(0),
    isValid,
    textInvalid: message,
  });

  return (
    <DialogWindow isOpen={modalVisible} labelledBy={titleId} animationType="fade" onRequestClose={closeModal}>
      <View style={styles.heading}>
        <Icon name={RegularIcons.Filter} type={IconTypes.regular} fill="#4f4f4f" width={24} height={24} />
        <Text id={titleId} role="heading" variant={VariantText.h4} style={styles.title}>
          Filtro
        </Text>
      </View>
      <DialogContent style={styles.fields}>
        <Text>{parameter('TXT_BUSQUEDA_FILTRO', stringConstants)}</Text>
        <DatePickerComponent
          label="Fecha inicio"
          {...field(start)}
          minDate={daysAgo(Number(rangeMaxInMinDate) || numDaysMininum)}
          onDateChange={(text) => chooseStart(dayjs(text))}
        />
        <DatePickerComponent
          label="Fecha fin"
          {...field(end)}
          minDate={daysAgo(rangoDiasMaximo)}
          onDateChange={(text) => chooseEnd(dayjs(text))}
        />
      </DialogContent>
      <View style={[estilosGenerales.fila, estilosGenerales.finalHorizontal, styles.buttons]}>
        <TextButton label="CANCELAR" color="#4f4f4f" onPress={closeModal} />
        <TextButton label="FILTRAR" color="#03a9f4" disabled={!start.isValid || !end.isValid} onPress={filter} />
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16, backgroundColor: '#f7f7f7' },
  title: { color: '#4f4f4f' },
  fields: { gap: 12, paddingHorizontal: 16, paddingVertical: 16 },
  buttons: { flexWrap: 'wrap', padding: 8 },
});
