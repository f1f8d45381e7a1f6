/*
 * Lets the member choose a payment channel and then opens the web page of that channel. The names
 * and icons are fixed here, while the addresses come from the parameters. The chosen item travels
 * whole as a route parameter to "WebPagarFactura", which takes its title and address from it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useOnMount, useParameters } from '@/app/screen';
import { colores, Heading, SvgImage } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { Text, VariantText } from '@/design-system';

import { icons } from '../icons';
import { useSignedInPerson } from '../useSignedInPerson';

export function PagarFacturaP({ navigation }: ScreenProps<'PagarFacturaP'>) {
  const parameter = useParameters();
  const { isLoading } = useSignedInPerson(navigation);
  // Reported once per opening of the screen; `void` marks that nobody waits for the result.
  useOnMount(() => void ReportEvent.reportarFirebase(42));

  // Built during rendering because the addresses are read through a hook. `id` is the list key, so
  // it must stay unique. A new channel needs an entry here and a parameter for its address, but no
  // change to the markup.
  const channels = [
    { id: 1, nombre: 'Aval Pay', icon: icons.card, url: parameter('PAGAR_FACTURA_URL_AVAL') },
    { id: 2, nombre: 'PSE', icon: icons.twoCards, url: parameter('PAGAR_FACTURA_URL_PSE') },
  ];

  // Back and close differ: back can return to the screen before, with "PlanPremium" as the
  // fallback, while close goes straight to "PlanPremium". A press on a channel replaces this
  // screen, so the web page has to open it anew when the member goes back.
  return (
    <InnerScreen
      title="Pagar factura"
      onBack={() => goBackOr(navigation, 'PlanPremium')}
      onClose={() => navigation.replace('PlanPremium')}
      isLoading={isLoading}
    >
      <Heading>Selecciona tu método de pago:</Heading>
      <Text>Paga aquí tu cuota cada mes:</Text>
      <View style={styles.channels}>
        {channels.map((item) => (
          <Pressable
            key={item.id}
            role="button"
            onPress={() => navigation.replace('WebPagarFactura', { item })}
            style={({ pressed }) => [styles.channel, pressed && styles.pressed]}
          >
            <View style={styles.disc}>
              <SvgImage fileSvg={item.icon} width={60} height={60} />
            </View>
            <Text variant={VariantText.h4} bold style={styles.name}>
              {item.nombre}
            </Text>
          </Pressable>
        ))}
      </View>
    </InnerScreen>
  );
}

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

/**
 * A radius of 49 is just over half of 97, which turns the square into a disc. The icon of 60
 * leaves (97 - 60) / 2 = 18.5 on each side.
 */
const styles = StyleSheet.create({
  channels: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 32 },
  channel: { alignItems: 'center', gap: 10 },
  name: { color: azulArvelia1 },
  pressed: { opacity: 0.6 },
  disc: {
    width: 97,
    height: 97,
    borderRadius: 49,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: azulArvelia3,
  },
});
