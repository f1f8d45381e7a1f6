import { Platform } from 'react-native';

/** Tells screen readers which of several buttons stands for the current choice. */
export function ariaCurrentProps(isCurrent: boolean) {
  return Platform.OS === 'web' ? { 'aria-current': isCurrent } : { 'aria-selected': isCurrent };
}
