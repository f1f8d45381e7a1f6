import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  count: number;
  /** Starts at 1. */
  page?: number;
  /** Called with the requested page. The parent has to pass it back as `page`. */
  onPageChange?: (event: GestureResponderEvent, page: number) => void;
}

export interface PageButtonProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  style?: StyleProp<ViewStyle>;
}
