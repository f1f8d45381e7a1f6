/*
 * Lays out a screen as a status bar, a header and content, followed by the layers that report
 * progress and messages. Callers control those layers through flags and one message object, and
 * nothing here holds state. Content goes into a padded, scrolling column, or into a plain flexible
 * view when it scrolls by itself.
 */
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
  onBack: () => void;
  /**
   * Without it, the header's close button does the same as its back button.
   */
  onClose?: () => void;
  /**
   * Its modalVisible is also passed as isInline to the loading and sending layers, so a message
   * that is open changes how they are rendered.
   */
  message?: ModalGeneralProps;
  isLoading?: boolean;
  isSending?: boolean;
  isDownloading?: boolean;
  /**
   * Appears only in the scrolling layout. An icon given here replaces the default InformationMark,
   * because the notice is spread after it.
   */
  notice?: Pick<BannerInformativoProps, 'title' | 'subtitle' | 'icon'>;
  /** Set this if the content has its own scroll view, such as a long list. */
  hasOwnScroller?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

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
