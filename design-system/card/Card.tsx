/*
 * A white, rounded box with a border and a shadow, built on PressArea so that the whole card can
 * react to a press. Remaining props are passed on after the card's own, so a caller can replace
 * the role chosen here.
 */
import { type ReactNode, use } from 'react';
import { Platform, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';

export interface CardProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The card has the button role only if it has an onPress. Otherwise it would be announced as a
 * button that does nothing.
 */
export function Card({ style, children, ...others }: CardProps) {
  const { colors, opacities } = use(OstrivanContext).theme;
  // Appends the opacity as hex digits, so the main colour has to be a hex string without an alpha
  // part.
  const borderColor = colors.primaryColors.main + opacities[30].hex;
  return (
    <PressArea
      role={others.onPress ? 'button' : undefined}
      style={[styles.container, { borderColor }, style]}
      {...others}
    >
      {children}
    </PressArea>
  );
}

const shadow: ViewStyle =
  Platform.OS === 'ios'
    ? // With `overflow: 'hidden'`, iOS would clip any other kind of shadow.
      { boxShadow: '0 8px 12px rgba(0, 0, 0, 0.08)' }
    : {
        shadowColor: '#000',
        shadowOffset: { width: 0, height: 8 },
        shadowOpacity: 0.08,
        shadowRadius: 6,
        elevation: 16,
      };

/**
 * Hiding the overflow makes a coloured header follow the rounded corners.
 */
const styles = StyleSheet.create({
  container: {
    minHeight: 20,
    backgroundColor: '#fff',
    borderStyle: 'solid',
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
    ...shadow,
  },
});
