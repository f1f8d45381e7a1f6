/*
 * Shows a password's strength as a caption with a coloured word and three segments. It doesn't
 * judge the password: the caller passes the level. That level selects one word and one colour,
 * which the caption and the filled segments share.
 */
import { use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Button, ButtonVariants } from '../button';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { CaseTypes, Text } from '../text';

/** Other props are passed to each of the three segments. */
export interface PasswordStrengthProps extends ViewProps {
  /** 0 if there is no password yet. */
  stateStrong?: 0 | 1 | 2 | 3;
  /** Called when the caption is pressed. */
  onPressBtn?: () => void;
  /** Ignored. */
  levels?: unknown;
}

/**
 * Without `stateStrong` the level is 1, so a caller that has no password yet has to pass 0
 * explicitly.
 */
export function PasswordStrength({
  stateStrong = 1,
  onPressBtn,
  levels: _unused,
  style,
  ...others
}: PasswordStrengthProps) {
  const { neutralColors, semanticColors } = use(OstrivanContext).theme.colors;
  // Level 0 has no entry of its own. The missing value then drops the word and the caption's colon
  // and leaves all the segments neutral.
  const level = {
    0: undefined,
    1: { word: 'Baja', color: semanticColors.error },
    2: { word: 'Media', color: semanticColors.warning },
    3: { word: 'Alta', color: semanticColors.success },
  }[stateStrong];

  // Segments up to the level take its colour: at level 2 the first two get the warning colour and
  // the third stays neutral. The caller's `style` comes after the background and can override it.
  // The caption's handler is called without the press event.
  return (
    <View>
      <View style={styles.caption}>
        <Button
          variant={ButtonVariants.text}
          caseType={CaseTypes.Capitalize}
          startIcon={<Icon type={IconTypes.regular} name={RegularIcons.Circleexclamation} />}
          text={level ? 'Fortaleza de contraseña:' : 'Fortaleza de contraseña'}
          onPress={() => onPressBtn?.()}
        />
        {level && (
          <Text bold style={[styles.word, { color: level.color }]}>
            {level.word}
          </Text>
        )}
      </View>
      <View style={styles.segments}>
        {[1, 2, 3].map((segment) => (
          <View
            key={segment}
            style={[
              styles.segment,
              { backgroundColor: level && segment <= stateStrong ? level.color : neutralColors[400] },
              style,
            ]}
            {...others}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The segments need 3 × 100 + 6 × 5 = 330 in width, and shrink equally in a narrower parent.
 */
const styles = StyleSheet.create({
  caption: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  // Moves the word over the button's padding, so that it directly follows the button's text.
  word: { marginLeft: -25 },
  segments: { flexDirection: 'row', justifyContent: 'center' },
  segment: { flexShrink: 1, width: 100, height: 4, marginTop: 4, marginHorizontal: 5, borderRadius: 10 },
});
