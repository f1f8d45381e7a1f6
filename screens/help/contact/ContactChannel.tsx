/*
 * Draws one contact channel: a heading above a pressable row with an icon and a label. The row is
 * announced as a link, and the same `open` callback serves touch and the handlers from
 * `pressOnEnter`. The caller supplies both the label and the action, so nothing here depends on
 * the kind of channel.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Badge } from '@/app/cards';
import { colores, svgIcon, SvgImage } from '@/app/ui';
import { Text, VariantText } from '@/design-system';
import { pressOnEnter } from '@/design-system/pressOnKey';

interface ContactChannelProps {
  heading: string;
  number?: string;
  text: string;
  open: () => void;
  /** SVG markup that replaces the phone icon. */
  logo?: string;
}

export function ContactChannel({ heading, number, text, open, logo }: ContactChannelProps) {
  // A missing or empty number removes the whole channel, heading included. Callers can therefore
  // build `text` from an empty number, because it is not shown.
  if (!number) return null;
  return (
    <View style={!logo && styles.ruled}>
      <Text variant={VariantText.h4} bold>
        {heading}
      </Text>
      <Pressable
        role="link"
        onPress={open}
        {...pressOnEnter(open)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {logo ? <SvgImage fileSvg={logo} width={42} height={42} /> : <Badge icon={svgIcon('Phone')} />}
        <Text variant={VariantText.h4} bold style={styles.number}>
          {text}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: colores.gris.grisClaro1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 12 },
  pressed: { opacity: 0.6 },
  number: { flexShrink: 1, color: colores.coloresPrimarios.azulArvelia1 },
});
