/*
 * Shows one photo over a dark backdrop in a modal. The caller decides when it is mounted: the
 * backdrop, the close button and the modal's own close request all just call btnClose.
 */
import { use } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AppModal, colores } from '@/app/ui';
import { Icon, IconTypes, Image } from '@/design-system';
import { PressArea } from '@/design-system/PressArea';

interface ImageViewProps {
  foto: string;
  name: string;
  btnClose: () => void;
}

export function ImageView({ foto, name, btnClose }: ImageViewProps) {
  // Read straight from the context, which gives null without a provider, where the
  // useSafeAreaInsets hook would throw. The button then simply has no top offset.
  const insets = use(SafeAreaInsetsContext);
  // The backdrop comes first so that the photo and the button are drawn above it.
  return (
    <AppModal transparent animationType="fade" onRequestClose={btnClose} aria-label={`Foto de ${name}`}>
      <PressArea aria-hidden onPress={btnClose} style={styles.backdrop} />
      <Image src={{ uri: foto }} alt={name} style={styles.photo} />
      <Pressable role="button" aria-label="Cerrar" onPress={btnClose} style={[styles.close, { top: insets?.top }]}>
        <Icon name="Close" type={IconTypes.regular} width={24} height={24} fill={colores.blanco.blanco100} />
      </Pressable>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.85)' },
  photo: { width: '100%', aspectRatio: 1, marginVertical: 'auto' },
  close: { position: 'absolute', right: 0, padding: 16 },
});
