/*
 * Shows the rule list for three passwords and the strength display at each of its four levels.
 */
import { Example, Section } from '../gallery/Section';
import { PasswordLabels, PasswordStrength } from '.';

/**
 * "Clave-1" has 7 characters and misses just the length rule, while "Clave-Segura1" meets all
 * five.
 */
export function PasswordGallery() {
  return (
    <Section title="PasswordLabels and PasswordStrength">
      {['', 'Clave-1', 'Clave-Segura1'].map((password) => (
        <Example key={password} name={`password "${password}"`}>
          <PasswordLabels passwordString={password} />
        </Example>
      ))}
      {([0, 1, 2, 3] as const).map((level) => (
        <Example key={level} name={`level ${level}`} wide>
          <PasswordStrength stateStrong={level} />
        </Example>
      ))}
    </Section>
  );
}
