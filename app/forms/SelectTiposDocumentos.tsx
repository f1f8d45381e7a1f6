import { use, useState } from 'react';
import { Modal, ScrollView } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Icon, IconTypes, RegularIcons } from '@/design-system';

import { BannerInformativo, colores, GeneralStatusBarColor, HeaderGeneral } from '../look';
import { DocumentsList, type DocumentsListProps, type DocumentTypeRow } from './DocumentsList';

const TITLE = 'Tipo de documento';

interface SelectTiposDocumentosProps extends Omit<DocumentsListProps, 'list' | 'close'> {
  typesDocuments?: readonly DocumentTypeRow[];
  /** Told that the chooser has closed, with or without a choice. The screen takes it away. */
  updateShow: () => void;
}

/** Lets the member choose the type of the identity document. */
export function SelectTiposDocumentos({ typesDocuments = [], updateShow, ...others }: SelectTiposDocumentosProps) {
  const insets = use(SafeAreaInsetsContext);
  const [isVisible, setVisible] = useState(true);

  const close = () => {
    setVisible(false);
    updateShow();
  };
  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={close}
      aria-label={TITLE}
    >
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={TITLE} isVisibleBack isVisibleClose onPressClose={close} />
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={{ paddingBottom: insets?.bottom }}>
        <BannerInformativo
          title="Selecciona tu tipo de documento"
          subtitle="En cualquier momento puedes modificar tu información"
          icon={
            <Icon
              name={RegularIcons.AddressCard}
              type={IconTypes.regular}
              fill={colores.coloresPrimarios.azulArvelia4}
              width={24}
              height={24}
            />
          }
        />
        {typesDocuments.length > 0 && <DocumentsList list={typesDocuments} close={close} {...others} />}
      </ScrollView>
    </Modal>
  );
}
