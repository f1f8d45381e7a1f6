/*
 * Marks the current item for assistive technology, with `aria-current` on web, where ARIA doesn't
 * define `aria-selected` for buttons, and `aria-selected` elsewhere.
 */
import { Platform } from 'react-native';

export function ariaCurrentProps(isCurrent: boolean) {
  return Platform.OS === 'web' ? { 'aria-current': isCurrent } : { 'aria-selected': isCurrent };
}
