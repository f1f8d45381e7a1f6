/*
 * Shows the calendar with its defaults, and once more with a start date and both limits. Months
 * count from 0, so the 8 in the dates is September.
 */
import { Example, Section } from '../gallery/Section';
import { Calendar } from '.';
import { convertToEpoch } from './dates';

export function CalendarGallery() {
  return (
    <Section title="Calendar">
      <Example name="today" wide>
        <Calendar />
      </Example>
      <Example name="from 5 to 20 September 2026" wide>
        <Calendar
          initialDate={convertToEpoch(15, 8, 2026)}
          minDate={convertToEpoch(5, 8, 2026)}
          maxDate={convertToEpoch(20, 8, 2026)}
          withHeaderComponentInYears={false}
        />
      </Example>
    </Section>
  );
}
