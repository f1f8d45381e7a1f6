/*
 * Shows the menu in its gallery section, at the far end of a row whose spare width lies between
 * the text and the menu. The items carry titles without handlers.
 */
import { View } from 'react-native';

import { Example, Section } from '../gallery/Section';
import { Text } from '../text';
import { Menu } from '.';

export function MenuGallery() {
  return (
    <Section title="Menu">
      <Example name="at the end of a row" wide>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', minHeight: 150 }}>
          <Text>Autorización 4021</Text>
          <Menu items={[{ title: 'Ver detalle' }, { title: 'Descargar' }, { title: 'Compartir' }]} />
        </View>
      </Example>
    </Section>
  );
}
