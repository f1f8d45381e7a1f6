/*
 * Passes the `MSG_NO_ACCESS_BODY` text and the `NUM_LOCAL` number to `CallText`, both looked up
 * with the same constants.
 */
import { parameter, type StringConstants } from '@/core/store';

import { CallText } from './CallText';

export const PermisoDenegado = ({ stringConstants }: { stringConstants?: StringConstants }) => (
  <CallText
    text={parameter('MSG_NO_ACCESS_BODY', stringConstants)}
    line={parameter('NUM_LOCAL', stringConstants)}
    stringConstants={stringConstants}
  />
);
