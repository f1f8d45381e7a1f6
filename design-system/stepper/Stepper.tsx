/*
 * Draws a row of numbered steps joined by lines. The look and the spoken state of a step follow
 * from comparing its number with `activeStep`, so the component keeps no state and the owner moves
 * it forward by passing another number.
 */
import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon, IconTypes, RegularIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { useFontFace } from '../text/useFontFace';

export interface StepperProps {
  steps: { label: string }[];
  /** Starts at 1. */
  activeStep?: number;
  /** Ignored. */
  backgroundColorCircle?: unknown;
}

/**
 * Numbers outside the list are valid: 0, the default, leaves all steps pending, and `steps.length
 * + 1` completes them all.
 */
export function Stepper({ steps, activeStep = 0 }: StepperProps) {
  const { primaryColors, backgroundColors } = use(OstrivanContext).theme.colors;
  const color = primaryColors.main;
  // Both fonts are fetched before the loop, because hooks must run the same number of times even
  // when the number of steps changes.
  const regular = useFontFace(400);
  const bold = useFontFace(700);

  return (
    <View style={styles.row} role="list">
      {steps.map(({ label }, index) => {
        const number = index + 1;
        // With `activeStep` 2 of 3, step 1 is completed, step 3 is pending and step 2, being
        // neither, is the current one.
        const isCompleted = number < activeStep;
        const isPending = number > activeStep;
        // Pending circles are filled as well, so that they cover the end of the connector that
        // reaches their centre.
        const fill = isPending ? backgroundColors.default : color;
        const state = isCompleted ? 'completado' : isPending ? 'pendiente' : 'actual';
        // `accessible` makes the circle and the label one element, read by its `aria-label`. The
        // last step has no connector, since nothing follows it.
        return (
          <View
            key={number}
            style={styles.column}
            role="listitem"
            accessible
            aria-label={`Paso ${number} de ${steps.length}, ${state}: ${label}`}
          >
            {number < steps.length && <View style={[styles.connector, { backgroundColor: color }]} />}
            <View style={[styles.circle, { borderColor: color, backgroundColor: fill }]}>
              {isCompleted ? (
                <Icon type={IconTypes.regular} name={RegularIcons.Check} fill="#fff" />
              ) : (
                <Text style={[styles.number, bold, { color: isPending ? color : '#fff' }]}>{number}</Text>
              )}
            </View>
            <Text style={[styles.label, isPending ? regular : bold, { color }]}>{label}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The connector starts at the centre of its column and is one column wide, so it ends at the
 * centre of the next. A top of 15 plus half its height of 2 gives 16, the middle of the circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-start' },
  column: { flex: 1, alignItems: 'center' },
  connector: { position: 'absolute', top: 15, left: '50%', width: '100%', height: 2 },
  circle: { width: 32, height: 32, borderRadius: 16, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 12, padding: 4 },
  label: { marginTop: 6, textAlign: 'center' },
});
