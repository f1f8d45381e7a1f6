import { useEffect } from 'react';

import { Text } from '@/design-system';
import { announce } from '@/platform/announce';

/**
 * Replaces an empty list. Screen readers announce the text immediately, because their focus is still on the filter
 * above the list.
 */
export function EmptyText({ children }: { children: string }) {
  useEffect(() => announce(children), [children]);
  return <Text>{children}</Text>;
}
