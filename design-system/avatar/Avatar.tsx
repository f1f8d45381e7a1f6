/*
 * Draws a round portrait in one of three fixed sizes, with an optional badge over its lower right
 * corner. The size picks one side length, which shapes both the outer box and the image. The badge
 * is positioned against that box, so it doesn't affect the layout around the avatar.
 */
import { cloneElement, use, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { enumeration } from '../enumeration';
import { Image, type ImageProps } from '../image';
import { OstrivanContext } from '../provider';
import { IconSizes } from '../theme';

export const SizesAvatar = enumeration('little', 'medium', 'big');
export type SizesAvatar = keyof typeof SizesAvatar;

const lengths: Record<SizesAvatar, number> = { little: 60, medium: 100, big: 150 };

/**
 * Width and height are left out of the image's props because `size` decides them.
 */
export interface AvatarProps extends Omit<ImageProps, 'width' | 'height'> {
  /** A badge at the lower right, such as an `IconButton`. */
  icon?: ReactElement<{ size?: IconSizes }>;
  size?: SizesAvatar;
}

/**
 * `style` reaches the image only, after the portrait style, so it can override the border but
 * doesn't resize the box.
 */
export function Avatar({ icon, size = SizesAvatar.medium, style, ...others }: AvatarProps) {
  const { neutralColors } = use(OstrivanContext).theme.colors;
  const length = lengths[size];
  const box = { width: length, height: length };
  // The radius only has to exceed half the side to give a circle: a medium avatar has a side of
  // 100 and a radius of 200.
  const portrait = { ...box, borderRadius: 2 * length, borderWidth: 5, borderColor: neutralColors[200] };
  return (
    <View style={box}>
      <Image style={[portrait, style]} {...others} />
      {icon && <View style={styles.badge}>{cloneElement(icon, { size: IconSizes.Medium })}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', bottom: -5, right: 3 },
});
