import { saveEmailAndPhoneUserWithAsteriks } from '@/core/requests';
import { removeValue, setValueToAsyncStorage } from '@/core/store';

import { toPromise } from './answer';
import type { MemberDocument } from './credentials';
import { signedInMember } from './signedInMember';
import { type ContactCheckAnswer, contractVerificationCode } from './verificationCodes';

/** Returns undefined if the request fails, or if another member has signed in meanwhile. */
async function accountState(member: MemberDocument & { password?: string }) {
  const signedIn = await signedInMember();
  const check = { ...member, methodContactMail: true, methodContactMovil: true };
  const [answer, isError] = await toPromise((callback) => contractVerificationCode(check, callback));
  const isStillHere = (await signedInMember()).documentNumber === signedIn.documentNumber;
  return isError || !isStillHere ? undefined : (answer as ContactCheckAnswer).data?.[0];
}

/** Stores how long a new, encrypted password is valid. If the request fails, the next sign-in does it. */
export async function refreshPasswordValidity(member: MemberDocument & { password: string }): Promise<void> {
  // This is still the validity of the old password, so it has to go even if the request fails.
  await removeValue('valityDays');
  const days = (await accountState(member))?.valityDays;
  if (Number(days)) await setValueToAsyncStorage('valityDays', days);
}

/** Call this after contact data have changed. If the request fails, the next sign-in updates the channels. */
export async function refreshCodeChannels(): Promise<void> {
  const account = await accountState(await signedInMember());
  if (account) saveEmailAndPhoneUserWithAsteriks(account);
}
