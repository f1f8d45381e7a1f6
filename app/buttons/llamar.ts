import { GlobalData, parameter } from '@/core/store';
import { openUrl } from '@/platform/links';

/** The number to dial for a line of the insurer: a local one, of seven digits, needs the dialling prefix. */
export function numberToDial(line: string, stringConstants = GlobalData.StringConstants): string {
  const isLocal = line.replace(/\D/g, '').length === 7;
  return isLocal ? (stringConstants.MSG_INDICATIVO ?? parameter('MSG_INDICATIVO')) + line : line;
}

export const telUrl = (number: string) => `tel:${encodeURI(number).replaceAll('#', '%23')}`;

/** Hands a number to the phone's dialler. Where there is none, nothing happens. */
export function llamar(number: string): void {
  void openUrl(telUrl(number));
}
