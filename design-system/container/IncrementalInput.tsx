/*
 * A number between a minus and a plus button. It holds the value itself and reports each change
 * through onChange. The initial value is read only on the first render, so changing that prop
 * later has no effect.
 */
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BgColors, IconButton } from '../button';
import { IconTypes, RegularIcons } from '../icons';
import { OstrivanContext } from '../provider';
import { Text, VariantText } from '../text';

export interface IncrementalInputProps {
  initialValue?: number;
  /**
   * Limits are compared for equality: a button is disabled only while the value is exactly at its
   * limit. A counter that starts at 0 with a minimum of 1 can still go down to -1.
   */
  minValue?: number;
  /**
   * Without it there is no upper limit, since no number equals undefined.
   */
  maxValue?: number;
  onChange?: (value: number) => void;
}

export function IncrementalInput({ initialValue = 0, minValue = 1, maxValue, onChange }: IncrementalInputProps) {
  const { primaryColors } = use(OstrivanContext).theme.colors;
  const [value, setValue] = useState(initialValue);

  // Called only by presses, so onChange does not report the initial value.
  const change = (next: number) => {
    setValue(next);
    onChange?.(next);
  };

  return (
    <View style={styles.row}>
      <IconButton
        name={RegularIcons.Circleminus}
        type={IconTypes.regular}
        bgColor={BgColors.white}
        aria-label="Disminuir"
        disabled={value === minValue}
        onPress={() => change(value - 1)}
      />
      <Text
        variant={VariantText.h2}
        bold
        // On Android, `Text` ignores `aria-live`.
        accessibilityLiveRegion="polite"
        style={[styles.value, { color: primaryColors.supplementary }]}
      >
        {value}
      </Text>
      <IconButton
        name={RegularIcons.Circleplus}
        type={IconTypes.regular}
        bgColor={BgColors.white}
        aria-label="Aumentar"
        disabled={value === maxValue}
        onPress={() => change(value + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { paddingHorizontal: 40 },
});
