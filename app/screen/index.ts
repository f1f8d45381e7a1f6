export { useTimers } from '../ui';
export { goBackOr } from './goBackOr';
export {
  loadSavedParameters,
  refreshParameters,
  ScreenDefaultProps,
  serverParameters,
  setStringConstants,
} from './screenDefaults';
export { useBackButton } from './useBackButton';
export { useBusy } from './useBusy';
export { useDownload } from './useDownload';
export { useIsMounted } from './useIsMounted';
export { useLoad } from './useLoad';
export { useMessage } from './useMessage';
export { useOnMount } from './useOnMount';
export { useParameters } from './useParameters';
export { useReloadOnReconnect } from './useReloadOnReconnect';
export { useSubscription } from './useSubscription';
