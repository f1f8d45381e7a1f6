/*
 * Renders document types as radio rows and treats a press as the whole choice: the code is
 * reported, then the label if wanted, and then the list closes. The rows come without a container,
 * which the caller must provide.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/design-system';
import type { DocumentTypeRow } from '@/services/documentTypes';

import { colores, RadioRow } from '../look';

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
  // A row whose `IdTipoDocumento` is null or undefined is keyed by its code.
  return list.map((row) => (
    <RadioRow
      key={row.IdTipoDocumento ?? row.Code}
      isChecked={row.Code === typeDocument}
      onPress={() => onSelectPress(row)}
    >
      <Text style={styles.label}>{row.Label}</Text>
    </RadioRow>
  ));
}

const styles = StyleSheet.create({
  label: { flex: 1, fontSize: 16, lineHeight: 22, color: colores.gris.gris },
});
