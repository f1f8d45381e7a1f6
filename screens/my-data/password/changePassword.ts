import { failedChangeMessage } from '@/app/message';
import { type FailureMessage, getFailureMessage } from '@/app/password';
import { updatePassword } from '@/services/account';
import { refreshPasswordValidity } from '@/services/accountState';
import { toPromise } from '@/services/answer';
import { replacePass } from '@/services/credentials';
import { encriptarContrasena } from '@/services/passwordPolicy';
import { signedInMember } from '@/services/signedInMember';

import type { PasswordChange } from './passwordErrors';

const refusals = { 7: 'msgErrorDataLogin', 8: 'cambio_contrasena_erronea', 9: 'msgPasswordSameAdove' } as const;

export async function changePassword({ current, next }: PasswordChange): Promise<FailureMessage> {
  const member = await signedInMember();
  const password = encriptarContrasena(next);
  const userId = `${member.documentType}${member.documentNumber}`;
  const body = { cPassword: encriptarContrasena(current), password, userId };
  const answered = await toPromise((callback) => updatePassword(body, callback, false));
  const refusal = getFailureMessage(answered, refusals, failedChangeMessage(answered[0]));
  if (refusal) return refusal;

  void refreshPasswordValidity({ ...member, password });
  // If this fails, no password is stored any more, and the next sign-in asks for it.
  await replacePass({ ...member, password }).catch(() => console.log('changePassword: not stored for the reader'));
  return undefined;
}
