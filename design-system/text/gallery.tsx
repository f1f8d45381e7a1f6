/*
 * Shows every text variant in normal and bold, then every letter case and every alignment. The
 * examples are built from the option lists, so a new option appears here without further work.
 */
import { Example, Section } from '../gallery/Section';
import { CaseTypes, Text, TextAligns, VariantText } from '.';

/**
 * The sample for the letter cases mixes small and capital letters, so that each of the five
 * results looks different.
 */
export function TextGallery() {
  return (
    <Section title="Text">
      {Object.values(VariantText).flatMap((variant) =>
        [false, true].map((bold) => (
          <Example key={`${variant} ${bold}`} name={`${variant}${bold ? ', bold' : ''}`}>
            <Text variant={variant} bold={bold}>
              Tu salud, más cerca
            </Text>
          </Example>
        )),
      )}
      {Object.values(CaseTypes).map((caseType) => (
        <Example key={caseType} name={caseType}>
          <Text caseType={caseType}>ñandú de BOGOTÁ D.C.</Text>
        </Example>
      ))}
      {Object.values(TextAligns).map((align) => (
        <Example key={align} name={align} wide>
          <Text align={align} decorationLine>
            Términos y condiciones
          </Text>
        </Example>
      ))}
    </Section>
  );
}
