import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ModalGeneral, type ModalGeneralProps } from '../message';
import { useBackButton } from '../screen';
import {
  BannerInformativo,
  type BannerInformativoProps,
  column,
  estilosGenerales,
  GeneralStatusBarColor,
  HeaderGeneral,
  InformationMark,
  Loading,
  PantallaDescarga,
  ScreenContent,
} from '../ui';
import { SendingCover } from './SendingCover';

interface InnerScreenProps {
  title: string;
  /** The header's arrow and the device's back button. */
  onBack: () => void;
  /** The header's cross, which does the same if not given. */
  onClose?: () => void;
  /** Of `useMessage`. */
  message?: ModalGeneralProps;
  /** A cover lies over the screen until it has what it shows. */
  isLoading?: boolean;
  /** A change travels: nothing leads out until the member is told what has become of it. */
  isSending?: boolean;
  /** Of `useDownload`. */
  isDownloading?: boolean;
  /** What to know first, in a band below the header that scrolls away with the content. */
  notice?: Pick<BannerInformativoProps, 'title' | 'subtitle' | 'icon'>;
  /** The content fills the screen and scrolls by itself, as a long list does. */
  hasOwnScroller?: boolean;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A screen behind the first one of its area: a title bar, what the screen shows, and what comes over it. */
export function InnerScreen({
  title,
  onBack,
  onClose = onBack,
  message = { error: '' },
  isLoading = false,
  isSending = false,
  isDownloading = false,
  notice,
  hasOwnScroller = false,
  style,
  children,
}: InnerScreenProps) {
  useBackButton(onBack);
  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={title} isVisibleBack isVisibleClose onPressBack={onBack} onPressClose={onClose} />
      {hasOwnScroller ? (
        <View style={[estilosGenerales.flex, style]}>{children}</View>
      ) : (
        <ScreenContent contentContainerStyle={styles.whole}>
          {notice && <BannerInformativo icon={<InformationMark />} {...notice} />}
          <View style={[styles.content, style]}>{children}</View>
        </ScreenContent>
      )}
      {isLoading && <Loading isInline={message.modalVisible} />}
      {isSending && <SendingCover isInline={message.modalVisible} />}
      <PantallaDescarga isVisible={isDownloading} />
      <ModalGeneral {...message} />
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  content: { ...column, flexGrow: 1, gap: 16, padding: 16 },
});
