import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useKeepScreenOn } from '@/platform/keepAwake';

import type { RouteParams } from '../routes';
import { Loading, type LoadingProps } from '../ui';

/** Prevents going back, which would hide the result, and keeps the screen on: a locked iPhone cancels uploads. */
export function SendingCover(props: LoadingProps) {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  useKeepScreenOn();

  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [navigation]);

  return <Loading {...props} />;
}
