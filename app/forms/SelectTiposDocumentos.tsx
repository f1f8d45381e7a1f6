/*
 * Lets the member choose a document type from a list, translating between the code that the parent
 * stores and the label by which `Selector` marks the current row. A code that is not in the list
 * marks no row.
 */
import type { DocumentTypeRow } from '@/services/documentTypes';

import { colores, svgIcon } from '../ui';
import { Selector } from './Selector';

interface SelectTiposDocumentosProps {
  typesDocuments?: readonly DocumentTypeRow[];
  typeDocument: string;
  changeDocumentType: (code: string) => void;
  updateLabel?: (label: string) => void;
  /** Called to hide the list, whether or not the member has made a choice. */
  updateShow: () => void;
}

export const SelectTiposDocumentos = ({
  typesDocuments = [],
  typeDocument,
  changeDocumentType,
  updateLabel,
  updateShow,
}: SelectTiposDocumentosProps) => (
  <Selector
    title="Tipo de documento"
    subTitle="Selecciona tu tipo de documento"
    description="En cualquier momento puedes modificar tu información"
    icon={svgIcon('AddressCard', colores.coloresPrimarios.azulArvelia4)}
    listItems={typesDocuments}
    field_label="Label"
    currentSelected={typesDocuments.find(({ Code }) => Code === typeDocument)?.Label}
    actionItem={({ Code, Label }) => {
      // `Selector` does not close itself, so the parent has to be told after the choice too.
      changeDocumentType(Code);
      updateLabel?.(Label);
      updateShow();
    }}
    closeFunction={updateShow}
  />
);
