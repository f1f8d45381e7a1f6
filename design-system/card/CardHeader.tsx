/*
 * The coloured strip at the top of a card, with an optional tag above the title and an optional
 * action at the end of the row. The left part takes all the space that the action leaves free.
 */
import { isValidElement, type ReactElement, type ReactNode, use } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { OstrivanContext } from '../provider';
import { Text } from '../text';

export interface CardHeaderProps {
  /**
   * A string is shown as white text. An element is rendered as it is, so neither the default title
   * style nor styles.title reaches it.
   */
  title?: string | ReactElement;
  action?: ReactNode;
  tag?: ReactNode;
  styles?: { container?: ViewStyle; title?: TextStyle };
}

/**
 * The styles prop is renamed to own because the style sheet below already has that name.
 */
export function CardHeader({ title, action, tag, styles: own }: CardHeaderProps) {
  const backgroundColor = use(OstrivanContext).theme.colors.primaryColors.supplementary;
  return (
    <View style={[styles.container, { backgroundColor }, own?.container]}>
      <View style={styles.flex1}>
        {tag && <View style={styles.tagContainer}>{tag}</View>}
        <View style={styles.flex1}>
          {typeof title === 'string' && <Text style={[styles.title, own?.title]}>{title}</Text>}
          {isValidElement(title) && title}
        </View>
      </View>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { padding: 14, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { color: '#fff' },
  tagContainer: { marginBottom: 8 },
  flex1: { flex: 1 },
});
