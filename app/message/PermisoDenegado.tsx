import { parameter, type StringConstants } from '@/core/store';

import { CallText } from './CallText';
import { numberToDial } from './llamar';

/** The content of the message "permiso_denegado". */
export function PermisoDenegado({ stringConstants }: { stringConstants?: StringConstants }) {
  const line = parameter('NUM_LOCAL', stringConstants);
  return (
    <CallText
      text={parameter('MSG_NO_ACCESS_BODY', stringConstants)}
      line={line}
      number={numberToDial(line, stringConstants)}
    />
  );
}
