import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  count: number;
  /** Counted from 1. */
  page?: number;
  /** Told the page asked for. The owner passes it back as `page`. */
  onPageChange?: (event: GestureResponderEvent, page: number) => void;
}

/** What a pager hands on to each of its page buttons. */
export interface PageButtonProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  style?: StyleProp<ViewStyle>;
}
