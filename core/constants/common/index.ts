// Values that `constantesAmbiente` and `constantesLocales` share.
export { requests } from './requests';
export { storageKeys } from './storageKeys';
export { texts } from './texts';
export { validationMessages } from './validationMessages';
