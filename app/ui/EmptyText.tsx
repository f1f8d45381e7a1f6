import { useEffect } from 'react';

import { Text } from '@/design-system';
import { announce } from '@/platform/announce';

/** Announced immediately, because the focus of screen readers is still on the filter above the empty list. */
export function EmptyText({ children }: { children: string }) {
  useEffect(() => announce(children), [children]);
  return <Text>{children}</Text>;
}
