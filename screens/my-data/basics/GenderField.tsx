import { StyleSheet, View } from 'react-native';

import { CircularCheckInput, fieldColorsOnWhite, FieldMessage } from '@/app/forms';
import { Text, VariantText } from '@/design-system';

interface GenderFieldProps {
  ref: (field: View | null) => void;
  messageError: string;
  /** "F", "M", or any other value from the record. */
  value: string;
  onChange: (value: string) => void;
}

export const GenderField = ({ ref, messageError, value, onChange }: GenderFieldProps) => (
  // Without `collapsable={false}`, Android would remove this view, and focus could not move to it.
  <View ref={ref} role="radiogroup" aria-label="Género" tabIndex={-1} collapsable={false}>
    <Text aria-hidden variant={VariantText.h4} bold>
      Género
    </Text>
    <View style={styles.choices}>
      <CircularCheckInput text="Femenino" isChecked={value === 'F'} onPress={() => onChange('F')} />
      <CircularCheckInput text="Masculino" isChecked={value === 'M'} onPress={() => onChange('M')} />
    </View>
    <FieldMessage id="genero" error={messageError} color={fieldColorsOnWhite.colorErrorText} />
  </View>
);

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
});
