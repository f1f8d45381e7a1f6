import { createContext, type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { usePropSyncedState } from '../usePropSyncedState';

export type CheckboxValue = string | number;
type Selection = CheckboxValue[] | undefined;

export const CheckBoxContext = createContext<readonly [Selection, (selection: Selection) => void]>([
  undefined,
  () => {},
]);

export interface CheckboxGroupProps {
  /** The initial selection. If its values change later, it replaces the current selection. */
  value?: CheckboxValue[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onChange?: (selection: Selection) => void;
}

export function CheckboxGroup({ value, style, children, onChange }: CheckboxGroupProps) {
  const group = usePropSyncedState<Selection>(value, sameValues);
  const [selection] = group;

  useEffect(() => {
    onChange?.(selection);
  }, [selection, onChange]);

  return (
    <CheckBoxContext value={group}>
      <View style={style}>{children}</View>
    </CheckBoxContext>
  );
}

// A parent may pass a new but equal list on every render. If this counted as a change, it would cause an endless loop.
function sameValues(one: Selection, other: Selection) {
  return one?.length === other?.length && one?.every((value, index) => value === other?.[index]) !== false;
}
