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
  /** Of the header. */
  title: string;
  /** What to do, above the choices. */
  banner: BannerInformativoProps;
  /** The member leaves without a choice. */
  onClose: () => void;
  /** The choices, each a `RadioRow`. There can be thousands: only those in sight are drawn. */
  children: ReactNode;
  /** Of a long list: where all rows are as high, it can be flung to its end at once. */
  rowHeight?: number;
}

/** A window that fills the screen with the choices of a list. Its owner shows it and takes it away. */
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
        // As many as a tablet shows.
        initialNumToRender={24}
        ListHeaderComponent={<BannerInformativo {...banner} />}
        // A field beneath can still have the keyboard, and would take the first tap.
        keyboardShouldPersistTaps="handled"
        bounces={false}
        overScrollMode="never"
        style={estilosGenerales.flex}
        contentContainerStyle={{ paddingBottom: insets?.bottom }}
      />
    </AppModal>
  );
}
