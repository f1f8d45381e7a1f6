export { goBackOr } from './goBackOr';
export {
  refreshParameters,
  ScreenDefaultProps,
  serverParameters,
  setStringConstants,
  takeSavedParameters,
} from './screenDefaults';
export { useBackButton } from './useBackButton';
export { useBusy } from './useBusy';
export { useDownload } from './useDownload';
export { useIsThere } from './useIsThere';
export { useLoad } from './useLoad';
export { useMessage } from './useMessage';
export { useNetworkReturn } from './useNetworkReturn';
export { useOnOpen } from './useOnOpen';
export { useParameters } from './useParameters';
export { useSubscription } from './useSubscription';
export { useTimers } from '../look';
