/*
 * Shows a button that opens a small menu for editing personal data, changing the password or
 * signing out. The entries are rebuilt on each render from the current parameters, and each pairs
 * a label with an action. Pressing an entry closes the modal first and then runs its action. The
 * editors receive the screen to return to as `backScreen`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { GlobalData } from '@/core/store';
import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';
import { endSession } from '@/services/logout';

import type { Navigation, PlainRouteName } from '../../routes';
import { useParameters, useTimers } from '../../screen';
import { AppModal, colores, useReturnFocus } from '../../ui';

interface MenuContextualProps {
  navigation: Navigation;
  screen: PlainRouteName;
}

export function MenuContextual({ navigation, screen }: MenuContextualProps) {
  const [modalVisible, setModalVisible] = useState(false);
  const opener = useReturnFocus(modalVisible);
  const parameter = useParameters(GlobalData.StringConstants);
  const { delayOnIos } = useTimers();
  // Below a height of 670 the list starts at 80 instead of 62.
  const isLow = useWindowDimensions().height < 670;

  // Calling `edit` only builds the press handler; navigation starts when that handler runs. The
  // 500 ms give the modal time to fade out before the screen beneath it is replaced.
  const edit = (editor: 'EditarBasicos' | 'EditarContacto' | 'EditarPassword') => () =>
    delayOnIos(() => navigation.replace(editor, { backScreen: screen }), 500);
  // The parameter must be exactly "true"; "TRUE" hides the first entry. Labels double as React
  // keys, so they have to differ from one another.
  const menuItems = [
    ...(parameter('MOSTRAR_OPCION_MIS_DATOS_EDITAR') === 'true'
      ? [{ label: 'Información básica', action: edit('EditarBasicos') }]
      : []),
    { label: 'Información de contacto', action: edit('EditarContacto') },
    { label: 'Cambiar contraseña', action: edit('EditarPassword') },
    { label: 'Cerrar sesión', action: () => endSession(navigation) },
  ];
  const close = () => setModalVisible(false);

  return (
    <>
      <Pressable
        ref={opener}
        role="button"
        aria-label="Opciones de la cuenta"
        aria-expanded={modalVisible}
        hitSlop={10}
        onPress={() => setModalVisible(true)}
        style={({ pressed }) => [styles.button, pressed && styles.pressedButton]}
      >
        <Icon name={RegularIcons.Ellipsisvertical} type={IconTypes.regular} width={24} height={24} fill="#fff" />
      </Pressable>
      <AppModal
        visible={modalVisible}
        transparent
        animationType="fade"
        aria-label="Opciones de la cuenta"
        onRequestClose={close}
      >
        <View style={[styles.list, isLow && styles.lowList]}>
          {menuItems.map(({ label, action }) => (
            <Pressable
              key={label}
              role="button"
              onPress={() => {
                // Closing comes first, so the delay in `edit` runs while the menu is already on
                // its way out.
                close();
                action();
              }}
              style={({ pressed }) => [styles.entry, pressed && styles.pressedEntry]}
            >
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
        </View>
        <Pressable role="button" aria-label="Cerrar opciones" onPress={close} style={StyleSheet.absoluteFill} />
      </AppModal>
    </>
  );
}

/**
 * The `zIndex` of `list` matters: the pressable that closes the menu is rendered after the list
 * and fills the modal, so without it that layer would lie on top and take the presses meant for
 * the entries.
 */
const styles = StyleSheet.create({
  button: { width: 25, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressedButton: { opacity: 0.6 },
  list: {
    position: 'absolute',
    zIndex: 1,
    top: 62,
    right: 10,
    maxWidth: '90%',
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: colores.blanco.blanco100,
    // On older phones, which don't render the shadow, the border separates the menu from the screen.
    borderWidth: 1,
    borderColor: colores.gris.grisClaro1,
    boxShadow: '0 4px 16px rgba(0,0,0,0.3)',
  },
  lowList: { top: 80 },
  entry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 18, paddingVertical: 8 },
  pressedEntry: { backgroundColor: colores.gris.grisClaro2 },
  label: { fontSize: 16, lineHeight: 22, color: colores.gris.grisOscuro1 },
});
