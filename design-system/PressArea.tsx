import { Platform, Pressable, type PressableProps } from 'react-native';

/**
 * Makes the keyboard and screen readers skip an area. In browsers, `tabIndex` has to be null: with a number, even -1, a
 * click would focus the area.
 */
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
