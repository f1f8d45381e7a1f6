import { GlobalData, parameter } from '@/core/store';
import { openUrl } from '@/platform/links';

/** Adds the dialling prefix to the insurer's local numbers, which have seven digits. */
export function numberToDial(line: string, stringConstants = GlobalData.StringConstants): string {
  const isLocal = line.replace(/\D/g, '').length === 7;
  return isLocal ? (stringConstants.MSG_INDICATIVO ?? parameter('MSG_INDICATIVO')) + line : line;
}

export const telUrl = (number: string) => `tel:${encodeURI(number).replaceAll('#', '%23')}`;

export function llamar(number: string): void {
  void openUrl(telUrl(number));
}
