import { parameter } from '@/core/store';

import { CallText, numberToDial } from '../message';

/** The content of the message "msgContratoInactivo". */
export function ContratoInactivo() {
  const line = parameter('NUM_LOCAL');
  return <CallText text={parameter('MSG_NO_ACTIVE_CONTRACT_BODY')} line={line} number={numberToDial(line)} />;
}
