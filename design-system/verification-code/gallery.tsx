/*
 * Shows the code boxes in two states, the default six and a row of four with an error, without any
 * callbacks.
 */
import { Example, Section } from '../gallery/Section';
import { VerificationCode } from '.';

export function VerificationCodeGallery() {
  return (
    <Section title="VerificationCode">
      <Example name="six boxes" wide>
        <VerificationCode />
      </Example>
      <Example name="four boxes, with error" wide>
        <VerificationCode digits={4} errorText="El código no es correcto." />
      </Example>
    </Section>
  );
}
