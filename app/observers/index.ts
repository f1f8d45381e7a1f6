export { isSameContract, ObserverContracts } from './ObserverContracts';
export { ObserverMenu } from './ObserverMenu';
export { ObserverPhoto } from './ObserverPhoto';
export { ObserverRoute } from './ObserverRoute';
