/*
 * Sends the typed contact details and, once the insurer accepts them, brings the stored person up
 * to date. The outcome separates a call without status 200 from an answer that declines the
 * change.
 */
import { constantesLocales } from '@/core/constants';
import { setObjectFromAsyncStorage } from '@/core/store';
import { refreshCodeChannels } from '@/services/accountState';
import { actualizarDatosPersonales, type ContactChanges, residenceOf } from '@/services/personalData';

import type { EditedPerson } from '../editor';
import { asStored, withContact } from './contact';

export async function saveContact(
  { person, isOwn }: EditedPerson,
  typed: ContactChanges,
  isMounted: () => boolean,
): Promise<'saved' | 'refused' | 'failed'> {
  const contact = asStored(typed);
  const { datosBasicosGenericos, personaNatural } = person;
  const { status, dataBody } = await actualizarDatosPersonales(
    datosBasicosGenericos,
    personaNatural?.datosBasicos,
    residenceOf(person),
    contact,
  );
  if (status !== 200) return 'failed';
  // A body without errorDetalle counts as refused, too: only an explicit "OK" is a success.
  if (dataBody.errorDetalle?.errorCode !== 'OK') return 'refused';
  // If the screen was left, another member may have signed in.
  if (isOwn && isMounted()) {
    // Writes the same contact that was sent, including the replaced landline.
    await setObjectFromAsyncStorage(constantesLocales.KEY_PERSONA, withContact(person, contact));
    void refreshCodeChannels();
  }
  return 'saved';
}
