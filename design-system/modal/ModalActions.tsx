import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { Button, type ButtonProps } from '../button';

export interface ModalActionsProps<Action> {
  /** Buttons without `text` are not shown, but still count towards the index. */
  actions?: ((Omit<ButtonProps, 'onPress'> & { action?: Action }) | null | undefined)[];
  /** Called with the button's `action`, or with its index if it has none. */
  onPressAction?: (event: GestureResponderEvent, action: Action | number) => void;
  children?: ReactNode;
}

export function ModalActions<Action = never>({ actions, onPressAction, children }: ModalActionsProps<Action>) {
  return (
    <View style={styles.row}>
      {children ||
        actions?.map((entry, index) => {
          if (!entry?.text) return null;
          const { action, ...button } = entry;
          return <Button key={index} {...button} onPress={(event) => onPressAction?.(event, action || index)} />;
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    alignItems: 'center',
    gap: 8,
    overflow: 'hidden',
  },
});
