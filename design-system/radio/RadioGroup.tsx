/*
 * Holds the chosen value of a group of radios and shares it, together with a setter, through a
 * context. A choice changes the local state first, and the effect then reports it to `onChange`.
 */
import { createContext, useEffect, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { usePropSyncedState } from '../usePropSyncedState';

/**
 * Without a surrounding group, nothing is selected and choosing does nothing.
 */
export const RadioContext = createContext<[selected: unknown, select: (value: unknown) => void]>([undefined, () => {}]);

export interface RadioGroupProps<Value> {
  value?: Value;
  /** Called with the selected value at the start, and whenever the value or this callback changes. */
  onChange?: (value: Value | undefined) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function RadioGroup<Value>({ value, onChange, style, children }: RadioGroupProps<Value>) {
  // A choice stays until the owner passes a different `value`; rendering again with the same one
  // does not undo it.
  const [selected, select] = usePropSyncedState(value);

  useEffect(() => {
    onChange?.(selected);
  }, [selected, onChange]);

  // The chosen value is wrapped in an updater function, so a value that is itself a function is
  // stored and not called.
  return (
    <View role="radiogroup" style={style}>
      <RadioContext value={[selected, (chosen) => select(() => chosen as Value)]}>{children}</RadioContext>
    </View>
  );
}
