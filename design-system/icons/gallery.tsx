/*
 * Shows the listed icons at 48 by 48, in one section for each type.
 */
import { Example, Section } from '../gallery/Section';
import { colors } from '../theme/colors';
import { DecorativeIcons, Icon, IconTypes, RegularIcons, SolidIcons } from '.';

/**
 * Pairs each type with the names from its own list. 'Question' has to be appended, because
 * `Object.values(SolidIcons)` doesn't yield it.
 */
const tables = [
  [IconTypes.solid, [...Object.values(SolidIcons), 'Question']],
  [IconTypes.regular, Object.values(RegularIcons)],
  [IconTypes.decorative, Object.values(DecorativeIcons)],
] as const;

export function IconGallery() {
  return tables.map(([type, names]) => (
    <Section key={type} title={`Icon, ${type}`}>
      {names.map((name) => (
        <Example key={name} name={name}>
          <Icon name={name} type={type} width={48} height={48} fill={colors.tonalitys.main[400]} />
        </Example>
      ))}
    </Section>
  ));
}
