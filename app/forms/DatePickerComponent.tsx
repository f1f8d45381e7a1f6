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
  value: string;
  /** The preselected day. */
  mainDate: string | Date;
  minDate: string;
  maxDate: string;
  /** Undefined until a day has been chosen. */
  isValid?: boolean;
  textInvalid: string;
  /** Called with each day that the member picks, such as "2024/03/5". */
  onDateChange: (day: string) => void;
}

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
  // On iOS, the wheel would stop spinning if the time of day changed, so start at midnight, as picked days do.
  const firstDay = dayjs(mainDate || undefined)
    .startOf('day')
    .toDate();

  const pick = (day: Date) => onDateChange(dayjs(day).format('YYYY/MM/D'));
  const close = () => setOpen(false);
  const confirm = () => {
    // Except on Android, the picker only reports changes, so report the preselected day if the member just confirms it.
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
