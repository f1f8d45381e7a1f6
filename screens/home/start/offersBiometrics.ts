import { checkBiometryAvailability } from '@/services/biometryType';
import { inKeychain, type MemberDocument, removeFormerPass } from '@/services/credentials';
import { consumePasswordSaveOffer } from '@/services/passRenewal';
import { signedInMember } from '@/services/signedInMember';

/** Whether the password for biometric sign-in was removed by an app update, or because it was no longer valid. */
async function hasLostSavedPassword(member: MemberDocument) {
  const isRemoved = await removeFormerPass(member);
  return (await checkBiometryAvailability()) && ((await consumePasswordSaveOffer(member)) || isRemoved);
}

export async function offersBiometrics(isWanted: boolean): Promise<boolean> {
  const member = await signedInMember();
  const hasLostPassword = await hasLostSavedPassword(member).catch(() => false);
  return (isWanted || hasLostPassword) && !(await inKeychain(member));
}
