import { getObjectFromAsyncStorage, GlobalData, setObjectFromAsyncStorage } from '@/core/store';
import { getUuidApp, type MemberDocument } from '@/services/credentials';

const KEY = 'dontAskAgainByUser';

/** By member, as `getUuidApp` names them: "active" when the phone is not to be offered for registration again. */
type Choices = Record<string, 'active' | 'inactive'>;

const readChoices = async (): Promise<Choices> => (await getObjectFromAsyncStorage(KEY)) ?? {};

/** Whether the phone may be offered to the member for registration. */
export async function mayOffer(member: MemberDocument): Promise<boolean> {
  // The box "No volver a preguntar" is shown without a tick, also after an offer that had one.
  GlobalData.removeItem('dontAskAgain');
  return (await readChoices())[await getUuidApp(member)] !== 'active';
}

/** Keeps what the member has chosen in the box, beside the choices of others. */
export async function keepReminder(member: MemberDocument): Promise<void> {
  const choice = GlobalData.getItem('dontAskAgain');
  await setObjectFromAsyncStorage(KEY, { ...(await readChoices()), [await getUuidApp(member)]: choice });
}
