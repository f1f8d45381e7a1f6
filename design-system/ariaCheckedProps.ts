import { Platform } from 'react-native';

/**
 * Returns props that announce the state of a checkbox or radio button. By default, iOS would announce it in English.
 */
export const ariaCheckedProps = (isChecked: boolean) => ({
  'aria-checked': isChecked,
  'aria-valuetext': Platform.OS === 'ios' ? (isChecked ? 'marcado' : 'sin marcar') : undefined,
});
