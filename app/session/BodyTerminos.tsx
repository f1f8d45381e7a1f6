/*
 * Shows the text that asks the member to accept updated terms, with two links set inside the
 * sentence. Pressing a link only passes its page key to `openPage`, so the caller decides how to
 * navigate.
 */
import { StyleSheet, View } from 'react-native';

import { pressOnEnter } from '@/design-system/pressOnKey';

import { MessageText } from '../message';
import { colores, estilosGenerales } from '../ui';

export type TermsPage = 'Terminos' | 'ProteccionDatos';

export function BodyTerminos({ openPage }: { openPage: (page: TermsPage) => void }) {
  // One `open` serves both a press and the Enter key. The link texts bring their own trailing
  // space, which separates them from the "y" that follows.
  const link = (text: string, page: TermsPage) => {
    const open = () => openPage(page);
    return (
      <MessageText role="link" style={styles.link} onPress={open} {...pressOnEnter(open)}>
        {text}
      </MessageText>
    );
  };
  return (
    <View style={styles.column}>
      <MessageText>
        Hemos actualizado nuestros {link('Términos y Condiciones ', 'Terminos')}y nuestras{' '}
        {link('Políticas de Privacidad ', 'ProteccionDatos')}y es necesario que aceptes para ingresar a tu Oficina
        Virtual.
      </MessageText>
      <MessageText>
        Queremos que estés enterado de todas las actualizaciones que hemos realizado para darte una mejor experiencia en
        nuestros canales digitales.
      </MessageText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  link: { ...estilosGenerales.RobotoBold, color: colores.coloresPrimarios.azulArvelia3 },
});
