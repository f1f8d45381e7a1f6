/*
 * Draws the top of a dialog: an icon, a title row with an optional close icon, and a coloured band
 * for the subtitle and search input. The title takes its ID from the surrounding dialog, which
 * uses it as its accessible label. Closing goes through the shared dialog state, so the header can
 * hide the dialog without help from the parent. Outside a dialog the contexts' defaults apply: the
 * title has no ID and closing changes nothing.
 */
import { use, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { hitSlopFor } from '../hitSlopFor';
import { Icon, SolidIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { Text, TextAligns, VariantText } from '../text';
import { ModalContext, ModalTitleContext } from './ModalContext';

export interface ModalHeaderProps {
  title?: string;
  /**
   * Placed directly in a `View`, so plain strings have to be wrapped in a `Text`.
   */
  subtitle?: ReactNode;
  /** Shown below the subtitle, and only if there is one. */
  searchInput?: ReactNode;
  /**
   * Centred in a row of its own above the title, whatever `center` says.
   */
  icon?: ReactNode;
  /**
   * Centres the title in the space beside the close icon, not across the whole panel.
   */
  center?: boolean;
  /** Adds a close icon. Called when the icon is pressed, before the dialog is hidden. */
  onPressClose?: () => void;
}

export function ModalHeader({ title, subtitle, searchInput, icon, center = false, onPressClose }: ModalHeaderProps) {
  const { colors, sizes } = use(OstrivanContext).theme;
  const { primaryColors, neutralColors } = colors;
  const titleId = use(ModalTitleContext);
  const [dialog, setDialog] = use(ModalContext);

  // Tells the parent first, then flips `open` from true to false. The spread keeps `fullScreen`,
  // which the setter would otherwise overwrite.
  const close = () => {
    onPressClose?.();
    setDialog({ ...dialog, open: !dialog.open });
  };

  // The title's box is rendered even without a title, because its `flex: 1` is what pushes the
  // close icon to the end of the row.
  return (
    <View>
      <View style={styles.icon}>{icon}</View>
      <View style={[styles.titleRow, dialog.fullScreen && styles.fullScreenTitleRow]}>
        <View style={styles.title}>
          {title ? (
            <Text
              id={titleId}
              role="heading"
              variant={VariantText.h3}
              bold
              align={center ? TextAligns.center : TextAligns.left}
              style={{ color: dialog.fullScreen ? neutralColors[600] : primaryColors.main }}
            >
              {title}
            </Text>
          ) : null}
        </View>
        {onPressClose && (
          <Pressable
            role="button"
            aria-label="Cerrar"
            hitSlop={hitSlopFor(sizes.icon.ExtraSmall.height)}
            onPress={close}
            style={sizes.icon.ExtraSmall}
          >
            <Icon name={SolidIcons.Close} fill={neutralColors[600]} />
          </Pressable>
        )}
      </View>
      {subtitle ? (
        <View style={[styles.subtitle, { backgroundColor: primaryColors.supplementary }]}>
          {subtitle}
          {searchInput}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  fullScreenTitleRow: { paddingHorizontal: 26, paddingVertical: 29 },
  title: { flex: 1 },
  subtitle: { paddingHorizontal: 26, paddingVertical: 43 },
});
