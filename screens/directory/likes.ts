import { useSyncExternalStore } from 'react';

import { createEmitter } from '@/platform/emitter';
import type { ProviderRecord } from '@/services/directory';

type Identified = Pick<ProviderRecord, 'idPrestador'>;

/** By provider ID. The search results and the details screen share these changes. */
const changedLikes = new Map<string, boolean>();
const { subscribe, emit } = createEmitter();

export function setLiked({ idPrestador }: Identified, isLiked: boolean): void {
  changedLikes.set(idPrestador, isLiked);
  emit();
}

/** Call this after each new search: its records already include the earlier changes. */
export const forgetLikes = (): void => changedLikes.clear();

export function useLikes({ idPrestador, calificacion, calificacionAfiliado }: ProviderRecord) {
  const wasLiked = calificacionAfiliado === 'SI';
  const isLiked = useSyncExternalStore(subscribe, () => changedLikes.get(idPrestador) ?? wasLiked);
  const count = (parseInt(calificacion ?? '', 10) || 0) + Number(isLiked) - Number(wasLiked);
  return { isLiked, count };
}
