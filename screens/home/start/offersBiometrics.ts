import { checkBiometryAvailability } from '@/services/biometryType';
import { inKeychain, type MemberDocument, removeFormerPass } from '@/services/credentials';
import { consumePasswordSaveOffer } from '@/services/passRenewal';
import { signedInMember } from '@/services/signedInMember';

/** Whether the member is used to it, and has lost it: by an update of the app, or with a password that was replaced. */
async function hasLostIt(member: MemberDocument) {
  const isRemoved = await removeFormerPass(member);
  return (await checkBiometryAvailability()) && ((await consumePasswordSaveOffer(member)) || isRemoved);
}

/** Whether to ask a member who has just signed in if a finger or a face shall do that from now on. */
export async function offersBiometrics(isWanted: boolean): Promise<boolean> {
  const member = await signedInMember();
  const isMissed = await hasLostIt(member).catch(() => false);
  return (isWanted || isMissed) && !(await inKeychain(member));
}
