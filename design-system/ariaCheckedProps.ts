import { Platform } from 'react-native';

/** Props for checkboxes and radio buttons. By default, iOS announces their state in English. */
export const ariaCheckedProps = (isChecked: boolean) => ({
  'aria-checked': isChecked,
  'aria-valuetext': Platform.OS === 'ios' ? (isChecked ? 'marcado' : 'sin marcar') : undefined,
});
