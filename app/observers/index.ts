export { isSameContract, ObserverContracts } from './ObserverContracts';
export { ObserverMenu } from './ObserverMenu';
export { ObserverRoute } from './ObserverRoute';
