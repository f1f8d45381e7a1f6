/*
 * Shows a select with nothing chosen and one that starts with a value.
 */
import { Example, Section } from '../gallery/Section';
import { Select } from '.';

/**
 * Eight options, each at least 32 high (16 of line height and 16 of padding), need 256 and so
 * scroll within the 150 of the list.
 */
const cities = ['Bogotá', 'Medellín', 'Cali', 'Barranquilla', 'Cartagena', 'Bucaramanga', 'Pereira', 'Leticia'];

export function SelectGallery() {
  return (
    <Section title="Select">
      <Example name="nothing chosen" wide>
        <Select label="Ciudad" options={cities} />
      </Example>
      <Example name="with a value" wide>
        <Select label="Ciudad de entrega" options={cities} value="Cali" />
      </Example>
    </Section>
  );
}
