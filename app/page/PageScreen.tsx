/*
 * Frames an outside page with a title and a way back.
 */
import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InnerScreen } from '../frame';
import { PageView } from './PageView';

interface PageScreenProps {
  title: string;
  url: string;
  onBack: () => void;
}

/** A screen that is there to read an outside page. */
export function PageScreen({ title, url, onBack }: PageScreenProps) {
  // Without a provider, the context is null and the padding is left out, whereas
  // `useSafeAreaInsets` would throw.
  const insets = use(SafeAreaInsetsContext);
  return (
    <InnerScreen title={title} onBack={onBack} hasOwnScroller style={{ paddingBottom: insets?.bottom }}>
      <PageView url={url} />
    </InnerScreen>
  );
}
