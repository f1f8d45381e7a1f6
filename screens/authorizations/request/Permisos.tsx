/*
 * Dialog that explains, after access was denied, how to allow access to the photos in the iPhone
 * settings. It only displays the steps and neither requests the permission nor opens the settings.
 * The parent owns the visibility: the dialog reports what happened through dismiss and stays until
 * visiblePermisos changes.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { MessageButton } from '@/app/buttons';
import { DialogWindow } from '@/app/message';
import { colores, svgFromPath, SvgImage } from '@/app/ui';
import { Text, VariantText } from '@/design-system';

/**
 * Draws a path in the one colour that all steps share. The pictures are made once, when the module
 * loads, and not on each render.
 */
const icon = (lines: string) => svgFromPath(lines, colores.coloresPrimarios.azulArvelia3);

// The icons are from Lucide (design-system/icons/drawings/LICENSE).
const steps = [
  [
    'Abre los ajustes del iPhone',
    icon('M20 7h-9M14 17H5M14 17a3 3 0 1 0 6 0a3 3 0 1 0-6 0zM4 7a3 3 0 1 0 6 0a3 3 0 1 0-6 0z'),
  ],
  [
    'Pulsa privacidad',
    icon(
      'M18 11V6a2 2 0 0 0-4 0M14 10V4a2 2 0 0 0-4 0v2M10 10.5V6a2 2 0 0 0-4 0v8M18 8a2 2 0 1 1 4 0v6a8 8 0 0 1-8 8h-2c-2.8 0-4.5-.86-5.99-2.34l-3.6-3.6a2 2 0 0 1 2.83-2.82L7 15',
    ),
  ],
  [
    'Pulsa fotos',
    icon(
      'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7 9a2 2 0 1 0 4 0a2 2 0 1 0-4 0zM21 15l-3.086-3.086a2 2 0 0 0-2.828 0L6 21',
    ),
  ],
  ['Cambia Trabenza a Activado', icon('M9 5h6a7 7 0 0 1 0 14H9A7 7 0 0 1 9 5zM12 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0z')],
] as const;

interface PermisosProps {
  visiblePermisos: boolean;
  title?: string;
  /**
   * Receives true when the content is touched and false when the member accepts, presses outside
   * or asks to close. The parent must therefore not treat each call as a request to hide the
   * dialog.
   */
  dismiss: (shouldStay: boolean) => void;
}

export function Permisos({ visiblePermisos, title = 'Otorgar Permisos', dismiss }: PermisosProps) {
  // Links the dialog to its heading, so that screen readers can announce it by its title. The
  // generated id stays unique even if several dialogs are mounted.
  const titleId = useId();
  // One handler for the button, a press outside and the system's close request, so that all three
  // report the same.
  const close = () => dismiss(false);
  return (
    <DialogWindow isOpen={visiblePermisos} labelledBy={titleId} onRequestClose={close} onPressOutside={close}>
      <View onTouchStart={() => dismiss(true)} style={styles.content}>
        <Text id={titleId} role="heading" variant={VariantText.h4} bold style={styles.title}>
          {title}
        </Text>
        <Text>Se denegó el acceso anteriormente; por favor otorga el acceso desde Ajustes</Text>
        {steps.map(([text, picture]) => (
          <View key={text} style={styles.step}>
            <SvgImage fileSvg={picture} width={25} height={25} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
      <View style={styles.bar}>
        <MessageButton label="ACEPTAR" onPress={close} />
      </View>
    </DialogWindow>
  );
}

/**
 * The flexible text takes the width left beside the icon, so that a long step wraps instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: 20 },
  title: { lineHeight: 22, color: colores.coloresPrimarios.azulArvelia1 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  bar: { alignItems: 'flex-end', padding: 4, borderTopWidth: 1, borderTopColor: colores.gris.grisClaro1 },
});
