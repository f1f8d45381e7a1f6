/*
 * Gets the password policy from a parameter or from the service, as another parameter decides.
 */
import type { ParameterName } from '@/core/store';
import { toPromise } from '@/services/answer';
import { obtenerPoliticasPassword } from '@/services/passwordPolicy';

/** Returns the regular expression for `rateStrength`. */
export async function loadPasswordPolicy(parameter: (name: ParameterName) => unknown): Promise<string | undefined> {
  if (parameter('USE_REGEX_SERVICE') !== 'true') return String(parameter('REGEX_PASS_POLITICS'));
  const [answer, isError] = await toPromise(obtenerPoliticasPassword);
  // A failed request and an answer without entries both give undefined.
  return isError ? undefined : answer?.data?.[0]?.regex;
}
