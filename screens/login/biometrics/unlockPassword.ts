import type { BiometricFailure } from '@/services/biometricTimeout';
import { getPass } from '@/services/credentials';

import type { Member, Unlock } from './BiometricSignIn';
import type { Notice } from './BiometricNotice';

/** Returns undefined if the member has cancelled the prompt. */
function noticeOf({ code, msg }: BiometricFailure): Notice | undefined {
  // On iOS, a cancelled prompt has the same code as too many attempts.
  if (['10', '13'].includes(code) || msg === 'iOS: User canceled the operation.') return undefined;
  if (code === '7') return 'tooManyAttempts';
  return code === '9' ? 'lockout' : 'refused';
}

export async function unlockPassword(member: Member): Promise<Unlock & { notice?: Notice }> {
  try {
    const password = await getPass(member);
    return password ? { answer: 'success', password } : { answer: 'Not Found' };
  } catch (failure) {
    if ('msg' in (failure as object))
      return { answer: 'TooManyAttempts', notice: noticeOf(failure as BiometricFailure) };
    console.log('unlockPassword:', (failure as Error).name);
    return { answer: 'failed' };
  }
}
