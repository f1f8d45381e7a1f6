export { goBackOr } from './goBackOr';
export { refreshParameters, ScreenDefaultProps, setStringConstants } from './screenDefaults';
export { useBackButton } from './useBackButton';
export { useMessage } from './useMessage';
export { useOnOpen } from './useOnOpen';
export { useParameters } from './useParameters';
export { useSubscription } from './useSubscription';
export { useTimers } from './useTimers';
