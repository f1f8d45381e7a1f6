import type { ReactElement } from 'react';

export interface HomeTile {
  /** Also identifies the tile, so it has to be unique. */
  titulo: string;
  iconoAzul: ReactElement;
  /** Shown after a press. */
  iconoBlanco: ReactElement;
  action: () => void;
}
