import { saveEmailAndPhoneUserWithAsteriks } from '@/core/requests';
import { removeValue, setValueToAsyncStorage } from '@/core/store';

import { toPromise } from './answer';
import type { MemberDocument } from './credentials';
import { signedInMember } from './signedInMember';
import { type ContactCheckAnswer, contractVerificationCode } from './verificationCodes';

/** How the insurer says that the account stands; nothing when it does not answer, or somebody else is here by then. */
async function accountState(member: MemberDocument & { password?: string }) {
  const signedIn = await signedInMember();
  const check = { ...member, methodContactMail: true, methodContactMovil: true };
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  const isStillHere = (await signedInMember()).documentNumber === signedIn.documentNumber;
  return isError || !isStillHere ? undefined : (answer as ContactCheckAnswer).data?.[0];
}

/** How long a new password is valid, which is in cipher form. Without an answer the next sign-in finds it out. */
export async function refreshValidity(member: MemberDocument & { password: string }): Promise<void> {
  // Whatever the answer is, the number so far is that of the old password.
  await removeValue('valityDays');
  const days = (await accountState(member))?.valityDays;
  if (Number(days)) await setValueToAsyncStorage('valityDays', days);
}

/** Where one-time codes go, once the member's contact data have changed. Without an answer the next sign-in tells. */
export async function refreshCodeChannels(): Promise<void> {
  const account = await accountState(await signedInMember());
  if (account) saveEmailAndPhoneUserWithAsteriks(account);
}
