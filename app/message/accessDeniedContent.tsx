import { parameter } from '@/core/store';

import { BodyLlamadaModal } from './BodyLlamadaModal';

/** The details for the "sin_autorización_de_acceso" message. */
export const accessDeniedContent = () => ({
  messageButtonDefault: 'ACEPTAR',
  children: <BodyLlamadaModal textBody={parameter('MSG_NO_ACCESS_AUTHORIZATION_BODY')} />,
});
