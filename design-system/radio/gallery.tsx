/*
 * Shows one radio group for each variant, with a selected, an unselected and a disabled radio in
 * each.
 */
import { Example, Section } from '../gallery/Section';
import { Radio, RadioGroup, RadioVariants } from '.';

/**
 * Each group keeps its own selection, so choosing `PAC` in one variant leaves the others at `EPS`.
 */
export function RadioGallery() {
  return (
    <Section title="Radio">
      {Object.values(RadioVariants).map((variant) => (
        <Example key={variant} name={variant} wide>
          <RadioGroup value="EPS">
            <Radio label="Plan de beneficios" value="EPS" variant={variant} />
            <Radio label="Plan complementario" value="PAC" variant={variant} />
            <Radio label="Plan cerrado a nuevos afiliados" value="old" variant={variant} disabled />
          </RadioGroup>
        </Example>
      ))}
    </Section>
  );
}
