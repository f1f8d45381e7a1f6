/*
 * Frames a web page with the status bar, a header, back button handling and a message dialog. If
 * the first page fails, onFail is handed to showMessageAndLeave, while a later failure only shows
 * the message. Without onFail, PageView gets neither callback.
 */
import { type ReactNode, use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ModalGeneral } from '../message';
import { useBackButton, useMessage } from '../screen';
import { GeneralStatusBarColor, HeaderGeneral } from '../ui';
import { PageView } from './PageView';

interface PageScreenProps {
  title: string;
  url: string;
  onBack: () => void;
  onClose?: () => void;
  /** Without `onFail`, there is no message about a failed page. */
  onFail?: () => void;
  children?: ReactNode;
}

/**
 * The close button does the same as the back arrow unless onClose is given.
 */
export function PageScreen({ title, url, onBack, onClose = onBack, onFail, children }: PageScreenProps) {
  // The context is null without a provider, and the spacer at the bottom then gets no height.
  const insets = use(SafeAreaInsetsContext);
  const { message, showMessageAndLeave, showMessage } = useMessage();
  useBackButton(onBack);
  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={title} isVisibleBack isVisibleClose onPressBack={onBack} onPressClose={onClose} />
      <PageView
        url={url}
        onFail={onFail && (() => showMessageAndLeave('error_interno', onFail))}
        onLaterFail={onFail && (() => showMessage('error_interno'))}
      />
      {children}
      <View style={{ height: insets?.bottom }} />
      <ModalGeneral {...message} />
    </>
  );
}
