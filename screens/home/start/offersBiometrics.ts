import { checkBiometryAvailability } from '@/services/biometryType';
import { inKeychain, type MemberDocument, removeFormerPass } from '@/services/credentials';
import { signedInMember } from '@/services/signedInMember';

/** Whether the member is used to it, and has lost it by an update of the app. */
const hasLostIt = async (member: MemberDocument) =>
  (await removeFormerPass(member)) && (await checkBiometryAvailability());

/** Whether to ask a member who has just signed in if a finger or a face shall do that from now on. */
export async function offersBiometrics(isWanted: boolean): Promise<boolean> {
  const member = await signedInMember();
  const isMissed = await hasLostIt(member).catch(() => false);
  return (isWanted || isMissed) && !(await inKeychain(member));
}
