import { saveEmailAndPhoneUserWithAsteriks } from '@/core/requests';
import { removeValue, setValueToAsyncStorage } from '@/core/store';

import { toPromise } from './answer';
import type { MemberDocument } from './credentials';
import { signedInMember } from './signedInMember';
import { type ContactCheckAnswer, contractVerificationCode } from './verificationCodes';

/** Returns undefined if the request fails, or if another member has signed in since. */
async function accountState(member: MemberDocument & { password?: string }) {
  const signedIn = await signedInMember();
  const check = { ...member, methodContactMail: true, methodContactMovil: true };
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  const isStillHere = (await signedInMember()).documentNumber === signedIn.documentNumber;
  return isError || !isStillHere ? undefined : (answer as ContactCheckAnswer).data?.[0];
}

/** `password` has to be encrypted. If the request fails, the next sign-in stores the validity. */
export async function refreshPasswordValidity(member: MemberDocument & { password: string }): Promise<void> {
  // The stored value belongs to the old password, so remove it even if the request fails.
  await removeValue('valityDays');
  const days = (await accountState(member))?.valityDays;
  if (Number(days)) await setValueToAsyncStorage('valityDays', days);
}

/** Call this after the member's contact details change. If this fails, the next sign-in refreshes the channels. */
export async function refreshCodeChannels(): Promise<void> {
  const account = await accountState(await signedInMember());
  if (account) saveEmailAndPhoneUserWithAsteriks(account);
}
