/*
 * Shows a read-only field and, below it, a list of options that opens and closes. A press on the
 * field flips `isClosed`, and a choice is reported, stored and followed by closing the list. The
 * selection is local state that follows the `value` prop, so a choice appears even if the owner
 * does not pass it back. A closed list is hidden by style and stays mounted.
 */
import { use, useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type TextInput,
} from 'react-native';

import { ariaCurrentProps } from '../ariaCurrentProps';
import { Card, CardContent } from '../card';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { Input, InputVariants, type InputProps } from '../input';
import { OstrivanContext } from '../provider';
import { InputModeOptions, Text } from '../text';
import { usePropSyncedState } from '../usePropSyncedState';

export interface SelectProps extends Pick<InputProps, 'label' | 'inputMode' | 'onPressContainer'> {
  /**
   * Need not be one of the options: the field shows it as it is, and no option is then marked.
   */
  value?: string;
  /**
   * Options are keyed by position, so texts may repeat, but all copies of the selected text are
   * marked.
   */
  options?: string[];
  /**
   * Also called when the option that is already selected is chosen again.
   */
  onChange?: (event: GestureResponderEvent, option: string) => void;
}

export function Select({
  value,
  label,
  options = [],
  inputMode = InputModeOptions.text,
  onChange,
  onPressContainer,
}: SelectProps) {
  const { neutralColors } = use(OstrivanContext).theme.colors;
  const [selected, setSelected] = usePropSyncedState(value);
  const [isClosed, setIsClosed] = useState(true);
  // Filled through `onRef`, and needed to give the focus back after a choice in a browser.
  const field = useRef<TextInput>(null);

  // `onChange` runs before the state changes, so if it throws, the list stays open with the old
  // selection.
  const choose = (event: GestureResponderEvent, option: string) => {
    onChange?.(event, option);
    setSelected(option);
    setIsClosed(true);
    // The focused option is now hidden. In a browser, the next Tab would start at the top of the page.
    if (Platform.OS === 'web') field.current?.focus();
  };

  // The name of the chevron joins whatever is present: `Ciudad` and `Cali` give `Ciudad: Cali`,
  // `Ciudad` alone stays `Ciudad`, and with neither it is `Opciones`.
  return (
    <View>
      <Input
        variant={InputVariants.outlined}
        editable={false}
        value={selected ?? ''}
        label={label}
        inputMode={inputMode}
        onRef={(handle) => {
          field.current = handle;
        }}
        onPressContainer={(event) => {
          // The owner's handler runs both when the list opens and when it closes.
          onPressContainer?.(event);
          setIsClosed(!isClosed);
        }}
        // With the keyboard or a screen reader, the list is opened with the chevron icon instead of the field.
        tabIndex={-1}
        endIcon={
          <Icon
            type={IconTypes.regular}
            name={isClosed ? RegularIcons.ChevronDown : RegularIcons.ChevronUp}
            aria-label={[label, selected].filter(Boolean).join(': ') || 'Opciones'}
            aria-expanded={!isClosed}
          />
        }
      />
      <Card style={[styles.card, isClosed && styles.closed]}>
        <CardContent style={styles.content}>
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
            {options.map((option, index) => (
              <Pressable
                key={index}
                role="button"
                {...ariaCurrentProps(option === selected)}
                onPress={(event) => choose(event, option)}
                style={({ pressed }) => [
                  styles.option,
                  (pressed || option === selected) && { backgroundColor: neutralColors[300] },
                ]}
              >
                {({ pressed }) => <Text style={pressed && styles.pressed}>{option}</Text>}
              </Pressable>
            ))}
          </ScrollView>
        </CardContent>
      </Card>
    </View>
  );
}

/**
 * `display: 'none'` takes the closed list out of the layout and out of the Tab order. An open list
 * grows to a height of 150 and scrolls beyond that.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 5 },
  closed: { display: 'none', opacity: 0 },
  content: { padding: 0 },
  list: { maxHeight: 150 },
  option: { padding: 8 },
  pressed: { opacity: 0.6 },
});
