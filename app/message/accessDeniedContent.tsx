import { parameter } from '@/core/store';

import { BodyLlamadaModal } from './BodyLlamadaModal';

/**
 * The content of the "sin_autorización_de_acceso" message:
 * `showMessageAndLeave('sin_autorización_de_acceso', home, accessDeniedContent())`.
 */
export const accessDeniedContent = () => ({
  messageButtonDefault: 'ACEPTAR',
  children: <BodyLlamadaModal textBody={parameter('MSG_NO_ACCESS_AUTHORIZATION_BODY')} />,
});
