import { getObjectFromAsyncStorage, GlobalData, setObjectFromAsyncStorage } from '@/core/store';
import { getUuidApp, type MemberDocument } from '@/services/credentials';

const KEY = 'dontAskAgainByUser';

/** The keys are IDs from `getUuidApp`. "active" means that the member does not want to be asked again. */
type Choices = Record<string, 'active' | 'inactive'>;

const readChoices = async (): Promise<Choices> => (await getObjectFromAsyncStorage(KEY)) ?? {};

export async function shouldOfferRegistration(member: MemberDocument): Promise<boolean> {
  // Resets the "No volver a preguntar" checkbox, which can still be ticked from an earlier offer.
  GlobalData.removeItem('dontAskAgain');
  return (await readChoices())[await getUuidApp(member)] !== 'active';
}

export async function saveReminderChoice(member: MemberDocument): Promise<void> {
  const choice = GlobalData.getItem('dontAskAgain');
  await setObjectFromAsyncStorage(KEY, { ...(await readChoices()), [await getUuidApp(member)]: choice });
}
