import { Children, type ReactNode, use } from 'react';
import { FlatList } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AppModal } from './AppModal';
import { BannerInformativo, type BannerInformativoProps } from './BannerInformativo';
import { estilosGenerales } from './estilosGenerales';
import { GeneralStatusBarColor } from './GeneralStatusBarColor';
import { HeaderGeneral } from './HeaderGeneral';
import { useStatusBarStyle } from './statusBarStyle';

interface PickerModalProps {
  title: string;
  banner: BannerInformativoProps;
  onClose: () => void;
  /** A `RadioRow` for each choice. There can be thousands, because only visible rows are rendered. */
  children: ReactNode;
  /** Set this for long lists, so that members can scroll to the end quickly. */
  rowHeight?: number;
}

export function PickerModal({ title, banner, onClose, children, rowHeight }: PickerModalProps) {
  const insets = use(SafeAreaInsetsContext);
  useStatusBarStyle('light');
  return (
    <AppModal animationType="slide" onRequestClose={onClose} aria-label={banner.title}>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={title} isVisibleBack isVisibleClose onPressClose={onClose} />
      <FlatList
        role="radiogroup"
        aria-label={banner.title}
        data={Children.toArray(children)}
        renderItem={({ item }) => <>{item}</>}
        getItemLayout={rowHeight ? (_, index) => ({ index, length: rowHeight, offset: index * rowHeight }) : undefined}
        // Enough rows to fill a tablet's screen.
        initialNumToRender={24}
        ListHeaderComponent={<BannerInformativo {...banner} />}
        // If the keyboard is still open for a field below the modal, the first tap would only close it.
        keyboardShouldPersistTaps="handled"
        bounces={false}
        overScrollMode="never"
        style={estilosGenerales.flex}
        contentContainerStyle={{ paddingBottom: insets?.bottom }}
      />
    </AppModal>
  );
}
