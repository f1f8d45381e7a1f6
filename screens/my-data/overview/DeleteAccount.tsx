/*
 * Renders a card that leads to the deletion of the account after a warning. Pressing it shows a
 * message with two buttons: one only closes the message, the other closes it and opens
 * EliminarCuenta. The message belongs to the surrounding screen, which passes in the functions to
 * show and hide it.
 */
import { Pressable, StyleSheet } from 'react-native';

import { MessageButton } from '@/app/buttons';
import { card } from '@/app/cards';
import type { Navigation } from '@/app/routes';
import { type useMessage, useParameters, useTimers } from '@/app/screen';
import { colores } from '@/app/ui';
import { GlobalData } from '@/core/store';
import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';

interface DeleteAccountProps {
  navigation: Navigation;
  messages: Pick<ReturnType<typeof useMessage>, 'showMessage' | 'hideMessage'>;
}

export function DeleteAccount({ navigation, messages: { showMessage, hideMessage } }: DeleteAccountProps) {
  const parameter = useParameters(GlobalData.StringConstants);
  const { delayOnIos } = useTimers();

  // The message is hidden before the navigation, which is delayed on iOS so that the message can
  // close before its screen is replaced.
  const openDeletion = () => {
    hideMessage();
    delayOnIos(() => navigation.replace('EliminarCuenta'));
  };
  // Both buttons must hide the message themselves, since they are passed in as custom buttons.
  const warn = () =>
    showMessage('modal_eliminar_cuenta', undefined, {
      otherButtons: (
        <>
          <MessageButton label={parameter('LABEL_CANCEL_MODAL_DELETE_ACCOUNT')} onPress={hideMessage} />
          <MessageButton label={parameter('LABEL_SEND_MODAL_DELETE_ACCOUNT')} isDestructive onPress={openDeletion} />
        </>
      ),
    });

  return (
    <Pressable role="button" onPress={warn} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <Text variant={VariantText.h4} bold style={styles.label}>
        {parameter('LABEL_DELETE_ACCOUNT')}
      </Text>
      <Icon name={RegularIcons.Trash} type={IconTypes.regular} width={24} height={24} fill={RED} />
    </Pressable>
  );
}

/**
 * Must stay above styles, which reads it as soon as the module loads; the component reads it only
 * when it renders.
 */
const RED = colores.coloresDeServicio.rojoError;

/**
 * card is spread first, so that the properties after it take precedence.
 */
const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 14 },
  pressed: { opacity: 0.6 },
  label: { flex: 1, color: RED },
});
