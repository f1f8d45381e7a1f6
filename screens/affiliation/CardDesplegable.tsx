/*
 * Shows a header that opens and closes the content below it. The card keeps `isOpen` itself and
 * starts closed; the chevron, `aria-expanded` and the presence of the content all follow from it.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { colores, usePreventDoubleTap } from '@/app/ui';
import { Icon, IconTypes } from '@/design-system';

interface CardDesplegableProps {
  header: ReactNode;
  children: ReactNode;
}

/**
 * Closing removes the children instead of hiding them, so state kept inside them is lost. Header
 * and body are siblings in a fragment, so the parent's layout applies to both.
 */
export function CardDesplegable({ header, children }: CardDesplegableProps) {
  const [isOpen, setOpen] = useState(false);
  const once = usePreventDoubleTap();
  return (
    <>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => once(() => setOpen(!isOpen))}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <View style={styles.content}>{header}</View>
        <Icon
          name={isOpen ? 'ChevronUp' : 'ChevronDown'}
          type={IconTypes.regular}
          width={24}
          height={24}
          fill={colores.coloresPrimarios.azulArvelia3}
        />
      </Pressable>
      {isOpen && <View style={styles.body}>{children}</View>}
    </>
  );
}

/**
 * `content` takes the remaining width, which keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 48, padding: 14 },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  content: { flex: 1 },
  body: { gap: 12, paddingHorizontal: 14, paddingBottom: 14 },
});
