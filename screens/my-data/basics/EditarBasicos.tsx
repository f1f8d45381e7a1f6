/*
 * Lets members edit their own basic data or those of a beneficiary. Loading first checks whether
 * the screen may open, then fetches the person and the document types together, and the form
 * appears once there is a person. Saving submits the differences with the attached files, reports
 * the event and leaves with a message. Messages, photo changes and saving share one set of message
 * functions.
 */
import { useState } from 'react';

import { CargarArchivo, useAttachments } from '@/app/files';
import { useDocumentTypes } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useOnMount } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { NoResponseError } from '@/core/requests';
import type { ServiceFailure } from '@/services/answer';
import { portraitUrl } from '@/services/portraits';
import { AutenticacionAPIManager } from '@/services/publicToken';
import type { Persona } from '@/services/types';

import { close, editedPerson, goBack } from '../editor';
import { mayOpenMyData } from '../mayOpenMyData';
import { ProfilePicture } from '../photo/ProfilePicture';
import { usePhotoChange } from '../photo/usePhotoChange';
import { BasicDataForm } from './BasicDataForm';
import { type OpenRequests, submitDataChanges } from './submitDataChanges';

export function EditarBasicos({ navigation, route: { params } }: ScreenProps<'EditarBasicos'>) {
  const messages = useMessage();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = messages;
  const { isBusy, run } = useBusy();
  const { photo, isSending, choose, picker } = usePhotoChange('EditarBasicos', messages);
  const attachments = useAttachments(showMessage);
  // The same Map is passed to each save while the screen is mounted, so a second try gets what the
  // first one left in it.
  const [openRequests] = useState<OpenRequests>(() => new Map());
  const [isFetchingTypes, setFetchingTypes] = useState(false);
  const documentTypes = useDocumentTypes({ setLoading: setFetchingTypes, showMessage });
  const back = () => goBack(navigation, params);

  useOnMount(AutenticacionAPIManager);

  const { data: edited, isLoading } = useLoad(
    async () => {
      // Without permission to open, there is no person and so no form.
      if (!(await mayOpenMyData(navigation, messages))) return undefined;
      const [found, hasTypes] = await Promise.all([editedPerson(params), documentTypes.load()]);
      // Missing document types bring up a message, but the form still opens. A rejected request
      // instead shows the message and goes back.
      if (!hasTypes) showMessage('error_interno');
      return found;
    },
    () => showMessageAndLeave('error_interno', back),
  );

  const save = (person: Persona, changes: string) =>
    run(async () => {
      // An empty string means that nothing differs from the recorded data, so nothing is sent.
      if (changes === '') return showMessage('cambio_fallido');
      try {
        await submitDataChanges(person, changes, attachments.files, openRequests);
      } catch (error) {
        // The error can be of any kind. Without `data`, the check below is false and the general
        // message is shown.
        const { data } = error as Partial<ServiceFailure>;
        return showMessage(data instanceof NoResponseError ? 'solicitud_sin_respuesta' : 'error_interno');
      }
      void ReportEvent.reportarFirebase(params?.isBeneficiario === true ? 37 : 17);
      // Files are cleared only after success, so that they are still attached for another try
      // after a failure.
      attachments.clearFiles();
      showMessageAndLeave('cambio_exitoso', back);
    });

  // With `||`, an empty photo in the loaded data also falls back to the one from the route. This
  // photo is shown without `onPress`, so only members' own photos can be changed here.
  const beneficiaryPhoto = portraitUrl(edited?.person.datosBasicosGenericos.foto || params?.dataBackView?.foto);
  return (
    <>
      <InnerScreen
        title="Información básica"
        onBack={back}
        onClose={() => (params?.backScreen === 'DatosBeneficiario' ? close(navigation, params) : back())}
        message={message}
        isLoading={isLoading || isFetchingTypes}
        isSending={isBusy || isSending}
      >
        {edited && (
          <>
            {edited.isOwn && <ProfilePicture photo={photo} onPress={choose} />}
            {!edited.isOwn && beneficiaryPhoto && <ProfilePicture photo={beneficiaryPhoto} />}
            <BasicDataForm
              person={edited.person}
              documentTypes={documentTypes}
              attachments={attachments}
              requireNetwork={requireNetwork}
              onSave={(changes) => save(edited.person, changes)}
            />
          </>
        )}
      </InnerScreen>
      <CargarArchivo {...picker} />
      <CargarArchivo title="Adjuntar archivo" {...attachments.picker} />
    </>
  );
}
