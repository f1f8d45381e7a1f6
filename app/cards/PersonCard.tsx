/*
 * Draws a person as a card: a round portrait, the name, the document, and the relationship if
 * there is one. `Frame` decides whether the whole card can be pressed; `PersonCard` fills it and
 * adds a chevron as the sign that it can. The card keeps no state.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { constantesLocales } from '@/core/constants';
import { CaseTypes, Icon, IconTypes, Image, RegularIcons, Text, VariantText } from '@/design-system';

import { colores } from '../ui';
import { card } from './card';

const { URL_PHOTO_DEFAULT } = constantesLocales;

interface PersonCardProps {
  /**
   * Without a photo the round frame stays empty. The default portrait appears only if a given
   * photo fails to load.
   */
  photo?: string;
  name: string;
  document: string;
  relationship?: string;
  onPress?: () => void;
  /**
   * Keeps the chevron's width on a card that can't be pressed, so that its texts line up with
   * those of pressable cards. The icon is still drawn there, but fully transparent.
   */
  keepsChevronPlace?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function PersonCard({
  photo,
  name,
  document,
  relationship,
  onPress,
  keepsChevronPlace = false,
  style,
}: PersonCardProps) {
  return (
    <Frame onPress={onPress} style={style}>
      <View style={styles.photoFrame}>
        {photo && <Image src={{ uri: photo }} onErrorSource={{ uri: URL_PHOTO_DEFAULT }} style={styles.photo} />}
      </View>
      <View style={styles.texts}>
        <Text variant={VariantText.h4} bold caseType={CaseTypes['Title Case']} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.detail}>{document}</Text>
        {relationship ? (
          <Text caseType={CaseTypes['Title Case']} style={styles.detail}>
            {relationship}
          </Text>
        ) : null}
      </View>
      {(onPress || keepsChevronPlace) && (
        <View style={!onPress && styles.transparent}>
          <Icon
            name={RegularIcons.Chevronright}
            type={IconTypes.regular}
            width={24}
            height={24}
            fill={colores.coloresPrimarios.azulArvelia4}
          />
        </View>
      )}
    </Frame>
  );
}

interface FrameProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Without `onPress` the card is one accessible element but no button, so a screen reader reads its
 * texts together without announcing an action.
 */
function Frame({ onPress, style, children }: FrameProps) {
  if (!onPress)
    return (
      <View accessible style={[styles.card, style]}>
        {children}
      </View>
    );
  // The extra arrow function drops the press event, so `onPress` is called without arguments, as
  // its type says.
  return (
    <Pressable
      role="button"
      onPress={() => onPress()}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...card, flexDirection: 'row', alignItems: 'center', padding: 14, gap: 12 },
  pressed: { opacity: 0.6 },
  photoFrame: {
    width: 64,
    height: 64,
    borderRadius: 32,
    borderWidth: 3,
    borderColor: colores.gris.grisClaro1,
    backgroundColor: colores.gris.grisClaro2,
    overflow: 'hidden',
  },
  photo: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: 3 },
  name: { color: colores.coloresPrimarios.azulArvelia1 },
  detail: { color: colores.gris.grisOscuro2 },
  transparent: { opacity: 0 },
});
