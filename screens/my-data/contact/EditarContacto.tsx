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

/** Where a member keeps up to date how a person can be reached: they themselves, or somebody in their care. */
export function EditarContacto({ navigation, route: { params } }: ScreenProps<'EditarContacto'>) {
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const isThere = useIsMounted();
  const back = () => goBack(navigation, params);

  const { data: edited, isLoading } = useLoad(
    async (_query, isCurrent) => {
      if (!(await requireNetwork(back))) return undefined;
      const found = await editedPerson(params);
      // All of the record goes back with the changes, and another phone may have made some since.
      return found.isOwn ? { ...found, person: await refreshSignedInPerson(isCurrent) } : found;
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // The form does without them until one is to be chosen.
  const towns = useLoad(
    async () =>
      (await requireNetwork(edited ? undefined : back)) &&
      loadTowns(() => showMessage('no_resultados_centros_medicos')),
    () => showMessage('error_interno'),
  );

  const save = (person: EditedPerson, contact: ContactChanges) =>
    run(async () => {
      const outcome = await saveContact(person, contact, isThere);
      if (outcome !== 'failed' && isChanged(contactOf(person.person), contact)) {
        void ReportEvent.reportarFirebase(params?.backScreen === 'DatosBeneficiario' ? 36 : 16);
      }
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
