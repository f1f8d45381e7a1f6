import { Icon, IconTypes, RegularIcons } from '@/design-system';
import type { DocumentTypeRow } from '@/services/documentTypes';

import { ChooserWindow, colores } from '../look';
import { DocumentsList, type DocumentsListProps } from './DocumentsList';

interface SelectTiposDocumentosProps extends Omit<DocumentsListProps, 'list' | 'close'> {
  typesDocuments?: readonly DocumentTypeRow[];
  /** Told to take the chooser away, with or without a choice. */
  updateShow: () => void;
}

/** Lets the member choose the type of the identity document. */
export const SelectTiposDocumentos = ({ typesDocuments = [], updateShow, ...others }: SelectTiposDocumentosProps) => (
  <ChooserWindow
    title="Tipo de documento"
    banner={{
      title: 'Selecciona tu tipo de documento',
      subtitle: 'En cualquier momento puedes modificar tu información',
      icon: (
        <Icon
          name={RegularIcons.AddressCard}
          type={IconTypes.regular}
          fill={colores.coloresPrimarios.azulArvelia4}
          width={24}
          height={24}
        />
      ),
    }}
    onClose={() => updateShow()}
  >
    <DocumentsList list={typesDocuments} close={() => updateShow()} {...others} />
  </ChooserWindow>
);
