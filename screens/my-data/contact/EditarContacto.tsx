/*
 * Loads the person to edit, shows the contact form, and saves what it returns. The towns load
 * separately, and their failure shows a message but leaves the form usable. If the network is
 * missing before the person has loaded, the screen goes back, but afterwards a reload of the towns
 * keeps the form open.
 */
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useIsMounted, useLoad, useMessage } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import type { ContactChanges } from '@/services/personalData';
import { refreshSignedInPerson } from '@/services/signedInPerson';
import { loadTowns } from '@/services/towns';

import { close, type EditedPerson, editedPerson, goBack } from '../editor';
import { contactOf, isChanged } from './contact';
import { ContactForm } from './ContactForm';
import { saveContact } from './saveContact';

export function EditarContacto({ navigation, route: { params } }: ScreenProps<'EditarContacto'>) {
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const isMounted = useIsMounted();
  const back = () => goBack(navigation, params);

  // Without a network the result is undefined, so no form is rendered. A beneficiary's record is
  // used as editedPerson found it, and only the member's own is refreshed.
  const { data: edited, isLoading } = useLoad(
    async (_query, isCurrent) => {
      if (!(await requireNetwork(back))) return undefined;
      const found = await editedPerson(params);
      // Saving sends the whole record, so it has to be up to date. Another phone may have changed it.
      return found.isOwn ? { ...found, person: await refreshSignedInPerson(isCurrent) } : found;
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // The form does not wait for the towns.
  const towns = useLoad(
    async () =>
      (await requireNetwork(edited ? undefined : back)) &&
      loadTowns(() => showMessage('no_resultados_centros_medicos')),
    () => showMessage('error_interno'),
  );

  const save = (person: EditedPerson, contact: ContactChanges) =>
    run(async () => {
      const outcome = await saveContact(person, contact, isMounted);
      // A refused change is reported as well as a saved one, but a failed call or an unchanged
      // form is not. The report isn't awaited, so the message doesn't wait for it.
      if (outcome !== 'failed' && isChanged(contactOf(person.person), contact)) {
        void ReportEvent.reportarFirebase(params?.backScreen === 'DatosBeneficiario' ? 36 : 16);
      }
      // Only success leaves the screen. After a refusal or a failure the form stays mounted and
      // keeps its input for another try.
      if (outcome === 'saved') showMessageAndLeave('cambio_de_datos_contacto_exitoso', back);
      else showMessage('error_interno');
    });

  return (
    <InnerScreen
      title="Información de contacto"
      onBack={back}
      onClose={() => close(navigation, params)}
      message={message}
      isLoading={isLoading}
      isSending={isBusy}
    >
      {edited && (
        <ContactForm
          person={edited.person}
          towns={towns.isLoading ? undefined : (towns.data ?? [])}
          loadTowns={towns.reload}
          requireNetwork={requireNetwork}
          onSave={(contact) => save(edited, contact)}
        />
      )}
    </InnerScreen>
  );
}
