import { Platform } from 'react-native';

/** For what is ticked or chosen, or is not. Of itself an iPhone says that in English alone. */
export const ariaCheckedProps = (isChecked: boolean) => ({
  'aria-checked': isChecked,
  'aria-valuetext': Platform.OS === 'ios' ? (isChecked ? 'marcado' : 'sin marcar') : undefined,
});
