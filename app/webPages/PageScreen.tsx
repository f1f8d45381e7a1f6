import { type ReactNode, use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InnerScreen } from '../frame';
import { useMessage } from '../screen';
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
export function PageScreen({ title, url, onBack, onClose, onFail, children }: PageScreenProps) {
  const insets = use(SafeAreaInsetsContext);
  const { message, leaveAfter } = useMessage();
  return (
    <InnerScreen {...{ title, onBack, onClose, message }} hasOwnScroller style={{ paddingBottom: insets?.bottom }}>
      <PageView url={url} onFail={onFail && (() => leaveAfter('error_interno', onFail))} />
      {children}
    </InnerScreen>
  );
}
