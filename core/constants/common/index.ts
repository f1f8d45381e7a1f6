// What both tables of constants hold alike.
export { requests } from './requests';
export { storageKeys } from './storageKeys';
export { texts } from './texts';
export { validationMessages } from './validationMessages';
