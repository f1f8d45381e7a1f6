/*
 * Sends a like, or its removal, for the signed-in member. `rate` checks the network, marks the
 * provider as `rated`, sends the request and then clears the mark. The shared likes change only
 * after the service has answered with code 0, so a failure shows a message and leaves them as they
 * were.
 */
import { useState } from 'react';

import { useBusy, type useMessage } from '@/app/screen';
import { blockTouches } from '@/app/ui';
import { dataOrThrow } from '@/services/answer';
import type { ProviderRecord } from '@/services/directory';
import { calificarPrestador } from '@/services/providerActions';
import { signedInMember } from '@/services/signedInMember';

import { setLiked } from './likes';

/** `rated` is the provider whose like is being sent. */
export function useRating({
  requireNetwork,
  showMessage,
}: Pick<ReturnType<typeof useMessage>, 'requireNetwork' | 'showMessage'>) {
  const { run } = useBusy();
  const [rated, setRated] = useState<ProviderRecord>();

  async function send(provider: ProviderRecord, isLiked: boolean) {
    const { documentType, documentNumber } = await signedInMember();
    const request = {
      tipoIdUsuario: documentType,
      numIdUsuario: documentNumber,
      idPrestador: provider.idPrestador,
      calificacion: isLiked ? 1 : 0,
    } as const;
    const { codigoRespuesta } = await dataOrThrow((callback) => calificarPrestador(request, callback));
    if (String(codigoRespuesta) !== '0') throw new Error('The rating does not count.');
    setLiked(provider, isLiked);
  }

  const rate = (provider: ProviderRecord, isLiked: boolean) =>
    run(async () => {
      if (!(await requireNetwork())) return;
      setRated(provider);
      // The error is caught here so that the next lines also run after a failure. Otherwise
      // `rated` would stay set.
      await send(provider, isLiked).catch(() => showMessage('error_interno'));
      setRated(undefined);
      // The second tap of a double tap would remove the like again.
      blockTouches();
    });

  return { rated, rate };
}
