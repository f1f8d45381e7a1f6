/*
 * Outlined white button that delays its action so that the ripple can be seen.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { accessibilityLabelFor, colores, useTimers } from '../ui';
import { ButtonPersonalized } from './ButtonPersonalized';

interface ButtonRippleProps {
  text: string;
  labelContext?: string;
  /** Called after the ripple has finished, so that the next screen does not cover it. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A press only schedules `onPress`, 700 ms later, so callers must not expect it to run within the
 * touch event. `style` follows the outline and can override it.
 */
export function ButtonRipple({ text, labelContext, onPress, style }: ButtonRippleProps) {
  const { after } = useTimers();
  return (
    <ButtonPersonalized
      isWhite
      title={text}
      aria-label={accessibilityLabelFor(text, labelContext)}
      onPress={() => after(700, onPress)}
      style={[styles.outline, style]}
    />
  );
}

const styles = StyleSheet.create({
  outline: {
    width: 'auto',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: colores.coloresPrimarios.azulArvelia4,
  },
});
