import dayjs from 'dayjs';
import { useState } from 'react';
import { Platform } from 'react-native';

import { svgIcon } from '../ui';
import { ButtonSelectForm } from './ButtonSelectForm';
import { DayPicker } from './DayPicker';
import type { FieldColors } from './fieldColors';
import { fieldColorsOnWhite } from './fieldColorSets';

interface DatePickerComponentProps extends FieldColors {
  label: string;
  /** The chosen day, or its month, as the member reads it. */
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

/** A field that opens a date picker. */
export function DatePickerComponent({
  label,
  value,
  mainDate,
  minDate,
  maxDate,
  isValid,
  textInvalid,
  onDateChange,
  ...colors
}: DatePickerComponentProps) {
  const [isOpen, setOpen] = useState(false);
  const isInvalid = isValid === false;
  // As a picked day comes back: a wheel stops where it is told another time.
  const firstDay = dayjs(mainDate || undefined)
    .startOf('day')
    .toDate();

  const pick = (day: Date) => onDateChange(dayjs(day).format('YYYY/MM/D'));
  const close = () => setOpen(false);
  const confirm = () => {
    // A wheel tells only to which day it was turned. Android's dialog has told the chosen one already.
    if (value === '' && Platform.OS !== 'android') pick(firstDay);
    close();
  };

  return (
    <>
      <ButtonSelectForm
        label={label}
        labelAnimated
        textInput={value}
        messageError={isInvalid ? textInvalid || (mainDate ? '' : 'Campo requerido.') : ''}
        footer={textInvalid}
        isExpanded={isOpen}
        isChoosing={isOpen}
        callbak={() => setOpen(!isOpen)}
        secondIcon={svgIcon('Calendar')}
        {...fieldColorsOnWhite}
        {...colors}
      />
      {isOpen && (
        <DayPicker
          label={label}
          date={firstDay}
          minDate={dayjs(minDate).toDate()}
          maxDate={dayjs(maxDate).toDate()}
          onPick={pick}
          canConfirm
          onConfirm={confirm}
          onCancel={close}
        />
      )}
    </>
  );
}
