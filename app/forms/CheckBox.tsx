/*
 * Draws a checkbox whose state belongs to the caller: a press or the space key only calls
 * `onPress`, and the look changes when `isChecked` comes back different. The image is present only
 * while checked, and the border only while unchecked.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ariaCheckedProps } from '@/design-system/ariaCheckedProps';
import { pressOnSpace } from '@/design-system/pressOnKey';

import { colores, SvgImage } from '../ui';

const BLUE = colores.coloresPrimarios.azulArvelia4;

/**
 * The first path fills the whole view box, so the checked box needs no border.
 */
const check_active = `<svg width="24" height="24" viewBox="0 0 24 24">
  <path d="M0 0h24v24H0z" fill="${BLUE}"/>
  <path d="M5 12.5l4.5 4.5L19 7.5" fill="none" stroke="#fff" stroke-width="2.5"/>
</svg>`;

interface CheckBoxProps {
  label: string;
  isChecked: boolean;
  onPress: () => void;
  fileSvg?: string;
}

export function CheckBox({ label, isChecked, onPress, fileSvg = check_active }: CheckBoxProps) {
  // The hit slop of 10 on each side makes the 24-wide box respond over 24 + 2 × 10 = 44.
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      {...ariaCheckedProps(isChecked)}
      hitSlop={10}
      onPress={() => onPress()}
      {...pressOnSpace(() => onPress())}
      style={[styles.box, !isChecked && styles.empty]}
    >
      {isChecked && <SvgImage fileSvg={fileSvg} width={24} height={24} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { width: 24, height: 24, marginRight: 10 },
  empty: { borderWidth: 2, borderColor: BLUE },
});
