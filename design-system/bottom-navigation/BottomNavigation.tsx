/*
 * Lays out a row of navigation actions and holds which one is selected. The selection starts from
 * the `selected` prop and is shared through a context, where each action compares it with its own
 * value and replaces it on a tap. A later change of the prop overrides what a tap has chosen.
 */
import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { OstrivanContext } from '../provider';
import { usePropSyncedState } from '../usePropSyncedState';

type Selection = readonly [selected: unknown, select: (value: unknown) => void];

/**
 * The default lets an action render outside a bar: nothing is selected for it except an undefined
 * value, and selecting does nothing.
 */
export const SelectionContext = createContext<Selection>([undefined, () => {}]);

export interface BottomNavigationProps {
  /** The value of the selected action. */
  selected?: unknown;
  children?: ReactNode;
}

export function BottomNavigation({ selected, children }: BottomNavigationProps) {
  const { neutralColors } = use(OstrivanContext).theme.colors;
  const selection = usePropSyncedState(selected);
  return (
    <SelectionContext value={selection}>
      <View style={[styles.bar, { backgroundColor: neutralColors[400] }]}>{children}</View>
    </SelectionContext>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-around', padding: 8 },
});
