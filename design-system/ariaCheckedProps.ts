import { Platform } from 'react-native';

/** By default, iOS would announce the state in English. */
export const ariaCheckedProps = (isChecked: boolean) => ({
  'aria-checked': isChecked,
  'aria-valuetext': Platform.OS === 'ios' ? (isChecked ? 'marcado' : 'sin marcar') : undefined,
});
