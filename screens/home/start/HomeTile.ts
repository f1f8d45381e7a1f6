import type { ReactElement } from 'react';

export interface HomeTile {
  /** No two tiles have the same. */
  titulo: string;
  iconoAzul: ReactElement;
  /** While the tile is pressed. */
  iconoBlanco: ReactElement;
  action: () => void;
}
