/*
 * Examples for the screen container, each drawn inside a small imitation of a phone, and for the
 * counter.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Example, Section } from '../gallery/Section';
import { Text } from '../text';
import { Container, IncrementalInput } from '.';

/**
 * Gives Container a fixed size to fill and supplies invented insets. Without insets, the safe area
 * would leave no strips at the top and bottom in which to see the outer colours.
 */
function Phone({ children }: { children: ReactNode }) {
  return (
    <SafeAreaInsetsContext value={{ top: 30, bottom: 20, left: 0, right: 0 }}>
      <View style={{ width: 180, height: 320 }}>{children}</View>
    </SafeAreaInsetsContext>
  );
}

/**
 * The second example uses a different colour for each part, so that the strips and the shaded
 * background can be told apart.
 */
export function ContainerGallery() {
  return (
    <Section title="Container">
      <Example name="default colours">
        <Phone>
          <Container>
            <Text>Contenido</Text>
          </Container>
        </Phone>
      </Example>
      <Example name="own colours, shaded">
        <Phone>
          <Container colors={{ statusBar: '#002F87', backgroundColor: ['#00B4E3', '#FAFAFA'], down: '#B4B4B4' }}>
            <Text>Contenido</Text>
          </Container>
        </Phone>
      </Example>
    </Section>
  );
}

/**
 * The default counter starts at 0, below its minimum of 1, so both of its buttons are enabled. The
 * other two start exactly at a limit, the second of them at the default minimum, and show a
 * disabled button.
 */
export function IncrementalInputGallery() {
  return (
    <Section title="IncrementalInput">
      <Example name="default">
        <IncrementalInput />
      </Example>
      <Example name="at its least value">
        <IncrementalInput initialValue={1} />
      </Example>
      <Example name="at its greatest value">
        <IncrementalInput initialValue={12} maxValue={12} />
      </Example>
    </Section>
  );
}
