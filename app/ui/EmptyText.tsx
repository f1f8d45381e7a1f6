import { useEffect } from 'react';

import { Text } from '@/design-system';
import { announce } from '@/platform/announce';

/** Stands where a list has nothing to show. Screen readers say so at once, since the member is still at its filter. */
export function EmptyText({ children }: { children: string }) {
  useEffect(() => announce(children), [children]);
  return <Text>{children}</Text>;
}
