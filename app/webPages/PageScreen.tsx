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
  /** The header's cross, which does the same if not given. */
  onClose?: () => void;
  /** Where the message leads that the page can't be shown. Without it there is none. */
  onFail?: () => void;
  /** What stands below the page. */
  children?: ReactNode;
}

/** A screen that is there to read an outside page. */
export function PageScreen({ title, url, onBack, onClose = onBack, onFail, children }: PageScreenProps) {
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
