/*
 * Shows a button that opens the filter dialog and, while a period is set, a chip that removes it.
 * The period belongs to the parent: both the dialog and the chip only report through `onChange`.
 * Only the open state and a counter are kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';

import { ScreenDefaultProps } from '../screen';
import { colores, moveFocusTo, svgFromPath, SvgImage, useReturnFocus } from '../ui';
import { ModalFilter } from './ModalFilter';
import { type Period, periodText } from './period';

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

const filterIcon = svgFromPath('M7 20V4M3 8l4-4 4 4M17 4v16M13 16l4 4 4-4', azulArvelia3);

interface PeriodFilterProps {
  /** Undefined for all days. */
  period?: Period;
  /**
   * Called without an argument to remove the filter.
   */
  onChange: (period?: Period) => void;
  /** The maximum length of a period, and how far back it can start, in days. */
  maxDays?: number;
}

/**
 * Without `maxDays`, the defaults of `ModalFilter` apply, because an undefined prop counts as
 * missing.
 */
export function PeriodFilter({ period, onChange, maxDays }: PeriodFilterProps) {
  const [isOpen, setOpen] = useState(false);
  const [openCount, setOpenCount] = useState(0);
  const button = useReturnFocus(isOpen);

  // The new count changes the dialog's key, which discards earlier choices. Closing keeps the key,
  // so the dialog stays mounted while it disappears.
  const open = () => {
    setOpen(true);
    setOpenCount(openCount + 1);
  };
  const showAll = () => {
    onChange();
    // The focused button disappears together with the period.
    moveFocusTo(button.current);
  };
  return (
    <View style={styles.row}>
      <Pressable
        ref={button}
        role="button"
        onPress={open}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <SvgImage fileSvg={filterIcon} />
        <Text bold style={styles.label}>
          Filtro
        </Text>
      </Pressable>
      {period && (
        <Pressable
          role="button"
          aria-label={`Quitar filtro ${periodText(period)}`}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={showAll}
          style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
        >
          <Text>{periodText(period)}</Text>
          <Icon name={RegularIcons.Circlexmark} type={IconTypes.regular} width={20} height={20} fill={azulArvelia1} />
        </Pressable>
      )}
      <ModalFilter
        // Resets the dialog each time it opens.
        key={openCount}
        modalVisible={isOpen}
        closeModal={() => setOpen(false)}
        onPressFilter={(start, end) => {
          setOpen(false);
          // The dialog returns the end at 00:00. Without `endOf`, a period from 5 to 5 June would
          // have no length; with it, the period lasts until 23:59:59.999.
          onChange({ start, end: end.endOf('day') });
        }}
        stringConstants={ScreenDefaultProps.stringConstants}
        rangoDiasMaximo={maxDays}
        rangeMaxInMinDate={maxDays}
      />
    </View>
  );
}

/**
 * The chip is 36 high, and its `hitSlop` adds 4 above and below, which gives the same 44 as the
 * button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  pressed: { opacity: 0.6 },
  label: { color: azulArvelia3 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colores.gris.grisClaro2,
  },
});
