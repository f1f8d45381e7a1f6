/*
 * Renders text with the font, size and colour of the theme. `useStyles` builds the base style from
 * the variant and the device, `Text` adds alignment and underline, and the caller's `style` comes
 * last and wins.
 */
import { use } from 'react';
import { Platform, Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

import { OstrivanContext } from '../provider';
import { getCaseType } from './letterCase';
import { CaseTypes, DevicesResolutions, TextAligns, VariantText } from './options';
import { useDeviceResolution } from './resolution';
import { useFontFace } from './useFontFace';

export interface TextProps extends PlatformTextProps {
  variant?: VariantText;
  align?: TextAligns;
  /**
   * Affects only children that are a single string. `Hola {name}` produces an array and is left as
   * it is.
   */
  caseType?: CaseTypes;
  /**
   * Makes no difference for the variant `button`, whose normal weight is bold too.
   */
  bold?: boolean;
  decorationLine?: boolean;
}

export function Text({
  variant = VariantText.body,
  align = TextAligns.left,
  caseType,
  bold = false,
  decorationLine = false,
  style,
  children,
  ...others
}: TextProps) {
  const styles = useStyles(variant, bold);
  return (
    <PlatformText
      style={[styles, { textAlign: align }, decorationLine && { textDecorationLine: 'underline' }, style]}
      {...others}
    >
      {getCaseType(children, caseType)}
    </PlatformText>
  );
}

function useStyles(variant: VariantText, bold: boolean) {
  const { colors, typography } = use(OstrivanContext).theme;
  // Depends on the width of the window, so the text can change size when the window does.
  const isTablet = useDeviceResolution().device === DevicesResolutions.Tablet;
  const { fontSize, lineHeight, fontWeight } = typography[variant];
  const { web, app } = bold ? { web: fontWeight.bold, app: fontWeight.bold } : fontWeight.normal;

  // The first argument must be a key of the font table, which has no `regular`. That word can
  // therefore be passed only as the second one, for the web.
  return {
    ...useFontFace(app, Platform.OS === 'web' ? web : app),
    fontSize: isTablet ? fontSize.sizeTablet : fontSize.sizeMovil,
    lineHeight: isTablet ? lineHeight.lineHeightTablet : lineHeight.lineHeightMovil,
    color: colors.neutralColors[600],
  };
}
