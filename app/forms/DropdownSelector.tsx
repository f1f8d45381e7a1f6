import { useRef, useState } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { ariaCurrentProps } from '@/design-system/ariaCurrentProps';
import { primeraLetraEnMayusculaDeString } from '@/services/texts';

import { blockTouches, colores, svgIcon, usePreventDoubleTap } from '../ui';
import { ButtonSelectForm } from './ButtonSelectForm';
import { greyFieldColors } from './fieldColorSets';

interface Choice {
  id: string | number;
  valor: string;
}

interface DropdownSelectorProps {
  etiquetaSelector: string;
  datosSelector: readonly Choice[];
  /** The text of what is chosen. The field does not keep it by itself. */
  valueDropdown: string;
  /** Told the `id` of a choice, as text. */
  action: (id: string) => void;
  messageError?: string;
  optional?: boolean;
  /** For a long list: it scrolls by itself. */
  withScroll?: boolean;
}

/** A field whose choices open below it, within the page. */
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
  const isOpen = wasOpened && datosSelector.length > 0;
  const once = usePreventDoubleTap();

  const choose = (id: Choice['id']) => {
    action(String(id));
    setOpened(false);
    // What stands below moves to where the choice was.
    blockTouches();
    // The choice that had the focus is gone; in a browser the next Tab would begin at the top of the page.
    if (Platform.OS === 'web') field.current?.focus();
  };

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

const styles = StyleSheet.create({
  list: { flexGrow: 0, backgroundColor: colores.gris.grisClaro2 },
  low: { maxHeight: 160 },
  choice: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 25, paddingVertical: 8 },
  pressed: { backgroundColor: colores.gris.grisClaro1 },
  value: { fontSize: 15, lineHeight: 21, color: colores.gris.grisOscuro1 },
});
