/*
 * Lists the password rules, each with a badge that shows whether the given password meets it. The
 * rules and their checks come from the `rules` table, so a new entry there appears here without
 * further changes. All checks run again on each render, and nothing is stored.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { Text, VariantText } from '../text';
import { rules } from './rules';

export function PasswordLabels({ passwordString = '' }: { passwordString?: string }) {
  const { neutralColors, primaryColors } = use(OstrivanContext).theme.colors;
  // A met rule fills its badge, an unmet one just has a border.
  const met = { backgroundColor: primaryColors.supplementary, borderColor: primaryColors.supplementary };
  const notMet = { borderColor: neutralColors[500] };

  return (
    <View style={styles.list}>
      {rules.map(({ id, label, isMet }) => {
        const isTicked = isMet(passwordString);
        // `accessible` joins badge and label into one item for screen readers. The badge's label
        // puts the result into words, since the same check icon is drawn in both cases.
        return (
          <View key={id} accessible style={styles.rule}>
            <View
              role="img"
              aria-label={isTicked ? 'Cumple' : 'No cumple'}
              style={[styles.badge, isTicked ? met : notMet]}
            >
              <Icon
                type={IconTypes.regular}
                name={RegularIcons.Check}
                fill={neutralColors[isTicked ? 100 : 500]}
                width={isTicked ? 15 : 16}
                height={16}
              />
            </View>
            <Text variant={VariantText.subtitle} style={[styles.label, { color: neutralColors[500] }]}>
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The badge is 20 wide including its border of 2 on each side, which leaves 16, enough for the
 * wider icon. Long labels can shrink and wrap beside it.
 */
const styles = StyleSheet.create({
  list: { marginTop: 10 },
  rule: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  // A fixed size, so that the label doesn't move when the icon's width changes.
  badge: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 20,
    borderWidth: 2,
    borderRadius: 50,
  },
  label: { flexShrink: 1 },
});
