/*
 * Shows a dialog with a check box for each kind of detail that may be wrong. The selection lives
 * here until it is sent, and the caller gets it through `btnConfirm` once there is a choice and a
 * network. The dialog doesn't close itself; the caller does that by no longer rendering it.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/app/buttons';
import { CheckBoxRow, FieldMessage, toggleItem } from '@/app/forms';
import { DialogContent, DialogWindow, ModalGeneral } from '@/app/message';
import { useBusy, useMessage, useParameters } from '@/app/screen';
import { colores, estilosGenerales } from '@/app/ui';
import { Text, VariantText } from '@/design-system';

/**
 * These serve as labels and as values. The caller joins the chosen ones, for example as
 * 'Teléfono|Dirección'.
 */
const OPTIONS = ['Teléfono', 'Dirección', 'Especialidad'];

interface ModalReporteProps {
  /**
   * Serves both the cancel button and the system's request to close, such as Android's back
   * button.
   */
  btnClose: () => void;
  /**
   * Gets at least one option, in the order in which `toggleItem` keeps them.
   */
  btnConfirm: (selected: string[]) => void;
}

/** Asks which details of a provider are wrong. */
export function ModalReporte({ btnClose, btnConfirm }: ModalReporteProps) {
  const titleId = useId();
  const errorId = useId();
  const parameter = useParameters();
  const { message, requireNetwork } = useMessage();
  const { run } = useBusy();
  const [selected, setSelected] = useState<string[]>([]);
  // Set only by an attempt to send, so the dialog doesn't open with an error.
  const [lacksChoice, setLacksChoice] = useState(false);

  const toggle = (option: string) => {
    // Works from the latest selection, so that two quick presses don't overwrite each other.
    setSelected((last) => toggleItem(last, option));
    setLacksChoice(false);
  };

  const send = () =>
    run(async () => {
      // The choice is checked before the network, so an empty selection shows just the field
      // error. Without a network the dialog stays open and keeps the selection.
      if (selected.length === 0) setLacksChoice(true);
      else if (await requireNetwork()) btnConfirm(selected);
    });

  return (
    <DialogWindow isOpen labelledBy={titleId} animationType="fade" onRequestClose={btnClose}>
      <View style={styles.heading}>
        <Text id={titleId} role="heading" variant={VariantText.h4} bold style={styles.title}>
          Reporte
        </Text>
      </View>
      <DialogContent style={styles.content}>
        <FieldMessage
          id={errorId}
          error={lacksChoice ? parameter('MSG_SELECCIONA_OPCION') : ''}
          color={colores.coloresDeServicio.rojoError}
        />
        {OPTIONS.map((option) => (
          <CheckBoxRow
            key={option}
            label={option}
            isChecked={selected.includes(option)}
            onPress={() => toggle(option)}
          />
        ))}
      </DialogContent>
      <View style={[estilosGenerales.fila, estilosGenerales.finalHorizontal, styles.buttons]}>
        <TextButton label="CANCELAR" color={colores.gris.grisOscuro2} onPress={btnClose} />
        <TextButton label="ENVIAR" color={colores.coloresPrimarios.azulArvelia3} onPress={send} />
      </View>
      {/* Inside the dialog, because the screen's own message would only appear after the dialog has closed. */}
      <ModalGeneral {...message} />
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  heading: { padding: 16, backgroundColor: colores.gris.grisClaro2 },
  title: { color: colores.coloresPrimarios.azulArvelia1 },
  content: { paddingHorizontal: 20, paddingVertical: 10 },
  buttons: { flexWrap: 'wrap', padding: 4 },
});
