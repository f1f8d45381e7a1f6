/*
 * Renders a message whose text and line are looked up at render time.
 */
import { parameter } from '@/core/store';

import { CallText } from '../message';

export const ContratoInactivo = () => (
  <CallText text={parameter('MSG_NO_ACTIVE_CONTRACT_BODY')} line={parameter('NUM_LOCAL')} />
);
