/*
 * Shows something to download as a card: a coloured header with the title and a download button,
 * then labelled values in columns. The button has only an icon, so its spoken label is built from
 * the title and the fields. Text sizes are chosen once, when the module loads, while field widths
 * follow the current font scale.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';

import { accessibilityLabelFor, colores, isTallWindow } from '../ui';
import { card } from './card';

interface DownloadCardProps {
  title: string;
  /**
   * Labels must differ, since they are the React keys.
   */
  fields: [label: string, value: string][];
  onDownload: () => void;
}

export const DownloadCard = ({ title, fields, onDownload }: DownloadCardProps) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <Text bold style={styles.title}>
        {title}
      </Text>
      <Pressable
        role="button"
        aria-label={accessibilityLabelFor('Descargar', title, ...fields.map((field) => field.join(' ')))}
        onPress={onDownload}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Icon name={RegularIcons.Arrowdowntoline} type={IconTypes.regular} width={24} height={24} fill={azulArvelia3} />
      </Pressable>
    </View>
    <View style={styles.fields}>
      {fields.map(([label, value]) => (
        <LabeledDetail key={label} label={label} value={value} />
      ))}
    </View>
  </View>
);

/**
 * Each field starts from 40% of the row, so two fit side by side. At a font scale of 1.5 the
 * minimum is 144, so two fields with gap and padding need 2 × 144 + 14 + 28 = 330 points; with
 * less, they stack.
 */
function LabeledDetail({ label, value }: { label: string; value: string }) {
  // Dates need this width to fit on one line.
  const minWidth = 96 * useWindowDimensions().fontScale;
  return (
    <View accessible style={[styles.field, { minWidth }]}>
      <Text style={styles.label}>{label}</Text>
      <Text bold style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

/**
 * The line height is 1.25 times the font size: `size(18, 23)` gives 18 and 22.5, or 23 and 28.75
 * in a tall window.
 */
const size = (usual: number, tall: number) => {
  const fontSize = isTallWindow ? tall : usual;
  return { fontSize, lineHeight: fontSize * 1.25 };
};

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14, backgroundColor: colores.gris.grisClaro2 },
  title: { flex: 1, paddingVertical: 10, color: azulArvelia1, ...size(18, 23) },
  button: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', minHeight: 48, width: 52 },
  pressed: { opacity: 0.6 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, padding: 14 },
  field: { flexGrow: 1, flexBasis: '40%' },
  label: size(16, 18),
  value: size(16, 30),
});
