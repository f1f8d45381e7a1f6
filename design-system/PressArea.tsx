import { Platform, Pressable, type PressableProps } from 'react-native';

/**
 * For an area that keyboard and screen readers pass by. A browser would give the focus to an area with any tab index,
 * even to one that the Tab key skips.
 */
export const skipped = (Platform.OS === 'web' ? { tabIndex: null } : { accessible: false, focusable: false }) as Pick<
  PressableProps,
  'accessible' | 'focusable' | 'tabIndex'
>;

export interface PressAreaProps extends PressableProps {
  /** Makes the area a button of that name. Without a name or a role, keyboard and screen readers pass it by. */
  name?: string;
}

/** An area that takes presses, for parts that may or may not be a control of their own. */
export function PressArea({ name, role = name ? 'button' : undefined, ...others }: PressAreaProps) {
  return <Pressable {...(role ? { role, 'aria-label': name } : skipped)} {...others} />;
}
