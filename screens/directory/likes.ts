import { useSyncExternalStore } from 'react';

import { createEmitter } from '@/platform/emitter';
import type { ProviderRecord } from '@/services/directory';

type Identified = Pick<ProviderRecord, 'idPrestador'>;

/** What the member has said since the search, by provider: the list and the details show the same. */
const said = new Map<string, boolean>();
const { subscribe, announce } = createEmitter();

export function setLiked({ idPrestador }: Identified, isLiked: boolean): void {
  said.set(idPrestador, isLiked);
  announce();
}

/** The records of a new search hold everything that was said before. */
export const forgetLikes = (): void => said.clear();

/** Whether the member likes a provider, and how many members do. */
export function useLikes({ idPrestador, calificacion, calificacionAfiliado }: ProviderRecord) {
  const wasLiked = calificacionAfiliado === 'SI';
  const isLiked = useSyncExternalStore(subscribe, () => said.get(idPrestador) ?? wasLiked);
  const count = (parseInt(calificacion ?? '', 10) || 0) + Number(isLiked) - Number(wasLiked);
  return { isLiked, count };
}
