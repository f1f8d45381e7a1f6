/*
 * Shows each variant in a group of its own, with the first box checked at the start. The long
 * label shows how text wraps beside the box.
 */
import { Example, Section } from '../gallery/Section';
import { Checkbox, CheckboxGroup, CheckboxVariants } from '.';

export function CheckboxGallery() {
  return (
    <Section title="Checkbox">
      {Object.values(CheckboxVariants).map((variant) => (
        <Example key={variant} name={variant} wide>
          <CheckboxGroup value={['Correo']}>
            {['Correo', 'Mensaje de texto con el estado de mis autorizaciones y citas', 'Llamada'].map((label) => (
              <Checkbox key={label} label={label} value={label} variant={variant} />
            ))}
          </CheckboxGroup>
        </Example>
      ))}
    </Section>
  );
}
