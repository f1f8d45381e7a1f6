/*
 * Renders a round, pressable icon whose colours come from a named colour set in the theme. The
 * outlined variant is derived from the same set, and `customStyles` can replace the result state
 * by state. The frame gets the background or ring, while the fill is split off and passed to the
 * icon.
 */
import { use } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { hitSlopFor } from '../hitSlopFor';
import { Icon, type IconName, IconTypes } from '../icons';
import { OstrivanContext } from '../provider';
import { IconSizes } from '../theme';
import { colorSets, outlinedLook } from './iconButtonLooks';
import { BgColors, IconButtonVariants } from './variants';

/**
 * Combines frame styles with the icon's fill colours, which aren't view styles and have to be
 * removed before the frame is styled.
 */
type CustomStyle = ViewStyle & { fill?: string; fillOutlined?: string };

export interface IconButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  name: IconName;
  type?: IconTypes;
  size?: IconSizes;
  variant?: IconButtonVariants;
  bgColor?: BgColors;
  /** Each entry replaces the corresponding style of `bgColor`. */
  customStyles?: { icon?: CustomStyle; pressed?: ViewStyle; disabled?: CustomStyle };
  style?: StyleProp<ViewStyle>;
}

/**
 * The remaining props are spread last, so a caller such as a bottom bar action can override the
 * role and the label.
 */
export function IconButton({
  name,
  type = IconTypes.solid,
  size = IconSizes.Medium,
  variant = IconButtonVariants.contained,
  bgColor = BgColors.primary,
  customStyles,
  disabled = false,
  style,
  ...others
}: IconButtonProps) {
  const { theme } = use(OstrivanContext);
  const colorSet = colorSets(theme)[bgColor];
  const look = variant === IconButtonVariants.outlined ? outlinedLook(colorSet) : colorSet;
  // Selects the entry that supplies the fill. The frame is layered instead: the disabled style
  // goes on top of the resting one, so what it doesn't set remains.
  const part = disabled ? 'disabled' : 'icon';
  const icon = theme.sizes.icon[size];

  // A custom entry replaces the look's whole entry rather than merging with it, so a background
  // left out isn't filled in from `bgColor`. The fill is the exception: if the custom entry has
  // none, the look's fill is used. For the hit area, an icon 24 high counts as 24 + 2 * 8 = 40
  // with the frame's padding.
  return (
    <View style={styles.centred}>
      <Pressable
        role="button"
        // A default that the caller can replace with either `accessibilityLabel` or `aria-label`.
        accessibilityLabel={name}
        disabled={disabled}
        hitSlop={hitSlopFor(icon.height + 2 * styles.frame.padding)}
        style={({ pressed }) => [
          styles.frame,
          frameStyle(customStyles?.icon ?? look.icon),
          pressed && (customStyles?.pressed ?? look.pressed),
          disabled && frameStyle(customStyles?.disabled ?? look.disabled),
          style,
        ]}
        {...others}
      >
        <Icon name={name} type={type} {...icon} fill={customStyles?.[part]?.fill ?? look[part].fill} />
      </Pressable>
    </View>
  );
}

/**
 * Drops both fills by destructuring and returns the rest, without changing the theme's or the
 * caller's object.
 */
const frameStyle = ({ fill, fillOutlined, ...frame }: CustomStyle): ViewStyle => frame;

/**
 * The radius exceeds half of any ordinary icon button's side, which makes the frame round.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  frame: { padding: 8, borderRadius: 100, elevation: 2 },
});
