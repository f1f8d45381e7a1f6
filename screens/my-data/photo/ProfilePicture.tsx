import { Pressable, StyleSheet, View } from 'react-native';

import { estilosGenerales } from '@/app/ui';
import { constantesLocales } from '@/core/constants';
import { Icon, IconTypes, Image, RegularIcons } from '@/design-system';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface ProfilePictureProps {
  photo: string;
  onPress?: () => void;
}

export function ProfilePicture({ photo, onPress }: ProfilePictureProps) {
  const picture = (
    <View style={estilosGenerales.imgCirculoDatos}>
      {/* Remounted for each photo, because the previous one may have failed to load. */}
      <Image
        key={photo}
        src={{ uri: photo }}
        onErrorSource={{ uri: URL_PHOTO_DEFAULT }}
        alt={onPress ? undefined : 'Foto'}
        style={styles.photo}
      />
    </View>
  );
  if (!onPress) return <View style={styles.place}>{picture}</View>;
  return (
    <Pressable
      role="button"
      aria-label="Cambiar foto de perfil"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      {picture}
      <View style={[estilosGenerales.btnCirculoDatos, styles.badge]}>
        <Icon name={RegularIcons.Pen} type={IconTypes.regular} width={20} height={20} fill="#fff" />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: 101, height: 101 },
  pressed: { opacity: 0.8 },
  photo: { width: '100%', height: '100%' },
  badge: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
});
