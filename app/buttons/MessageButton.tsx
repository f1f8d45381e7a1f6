/*
 * Text button for dialogs, in upper case, which can show a spinner in place of its label while
 * work is in progress.
 */
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { CaseTypes, Text, VariantText } from '@/design-system';

import { colores, disabledStyles } from '../ui';

/**
 * The flags can be combined. The destructive colour comes after the secondary one and wins, and
 * the disabled style is applied after both. `isBusy` affects only the appearance and the
 * accessibility state, so a caller that wants to block presses also has to set `disabled`.
 */
interface MessageButtonProps {
  label: string;
  onPress?: () => void;
  isSecondary?: boolean;
  isDestructive?: boolean;
  disabled?: boolean;
  isBusy?: boolean;
}

/**
 * While busy, the label becomes transparent instead of being removed. It still takes up its space,
 * so the button keeps its size under the spinner.
 */
export function MessageButton({ label, onPress, isSecondary, isDestructive, disabled, isBusy }: MessageButtonProps) {
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && disabledStyles.button]}
    >
      <View style={isBusy && styles.hidden}>
        <Text
          variant={VariantText.h4}
          bold
          caseType={CaseTypes.UpperCase}
          style={[
            styles.label,
            isSecondary && styles.quiet,
            isDestructive && styles.dangerous,
            disabled && disabledStyles.label,
          ]}
        >
          {label}
        </Text>
      </View>
      {isBusy && <ActivityIndicator size="small" color={colores.coloresPrimarios.azulArvelia1} style={styles.busy} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 4,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  // Dialogs show their buttons at the right edge, so a label that wraps is right-aligned, too.
  label: { textAlign: 'right', color: colores.coloresPrimarios.azulArvelia1 },
  dangerous: { color: colores.coloresDeServicio.rojoError },
  quiet: { color: colores.gris.grisOscuro2 },
  hidden: { opacity: 0 },
  busy: StyleSheet.absoluteFill,
});
