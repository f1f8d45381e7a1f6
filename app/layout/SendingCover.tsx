import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useKeepScreenOn } from '@/platform/keepAwake';

import type { RouteParams } from '../routes';
import { Loading, type LoadingProps } from '../ui';

/**
 * Covers the screen while a change is being sent. It disables the back button and the iOS back swipe, so that the
 * member doesn't miss the result. It also keeps the display on, because an iPhone that locks itself cancels the upload.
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
