import { use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { GeneralStatusBarColor, HeaderGeneral } from '../look';
import { useBackButton } from '../screen';
import { PageView } from './PageView';

interface PageScreenProps {
  title: string;
  url: string;
  onBack: () => void;
}

/** A screen that is there to read an outside page. */
export function PageScreen({ title, url, onBack }: PageScreenProps) {
  const insets = use(SafeAreaInsetsContext);
  useBackButton(onBack);

  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title={title} isVisibleBack isVisibleClose onPressClose={onBack} />
      <PageView url={url} />
      <View style={{ height: insets?.bottom }} />
    </>
  );
}
