/*
 * Shows a field whose options unfold below it in the page instead of in a modal. The caller holds
 * the text of the chosen option and is told the id of a new choice, while only the open state
 * lives here. After a choice the options disappear at once, so closing also has to deal with stray
 * taps and with keyboard focus.
 */
import { useRef, useState } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { ariaCurrentProps } from '@/design-system/ariaCurrentProps';
import { primeraLetraEnMayusculaDeString } from '@/services/texts';

import { blockTouches, colores, svgIcon, usePreventDoubleTap } from '../ui';
import { ButtonSelectForm } from './ButtonSelectForm';
import { greyFieldColors } from './fieldColorSets';

interface Option {
  id: string | number;
  valor: string;
}

interface DropdownSelectorProps {
  etiquetaSelector: string;
  datosSelector: readonly Option[];
  /** The text of the chosen option, not its id. */
  valueDropdown: string;
  /**
   * Numeric ids arrive as strings: 7 becomes "7".
   */
  action: (id: string) => void;
  messageError?: string;
  optional?: boolean;
  /**
   * Limits the list to a height of 160, which shows about three and a half rows of the minimum
   * height of 44, and the rest scrolls.
   */
  withScroll?: boolean;
}

export function DropdownSelector({
  etiquetaSelector,
  datosSelector,
  valueDropdown,
  action,
  messageError,
  optional,
  withScroll,
}: DropdownSelectorProps) {
  const field = useRef<View>(null);
  const [wasOpened, setOpened] = useState(false);
  // Derived from the current options, so the list closes if they become empty while it is open.
  // `wasOpened` stays true in that case, and the list shows again once there are options.
  const isOpen = wasOpened && datosSelector.length > 0;
  const once = usePreventDoubleTap();

  const choose = (id: Option['id']) => {
    action(String(id));
    setOpened(false);
    // The content below moves up to where the option was. A double tap must not press it.
    blockTouches();
    // The focused option has disappeared. In browsers, the next Tab would start at the top of the page.
    if (Platform.OS === 'web') field.current?.focus();
  };

  // The error is held back while the list is open, because its message would stand between the
  // field and the options. The current option is found by its text, so options with equal texts
  // are all marked. `keyboardShouldPersistTaps` lets the first tap on an option count even while
  // the keyboard is up.
  return (
    <View>
      <ButtonSelectForm
        ref={field}
        label={etiquetaSelector}
        labelAnimated
        optional={optional}
        textInput={primeraLetraEnMayusculaDeString(valueDropdown)}
        messageError={isOpen ? '' : messageError}
        isExpanded={isOpen}
        callbak={() => once(() => setOpened(!isOpen && datosSelector.length > 0))}
        secondIcon={svgIcon(isOpen ? 'ChevronUp' : 'ChevronDown')}
        {...greyFieldColors}
      />
      {isOpen && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          bounces={false}
          style={[styles.list, withScroll && styles.low]}
        >
          {datosSelector.map(({ id, valor }) => (
            <Pressable
              key={id}
              role="button"
              {...ariaCurrentProps(valor === valueDropdown)}
              onPress={() => choose(id)}
              style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
            >
              <Text style={styles.value}>{valor}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * A `ScrollView` grows to fill free space by default. `flexGrow: 0` keeps the list no taller than
 * its options.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, backgroundColor: colores.gris.grisClaro2 },
  low: { maxHeight: 160 },
  choice: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 25, paddingVertical: 8 },
  pressed: { backgroundColor: colores.gris.grisClaro1 },
  value: { fontSize: 15, lineHeight: 21, color: colores.gris.grisOscuro1 },
});
