import { BodyLlamadaModal } from '@/app/message';
import { parameter } from '@/core/store';
import type { EpsState } from '@/services/familyGroup';

import type { Acting } from './members';

const bodies = {
  sin_autorización_de_acceso: 'MSG_NO_ACCESS_AUTHORIZATION_BODY',
  acceso_restringido_no_beneficiario: 'MSG_NO_BENEFICIARIO_BODY',
  suspendido_mora_beneficiario: 'MSG_SUSPENDED_MORA_BENEFICIARIO_BODY',
  suspendido_mora_titular: 'MSG_SUSPENDED_MORA_TITULAR_BODY',
  suspendido_not_mora: 'MSG_SUSPENDED_NOT_MORA_BODY',
} as const;

export type Refusal = keyof typeof bodies;

/** Why a section stays closed, and whom to call about it. */
export const RefusalText = ({ code }: { code: Refusal }) => <BodyLlamadaModal textBody={parameter(bodies[code])} />;

export const arrearsRefusal = (as: Acting): Refusal =>
  as === 'beneficiary' ? 'suspendido_mora_beneficiario' : 'suspendido_mora_titular';

/** What a member is told whose contract, or that of the chosen person, is in this state. */
export const suspensionRefusal = ({ codEstado, codCausal }: Partial<EpsState>, as: Acting): Refusal =>
  String(codEstado) === '10' && String(codCausal) === '18' ? arrearsRefusal(as) : 'suspendido_not_mora';
