/*
 * Turns the state of an input into its styles. Fixed layout comes from the sheet at the end, and
 * colours and fonts are added in arrays, where later entries win. On a dark background, most text
 * turns white, but the frame's error and disabled colours stay the same.
 */
import { use } from 'react';
import { Platform, StyleSheet, type TextStyle } from 'react-native';

import { OstrivanContext } from '../provider';
import { useFontFace } from '../text/useFontFace';

export interface InputLook {
  isOutlined: boolean;
  isOnLight: boolean;
  /**
   * Only changes the standard variant, as an outlined label looks the same either way.
   */
  isRaised: boolean;
  disabled: boolean;
  hasError: boolean;
}

// The caret already shows the focus.
export const withoutBrowserOutline = (
  Platform.OS === 'web' ? { outlineStyle: 'none', outlineColor: 'transparent', outlineWidth: 0 } : {}
) as TextStyle;

export function useInputStyles({ isOutlined, isOnLight, isRaised, disabled, hasError }: InputLook) {
  const { neutralColors, primaryColors, semanticColors, commonColors } = use(OstrivanContext).theme.colors;
  const regular = useFontFace(400);
  const bold = useFontFace(700);
  const onLight = (color: string) => (isOnLight ? color : commonColors.white);

  const ink = onLight(neutralColors[600]);
  const error = onLight(semanticColors.error);
  const line = isOutlined ? '#DBDBDB' : onLight(neutralColors[500]);
  // An error comes before `disabled`, so a disabled field with an error still has the error
  // colour.
  const frameColor = hasError ? semanticColors.error : disabled ? neutralColors[500] : line;
  // The font hook runs even if this label isn't used, because hooks must be called in the same
  // order on each render.
  const outlinedLabel = { ...useFontFace(400, 700), fontSize: 14, color: onLight(primaryColors.main) };
  const raisedLabel = { ...bold, fontSize: 14, color: onLight(primaryColors.supplementary) };
  const loweredLabel = { ...bold, fontSize: 16, color: ink };
  // Both font sizes have the same line height. Otherwise, the field would jump when the label moves.
  const label = [isOutlined ? outlinedLabel : isRaised ? raisedLabel : loweredLabel, { lineHeight: 19 }];

  // `styles` is spread first, so the combined entries replace those of the same name, while `row`,
  // `icon` and `floatingLabel` pass through unchanged. `row` has to stay a plain object, because
  // the input reads its `padding` as a number.
  return {
    ...styles,
    label,
    requiredMark: [label, { color: error }],
    frame: [styles.frame, isOutlined ? styles.box : styles.underline, { borderColor: frameColor }],
    field: [
      styles.field,
      isOutlined ? regular : bold,
      { color: disabled ? neutralColors[500] : ink },
      withoutBrowserOutline,
    ],
    placeholderColor: neutralColors[isOnLight ? 500 : 300],
    iconFill: neutralColors[disabled ? 500 : 600],
    clearBox: [styles.clearBox, { backgroundColor: semanticColors.error }],
    errorText: [styles.message, { color: error, textAlign: isOutlined ? 'center' : 'left' } as const],
    helperText: [styles.message, { color: ink }],
  };
}

/**
 * The label's `zIndex` keeps it above the frame, which comes later and would otherwise cover it
 * when it is lowered. `overflow: 'hidden'` cuts the clear button's background to the rounded
 * corners of the box.
 */
const styles = StyleSheet.create({
  floatingLabel: { alignSelf: 'flex-start', maxWidth: '90%', paddingLeft: 4, zIndex: 1 },
  frame: { flexDirection: 'row', marginVertical: 5, overflow: 'hidden' },
  box: { borderWidth: 1, borderRadius: 5 },
  underline: { borderBottomWidth: 1 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 5 },
  icon: { zIndex: 1 },
  // Without `minWidth: 0`, browsers make the field at least 20 characters wide.
  field: { flex: 1, minWidth: 0, padding: 0, borderWidth: 0 },
  clearBox: { justifyContent: 'center', padding: 8 },
  message: { fontSize: 14, fontWeight: 400 },
});
