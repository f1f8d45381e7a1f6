export { goBackOr } from './goBackOr';
export { refreshParameters, ScreenDefaultProps, serverParameters, setStringConstants } from './screenDefaults';
export { useBackButton } from './useBackButton';
export { useBusy } from './useBusy';
export { useMessage } from './useMessage';
export { useOnOpen } from './useOnOpen';
export { useParameters } from './useParameters';
export { useSubscription } from './useSubscription';
export { useTimers } from './useTimers';
