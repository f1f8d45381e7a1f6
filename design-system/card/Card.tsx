import { type ReactNode, use } from 'react';
import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';

export interface CardProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Card({ style, children, ...others }: CardProps) {
  const { colors, opacities } = use(OstrivanContext).theme;
  const borderColor = colors.primaryColors.main + opacities[30].hex;
  return (
    <PressArea role={others.onPress ? 'button' : undefined} style={[styles.container, { borderColor }, style]} {...others}>
      {children}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  container: {
    minHeight: 20,
    backgroundColor: '#fff',
    borderStyle: 'solid',
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.08,
    shadowRadius: 6,
    elevation: 16,
  },
});
