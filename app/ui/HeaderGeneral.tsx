/*
 * Draws the bar at the top of a screen: a gradient band with an optional butterfly drawing, a back
 * button, a title and a close button. Callers choose the parts with the `isVisible…` props, and
 * presses go through `HeaderButton` to the handlers that they pass. The title takes the space that
 * the two sides leave free, and its height is capped at `MAX_LINES` lines.
 */
import { Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';
import { appBars_Top } from '@/src/assets/images/mariposa';

import { estilosGenerales } from './estilosGenerales';
import { type BandColors, GradientBand } from './GradientBand';
import { SvgImage } from './SvgImage';

export interface HeaderGeneralProps {
  title?: string;
  isVisibleBack?: boolean;
  /**
   * When this is off, an empty box as large as the icon takes the button's place, so the title
   * still ends before the right edge.
   */
  isVisibleClose?: boolean;
  isVisibleButterfly?: boolean;
  colorsGradient?: BandColors;
  /** Defaults to `onPressClose`. */
  onPressBack?: () => void;
  /**
   * Also handles the back button when `onPressBack` is missing. If both are missing, the buttons
   * still show, but a press does nothing.
   */
  onPressClose?: () => void;
}

export function HeaderGeneral({
  title,
  isVisibleBack,
  isVisibleClose,
  isVisibleButterfly = true,
  colorsGradient,
  onPressBack,
  onPressClose,
}: HeaderGeneralProps) {
  return (
    <View style={styles.header}>
      <GradientBand colors={colorsGradient} style={styles.band}>
        {isVisibleButterfly && (
          <View aria-hidden style={styles.butterfly}>
            <SvgImage fileSvg={appBars_Top} width={377} height={60} style={styles.faint} />
          </View>
        )}
        {isVisibleBack && (
          <HeaderButton icon="Arrowback" label="Volver" onPress={onPressBack ?? onPressClose} style={styles.back} />
        )}
        <View style={estilosGenerales.flex}>
          {title ? (
            <Text
              role="heading"
              aria-level={1}
              bold
              // Keeps large fonts from making the bar too tall.
              maxFontSizeMultiplier={1.3}
              // In browsers, `numberOfLines` would add an ellipsis. There, `styles.title` limits the height instead.
              {...(Platform.OS !== 'web' && { numberOfLines: MAX_LINES, ellipsizeMode: 'clip' })}
              style={[estilosGenerales.titleHeader, estilosGenerales.mt0, styles.title]}
            >
              {title}
            </Text>
          ) : null}
        </View>
        {isVisibleClose ? (
          <HeaderButton icon="Close" label="Cerrar" onPress={onPressClose} style={styles.close} />
        ) : (
          <View style={styles.icon} />
        )}
      </GradientBand>
    </View>
  );
}

interface HeaderButtonProps {
  icon: keyof typeof RegularIcons;
  label: string;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/**
 * `style` holds the negative margin for the side that the button is on, so a button without it
 * would sit 10 further in.
 */
function HeaderButton({ icon, label, onPress, style }: HeaderButtonProps) {
  // The function around `onPress` keeps the press event from reaching the handler, and copes with
  // a missing handler.
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon name={icon} type={IconTypes.regular} fill="#fff" {...styles.icon} />
    </Pressable>
  );
}

/**
 * On the web, the title can be 3 * 25 = 75 high, so a fourth line is cut off.
 */
const LINE_HEIGHT = 25;
const MAX_LINES = 3;

/**
 * The heights of 55 are minimums, so a title of three lines makes the bar grow. `title` has to
 * come after `titleHeader` in the style array, because its `marginLeft` of 0 replaces the 60
 * there. With the padding, a button measures 10 + 24 + 10 = 44 each way.
 */
const styles = StyleSheet.create({
  header: { minHeight: 55, zIndex: 1 },
  band: {
    flexGrow: 1,
    minHeight: 55,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    overflow: 'hidden',
  },
  butterfly: { position: 'absolute', top: 2, bottom: 0, left: 16, pointerEvents: 'none' },
  faint: { opacity: 0.9 },
  title: {
    fontSize: 21,
    lineHeight: LINE_HEIGHT,
    marginLeft: 0,
    ...(Platform.OS === 'web' && { maxHeight: MAX_LINES * LINE_HEIGHT, overflow: 'hidden' }),
  },
  icon: { width: 24, height: 24 },
  // Enlarges the touch target. The negative margins keep the icon aligned with the edge of the content.
  button: { padding: 10 },
  back: { marginLeft: -10 },
  close: { marginRight: -10 },
  pressed: { opacity: 0.6 },
});
