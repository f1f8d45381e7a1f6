/*
 * Encrypts passwords, fetches the password policy and rates a password against it. The policy
 * arrives as text, which the caller passes on to the rating.
 */
import { constantesAmbiente } from '@/core/constants';
import { settings } from '@/core/environment';
import { callService, encryptText, type ServiceCallback } from '@/core/requests';

import { answer } from './answer';
import { portalUrl } from './urls';

/** The app never sends or stores a password unencrypted. */
export const encriptarContrasena = (text: string): string => encryptText(text, settings.PARAMETER_KEY);

/** Fetches the password policy, a regular expression: `data[0].regex`. */
export async function obtenerPoliticasPassword(callback: ServiceCallback): Promise<void> {
  const result = await callService({
    token: 'public',
    method: 'GET',
    url: portalUrl('URL_SERVICE_PASSWORD_POLICIES'),
    lists: ['data'],
  });
  answer(callback, result);
}

function policyExpression(policy: string): RegExp {
  try {
    return new RegExp(policy);
  } catch {
    return new RegExp(constantesAmbiente.REGEX_PASS_POLITICS);
  }
}

/**
 * Returns 0 for an empty password and -1 if the policy rejects it, before strength counts at all.
 * "Clave*1" has three kinds of characters but only seven characters, so it gets 33.
 */
export function validarSeguridadPassword(password: string, policy: string): 0 | -1 | 33 | 66 | 100 {
  if (!password) return 0;
  if (!policyExpression(policy).test(password)) return -1;
  const kinds = [/[A-Z]/, /[a-z]/, /[0-9]/].filter((kind) => kind.test(password)).length;
  if (password.length < 8 || kinds < 2) return 33;
  // `\W` does not match an underscore, so "ClaveSegura_1" gets 66.
  return kinds === 3 && /\W/.test(password) ? 100 : 66;
}
