import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { pressOnSpace } from '@/design-system/pressOnSpace';

import { colores, estilosGenerales } from '../look';

/** A document type, as the insurer lists it. */
export interface DocumentTypeRow {
  Code: string;
  Label: string;
  IdTipoDocumento?: string | number;
}

export interface DocumentsListProps {
  list: readonly DocumentTypeRow[];
  /** The code of the type chosen so far. */
  typeDocument: string;
  changeDocumentType: (code: string) => void;
  updateLabel?: (label: string) => void;
  close: () => void;
}

export function DocumentsList({ list, typeDocument, changeDocumentType, updateLabel, close }: DocumentsListProps) {
  const onSelectPress = ({ Code, Label }: DocumentTypeRow) => {
    changeDocumentType(Code);
    updateLabel?.(Label);
    close();
  };
  return (
    <View role="radiogroup" aria-label="Tipo de documento">
      {list.map((row) => (
        <Pressable
          key={row.IdTipoDocumento ?? row.Code}
          role="radio"
          aria-checked={row.Code === typeDocument}
          onPress={() => onSelectPress(row)}
          {...pressOnSpace(() => onSelectPress(row))}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <View style={estilosGenerales.radioButton}>
            {row.Code === typeDocument && <View style={estilosGenerales.radioButtonInterno} />}
          </View>
          <Text style={styles.label}>{row.Label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 48, paddingHorizontal: 18, paddingVertical: 10 },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  label: { flex: 1, fontSize: 16, lineHeight: 22, color: colores.gris.gris },
});
