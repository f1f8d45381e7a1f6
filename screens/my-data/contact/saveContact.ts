import { constantesLocales } from '@/core/constants';
import { setObjectFromAsyncStorage } from '@/core/store';
import { refreshCodeChannels } from '@/services/accountState';
import { actualizarDatosPersonales, type ContactChanges, residenceOf } from '@/services/personalData';

import type { EditedPerson } from '../editor';
import { asStored, withContact } from './contact';

/**
 * Hands new contact data to the insurer, who can answer and still refuse them. The member's own stored record follows,
 * unless the screen is gone by then: the session may be another member's.
 */
export async function saveContact(
  { person, isOwn }: EditedPerson,
  typed: ContactChanges,
  isThere: () => boolean,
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
  if (dataBody.errorDetalle?.errorCode !== 'OK') return 'refused';
  if (isOwn && isThere()) {
    await setObjectFromAsyncStorage(constantesLocales.KEY_PERSONA, withContact(person, contact));
    void refreshCodeChannels();
  }
  return 'saved';
}
