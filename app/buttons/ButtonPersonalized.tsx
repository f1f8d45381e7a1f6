/*
 * Draws the rounded button that other buttons build on, with a shade while it is pressed and a
 * ripple that spreads from the touched point. Layout and touch events feed two pieces of state,
 * the ripple's radius and its origin, and `feedbackOf` turns the variant flags into colours,
 * opacities and durations. The feedback layer lies behind the label and ignores touches, so the
 * locations stay relative to the button.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CaseTypes, Text } from '@/design-system';

import { colores, disabledStyles, estilosGenerales } from '../ui';
import { Ripple } from './Ripple';

interface Variants {
  isWhite?: boolean;
  /** Off-white. Overrides `isWhite`. */
  whiteFocus?: boolean;
  isCard?: boolean;
  /** Removes the ripple and the rounded corners of the pressed state. */
  effectCircle?: boolean;
  /** Removes the shade of the pressed state. */
  noOpacity?: boolean;
}

/**
 * `title` wins over `children`, which are rendered only if it is undefined. An empty title still
 * counts as a title.
 */
export interface ButtonPersonalizedProps extends Variants, Omit<PressableProps, 'style' | 'children'> {
  title?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * `others` is spread after the layout and press-in handlers, so a caller that passes `onPressIn`
 * or `onLayout` replaces the one that feeds the ripple.
 */
export function ButtonPersonalized({
  title,
  children,
  disabled,
  style,
  isWhite,
  whiteFocus,
  isCard,
  effectCircle,
  noOpacity,
  ...others
}: ButtonPersonalizedProps) {
  const feedback = feedbackOf({ isWhite, whiteFocus, isCard, effectCircle, noOpacity });
  // The diagonal of the button, so that a ripple from one corner still reaches the opposite one:
  // 120 by 50 gives 130.
  const [radius, setReach] = useState(0);
  // `count` serves as the ripple's key, so each touch mounts a new one and the animation starts
  // over. At 0 there has been no touch, and no ripple is drawn.
  const [touch, setTouch] = useState({ count: 0, x: 0, y: 0 });

  return (
    <Pressable
      role="button"
      disabled={disabled}
      onLayout={({ nativeEvent: { layout } }) => setReach(Math.hypot(layout.width, layout.height))}
      onPressIn={({ nativeEvent: { locationX: x, locationY: y } }) => setTouch({ count: touch.count + 1, x, y })}
      {...others}
      style={[
        estilosGenerales.btnLg,
        styles.button,
        isWhite && styles.white,
        whiteFocus && styles.offWhite,
        style,
        disabled && disabledStyles.button,
      ]}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.feedback, { borderRadius: feedback.borderRadius }]}>
            {pressed && (
              <View
                style={[StyleSheet.absoluteFill, { backgroundColor: feedback.color, opacity: feedback.shadeOpacity }]}
              />
            )}
            {touch.count > 0 && (
              <Ripple
                key={touch.count}
                color={feedback.color}
                opacity={feedback.rippleOpacity}
                duration={feedback.rippleDuration}
                x={touch.x}
                y={touch.y}
                radius={radius}
              />
            )}
          </View>
          {title === undefined ? (
            children
          ) : (
            <Text
              caseType={CaseTypes.UpperCase}
              style={[
                estilosGenerales.robotoMedium,
                styles.title,
                (isWhite || whiteFocus) && styles.blueTitle,
                disabled && disabledStyles.label,
              ]}
            >
              {title}
            </Text>
          )}
        </>
      )}
    </Pressable>
  );
}

/**
 * `whiteFocus` and `isCard` decide the colour before `isWhite` does, but the shade's opacity
 * depends on `isWhite` alone. A white card button is therefore shaded in light grey at 1, and an
 * off-white one at 0.5 unless it is also white.
 */
function feedbackOf({ isWhite, whiteFocus, isCard, effectCircle, noOpacity }: Variants) {
  const color = isWhite ? 'lightcyan' : 'skyblue';
  const shadeOpacity = isWhite ? 1 : 0.5;
  return {
    color: whiteFocus || isCard ? 'lightgrey' : color,
    shadeOpacity: noOpacity ? 0 : shadeOpacity,
    rippleOpacity: effectCircle ? 0 : 0.2,
    rippleDuration: effectCircle ? 1000 : 1200,
    borderRadius: effectCircle ? 0 : 50,
  };
}

/**
 * Background of the default variant and title colour of the white ones.
 */
const { azulArvelia4 } = colores.coloresPrimarios;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    minHeight: 44,
    borderRadius: 50,
    paddingHorizontal: 24,
    paddingVertical: 10,
    backgroundColor: azulArvelia4,
  },
  white: { backgroundColor: estilosGenerales.SecondaryBgColor.backgroundColor },
  offWhite: { backgroundColor: '#fafafa' },
  feedback: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  title: {
    fontSize: 15,
    lineHeight: 20,
    letterSpacing: 0.5,
    textAlign: 'center',
    color: '#fff',
    pointerEvents: 'none',
  },
  blueTitle: { color: azulArvelia4 },
});
