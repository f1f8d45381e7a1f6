import { Platform, Pressable, type PressableProps } from 'react-native';

/** In browsers, a click focuses any area whose `tabIndex` is a number, even -1. */
export const unfocusableProps = (
  Platform.OS === 'web' ? { tabIndex: null } : { accessible: false, focusable: false }
) as Pick<PressableProps, 'accessible' | 'focusable' | 'tabIndex'>;

export interface PressAreaProps extends PressableProps {
  /** Makes the area a button with this name. Without a name or role, the keyboard and screen readers skip it. */
  name?: string;
}

export function PressArea({ name, role = name ? 'button' : undefined, ...others }: PressAreaProps) {
  return <Pressable {...(role ? { role, 'aria-label': name } : unfocusableProps)} {...others} />;
}
