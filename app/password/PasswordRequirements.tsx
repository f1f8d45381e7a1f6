/*
 * Lists the password requirements and ticks those that the given password meets. The rules come
 * from `requirements`, which the validation uses too, so the list and the validation can't
 * disagree. Nothing is stored: each render tests the password again.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

import { colores, isTallWindow, SvgImage } from '../ui';
import { requirements } from './policies';

const GREEN = colores.coloresDeServicio.verde100;

/**
 * `disc` fills the circle and `check` colours the tick, while the outline is green in both icons.
 */
const tickIcon = (disc: string, check: string) =>
  `<svg width="15" height="15" viewBox="0 0 15 15"><circle cx="7.5" cy="7.5" r="6.75" stroke="${GREEN}" stroke-width="1.5" fill="${disc}"/><path d="M4.5 7.7l2.1 2.1 3.9-4.2" fill="none" stroke="${check}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></svg>`;
/**
 * The icons depend on constants alone, so they are built once and shared by the rows.
 */
const met = tickIcon(GREEN, '#fff');
const notMet = tickIcon('none', GREEN);

export function PasswordRequirements({ passwordString }: { passwordString: string }) {
  return (
    <View style={styles.list}>
      {requirements.map(({ flag, text, isMet }) => {
        // For example, 'Clave1' ticks the letters and the number, but not the special character or
        // the length, as it has 6 of 10 characters.
        const isTicked = isMet(passwordString);
        return (
          <View key={flag} accessible style={styles.row}>
            {/* Without `collapsable={false}`, phones would flatten this view and lose its label. */}
            <View role="img" aria-label={isTicked ? 'Cumple' : 'No cumple'} collapsable={false}>
              <SvgImage fileSvg={isTicked ? met : notMet} width={15} height={15} />
            </View>
            <Text bold={!isTicked} style={[styles.text, !isTicked && styles.missing]}>
              {text}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: {
    flex: 1,
    fontSize: isTallWindow ? 18 : 15,
    lineHeight: isTallWindow ? 24 : 20,
    color: colores.gris.grisOscuro2,
  },
  missing: { color: colores.gris.grisOscuro1 },
});
