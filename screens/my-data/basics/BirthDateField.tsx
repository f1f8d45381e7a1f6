import dayjs from 'dayjs';
import { useState } from 'react';
import type { View } from 'react-native';

import { ButtonSelectForm, DayPicker } from '@/app/forms';
import { svgIcon } from '@/app/ui';

import { iconFieldProps } from '../iconFieldProps';
import { DAY_FORMAT } from './basicData';

interface BirthDateFieldProps {
  ref: (field: View | null) => void;
  messageError: string;
  /** As DD/MM/YYYY, or empty if unknown. */
  value: string;
  onChange: (value: string) => void;
}

const LABEL = 'Fecha de nacimiento';

export function BirthDateField({ value, onChange, ...field }: BirthDateFieldProps) {
  // The value from before the picker opened. Undefined while it is closed.
  const [before, setBefore] = useState<string>();
  const day = dayjs(value, DAY_FORMAT);
  // Use noon, because the phone and the JavaScript engine can differ by an hour for years before 1970.
  const opening = (day.isValid() ? day : dayjs().startOf('day')).hour(12);
  const close = () => setBefore(undefined);

  return (
    <>
      <ButtonSelectForm
        {...iconFieldProps('Calendar')}
        {...field}
        label={LABEL}
        labelAnimated
        textInput={value}
        callbak={() => setBefore(value)}
        secondIcon={svgIcon('ChevronDown')}
      />
      {before !== undefined && (
        <DayPicker
          label={LABEL}
          date={opening.toDate()}
          minDate={new Date(1900, 4, 1)}
          // The end of the day is the same on every render. A spinning wheel stops if its limits change.
          maxDate={dayjs().endOf('day').toDate()}
          onPick={(picked) => onChange(dayjs(picked).format(DAY_FORMAT))}
          canConfirm={value !== before}
          onConfirm={close}
          onCancel={() => {
            onChange(before);
            close();
          }}
        />
      )}
    </>
  );
}
