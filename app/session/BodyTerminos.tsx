import { StyleSheet, Text, View } from 'react-native';

import { colores, estilosGenerales } from '../look';
import { MessageText } from '../message';

export type TermsPage = 'Terminos' | 'ProteccionDatos';

/** The content of the message "terminos". */
export function BodyTerminos({ openPage }: { openPage: (page: TermsPage) => void }) {
  const link = (text: string, page: TermsPage) => (
    <Text role="link" style={styles.link} onPress={() => openPage(page)}>
      {text}
    </Text>
  );
  return (
    <View style={styles.column}>
      <MessageText>
        Hemos actualizado nuestros {link('Términos y Condiciones ', 'Terminos')}
        y nuestras {link('Políticas de Privacidad ', 'ProteccionDatos')}
        y es necesario que aceptes para ingresar a tu Oficina Virtual.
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
