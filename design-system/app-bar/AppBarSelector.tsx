/*
 * Draws a row with a logo, a title above a subtitle, and a place for a chevron, in the theme's
 * white. The whole row is one button, so a press on any of its parts calls `onPress`. The parent
 * supplies the texts and keeps any state that a press changes.
 */
import { use, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { DecorativeIcons, Icon, IconTypes, RegularIcons } from '../icons';
import { CHEVRON_VIEW_BOX } from '../icons/chevronViewBox';
import { OstrivanContext } from '../provider';
import { Text } from '../text';
import { styles as shared } from './styles';

export interface AppBarSelectorProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  /** Text below the row. This component only leaves space for it, and the parent has to render it. */
  informativeText?: ReactNode;
  onPress?: PressableProps['onPress'];
  /**
   * Only shows the chevron. The row can be pressed with or without it.
   */
  withIconMenu?: boolean;
}

export function AppBarSelector({
  title,
  subtitle,
  informativeText,
  onPress,
  withIconMenu = false,
}: AppBarSelectorProps) {
  const { white } = use(OstrivanContext).theme.colors.commonColors;
  return (
    <View style={[shared.content, styles.content]}>
      <Pressable role="button" onPress={onPress} style={[styles.row, informativeText ? styles.informativeText : null]}>
        <View style={styles.side}>
          <Icon type={IconTypes.decorative} name={DecorativeIcons.LogoMariposa} fill={white} height={35} />
        </View>
        <View style={styles.middle}>
          <Text bold style={shared.text}>
            {title}
          </Text>
          <Text style={shared.text}>{subtitle}</Text>
        </View>
        <View style={[styles.side, styles.chevron]}>
          {withIconMenu && (
            <Icon
              type={IconTypes.regular}
              name={RegularIcons.ChevronDown}
              fill={white}
              height={8}
              viewBox={CHEVRON_VIEW_BOX}
            />
          )}
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The columns share the width 1 : 5 : 1, so a row 350 wide gives 50, 250 and 50. The right column
 * is rendered even without a chevron, which keeps the middle one centred.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  row: { flexDirection: 'row' },
  informativeText: { marginBottom: 20 },
  side: { flex: 1 },
  middle: { flex: 5 },
  chevron: { alignSelf: 'center' },
});
