/*
 * Draws the fields for a contributions certificate, each appearing only when the derived form has
 * options for it. It keeps no state: every change goes to the parent as a complete new choice, and
 * the parent passes back a new form. Missing values and a wrong range of months are explained next
 * to the fields concerned.
 */
import dayjs from 'dayjs';

import { DatePickerComponent, DropdownSelector, greyFieldColors } from '@/app/forms';
import { capitalizeLetters } from '@/core/requests';
import { parameter } from '@/core/store';
import { Text } from '@/design-system';

import { type Choice, type formOf, PAZ_Y_SALVO, periodOf } from './choice';
import { rangeError } from './months';

/**
 * The keys are the results of `rangeError`, which the screen also uses as message names; here they
 * lead to the text for the field.
 */
const RANGE_TEXTS = { error_mv044: 'MSG_ERROR_MV044', error_mv045: 'MSG_ERROR_MV045' } as const;

interface ContributionsFieldsProps {
  /**
   * Must be derived from the same `choice`, because both are read together.
   */
  form: ReturnType<typeof formOf>;
  choice: Choice;
  /**
   * Gets the whole next choice rather than a change, so a property left out is cleared.
   */
  onChange: (choice: Choice) => void;
  /** Whether to mark missing fields. */
  isChecked: boolean;
  /**
   * Earliest date the month fields accept; the latest is today.
   */
  oldest: string;
}

export function ContributionsFields({ form, choice, onChange, isChecked, oldest }: ContributionsFieldsProps) {
  const { workers, worker, certificates, certificate, employers, employer, years } = form;
  // Empty strings stand for months not chosen yet.
  const { from = '', to = '' } = choice;
  const nothing = <Text>{parameter('MSG_ERROR_MV071')}</Text>;
  // Gives the text for a required field only after a check, and an empty text otherwise.
  const required = (value?: string) => (isChecked && !value ? parameter('MSG_ERROR_MV001') : '');

  const period = periodOf(form, choice);
  // Stays undefined while the period is incomplete, so a half-filled range shows no range error.
  const wrongRange = period && rangeError(period);
  // With a start in March 2024 and no end, the start shows "03/2024" and the end is marked as
  // missing, even before the button is pressed. The text for a missing month takes precedence over
  // `help`. An empty field passes today as its main date.
  const monthField = (label: string, day: string, change: (day: string) => Choice, help = '') => {
    // A period needs both months, so choosing one marks the other as missing.
    const isMissing = !day && (isChecked || Boolean(from || to));
    return (
      <DatePickerComponent
        label={label}
        value={day && dayjs(day).format('MM/YYYY')}
        mainDate={day || new Date()}
        minDate={oldest}
        maxDate={dayjs().format('YYYY-MM-DD')}
        isValid={!isMissing}
        textInvalid={isMissing ? parameter('MSG_ERROR_MV001') : help}
        onDateChange={(picked) => onChange({ ...choice, ...change(picked) })}
        {...greyFieldColors}
      />
    );
  };

  // Without any type of contributor there is nothing to choose from, so a text replaces all
  // fields.
  if (workers.length === 0) return nothing;
  // Each field clears what depends on it. A new contributor type drops everything else, a new
  // certificate keeps the type and the employer but drops the year and the months, and a new
  // employer drops only the year. Picking the current certificate or employer again changes
  // nothing, so the later fields survive. An empty list of years shows the text instead of the
  // field, while undefined years show neither.
  return (
    <>
      <DropdownSelector
        etiquetaSelector="Tipo Cotizante"
        datosSelector={workers.map((id) => ({ id, valor: capitalizeLetters(id) }))}
        valueDropdown={capitalizeLetters(worker)}
        action={(tipoEmpleado) => onChange({ tipoEmpleado })}
      />
      <DropdownSelector
        etiquetaSelector="Certificado"
        datosSelector={certificates}
        valueDropdown={certificate?.valor ?? ''}
        action={(id) =>
          id !== certificate?.id && onChange({ tipoEmpleado: worker, certificate: id, employer: choice.employer })
        }
        messageError={required(certificate?.id)}
      />
      {employers && employers.length > 0 && (
        <DropdownSelector
          etiquetaSelector="Empleador"
          datosSelector={employers.map((record) => ({
            id: record.numeroIdentificacionEmpleador,
            valor: record.nombreEmpleador,
          }))}
          valueDropdown={employer?.nombreEmpleador ?? ''}
          action={(number) => number !== choice.employer && onChange({ ...choice, employer: number, year: undefined })}
          optional
          withScroll
        />
      )}
      {years?.length === 0 && nothing}
      {years && years.length > 0 && (
        <DropdownSelector
          etiquetaSelector="Año"
          datosSelector={years.map((year) => ({ id: year, valor: String(year) }))}
          valueDropdown={choice.year ?? ''}
          action={(year) => onChange({ ...choice, year })}
          messageError={required(choice.year)}
          withScroll
        />
      )}
      {certificate === PAZ_Y_SALVO && (
        <>
          {monthField('Periodo inicio de cotización (MM/AAAA)', from, (day) => ({ from: day }))}
          {monthField(
            'Periodo fin de cotización (MM/AAAA)',
            to,
            (day) => ({ to: day }),
            wrongRange ? parameter(RANGE_TEXTS[wrongRange]) : '',
          )}
        </>
      )}
    </>
  );
}
