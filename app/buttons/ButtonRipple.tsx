import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { accessibilityLabelFor, colores, useTimers } from '../ui';
import { ButtonPersonalized } from './ButtonPersonalized';

interface ButtonRippleProps {
  text: string;
  /** For screen readers, if the screen has several buttons with this text. */
  labelContext?: string;
  /** Called after the ripple, which the next screen would otherwise cover at once. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An outlined button for a row of a card. */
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
