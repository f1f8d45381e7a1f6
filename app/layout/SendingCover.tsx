import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useKeepScreenOn } from '@/platform/keepAwake';

import type { RouteParams } from '../routes';
import { Loading, type LoadingProps } from '../ui';

/**
 * Covers the screen while a change travels. Until the member is told what has become of it, neither the back button
 * leads out nor the swipe from an iPhone's edge. The screen stays on, because an iPhone that locks itself ends the upload.
 */
export function SendingCover(props: LoadingProps) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  useKeepScreenOn();

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation]);

  return <Loading {...props} />;
}
