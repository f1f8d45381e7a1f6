/*
 * Screen on which a member completes and files an authorization request. It loads the signed-in
 * person for the contact form and meanwhile searches for the contract that the filing needs.
 * Sending checks the network, submits the form with the pending contract search, and shows the
 * filing number, day and time. The route parameters carry the choices and files between this
 * screen, the previous step and the contact editor, since each of them replaces the other.
 */
import { useRef } from 'react';
import { StyleSheet, Text as PlainText } from 'react-native';

import { MemberCard } from '@/app/cards';
import { CargarArchivo, useAttachments } from '@/app/files';
import { InnerScreen } from '@/app/layout';
import { MessageText } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { colores } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { fillText } from '@/core/constants';
import { NoResponseError } from '@/core/requests';
import { pressOnEnter } from '@/design-system/pressOnKey';
import { refreshSignedInPerson } from '@/services/signedInPerson';

import { contactOf } from './contact';
import { type AuthorizationForm, submitAuthorizationRequest } from './filing';
import { filingContract } from './filingContract';
import { RequestForm } from './RequestForm';

/**
 * Used when the request went out but no answer came. A plain error would invite the member to send
 * it again, which could file it twice.
 */
const MAYBE_FILED =
  'No recibimos respuesta. Es posible que tu solicitud ya haya sido radicada; en ese caso recibirás respuesta en tu correo electrónico o celular.';

export function SolicitudAutorizacion({ navigation, route }: ScreenProps<'SolicitudAutorizacion'>) {
  const { userSel, datosTipoSolicitud, portabilidad = false, files, ...type } = route.params;
  // The route gives the type either as this flag or as a letter, the form in which the contact
  // editor receives it. An explicit false is kept; without the flag, 'P' gives true and 'M' gives
  // false.
  const isServiciosSelected = type.isServiciosSelected ?? type.tipoAutorizacion === 'P';
  const tipoAutorizacion = isServiciosSelected ? 'P' : 'M';
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  // Starts with the files from the route, so that attachments survive a visit to the contact
  // editor.
  const attachments = useAttachments(showMessage, files);

  const close = () => navigation.replace('InicioAutorizaciones');
  // Hands the chosen type, city and address back, so that the previous step opens filled in.
  const back = () =>
    navigation.replace('TipoSolicitud', {
      userSel,
      isServiciosSelected,
      ...datosTipoSolicitud,
      backView: 'SolicitudAutorizacion',
    });
  const editContact = () =>
    navigation.replace('EditarContacto', {
      userSel,
      tipoAutorizacion,
      datosTipoSolicitud,
      portabilidad,
      files: attachments.files,
      backScreen: 'SolicitudAutorizacion',
    });

  // The form renders only once the person is loaded, because it takes its initial values a single
  // time.
  const { data: persona, isLoading } = useLoad(
    (_query, isCurrent) => refreshSignedInPerson(isCurrent),
    () => showMessageAndLeave('error_interno', back),
  );

  // Holds the promise and not its result, so that sending can join a search that is still running.
  const search = useRef<ReturnType<typeof filingContract>>(undefined);
  /** Searches again only if the last search failed. */
  function findContract() {
    // The first call finds no promise and starts a search. A later call gets the earlier result,
    // or a new search if that one was rejected. The rejection swallowed on mount is not lost,
    // because the stored promise still carries it.
    search.current = search.current?.catch(() => filingContract(userSel)) ?? filingContract(userSel);
    return search.current;
  }
  // Starts the search early, so that it usually ends before the member has completed the form.
  useOnMount(() => void findContract().catch(() => {}));

  // Leaves errors to send, so the steps after the submission run only if it succeeded.
  async function file(form: AuthorizationForm) {
    const [number, day, time] = await submitAuthorizationRequest(form, findContract());
    void ReportEvent.reportarFirebase(9);
    // Cleared only after success; after a failure the member can try again with the same files.
    attachments.clearFiles();
    const text = fillText(parameter('MSG_SUCCESSFULLY_DISPATCHED_REQUEST_BODY'), [
      ['{1}', number],
      ['{2}', day],
      ['{3}', time],
    ]);
    showMessageAndLeave('', close, { messageButtonDefault: 'ACEPTAR', children: <MessageText>{text}</MessageText> });
  }

  // Neither message leaves the screen, so the completed form remains.
  const showFailure = (error: unknown) =>
    error instanceof NoResponseError
      ? showMessage('', undefined, { children: <MessageText>{MAYBE_FILED}</MessageText> })
      : showMessage('error_interno');

  // Runs the check and the filing under one busy state, which the layout shows as sending.
  const send = (form: AuthorizationForm) =>
    run(async () => {
      if (await requireNetwork()) await file(form).catch(showFailure);
    });

  // The parameter marks the place of the link with {1}. Without the mark, the link follows the
  // whole text and the second part is undefined, which renders nothing.
  const [before, after] = parameter('MSG_ACTUALIZAR_DATOS').split('{1}');
  const hint = (
    <>
      {before}
      <PlainText role="link" onPress={editContact} {...pressOnEnter(editContact)} style={styles.link}>
        Datos de contacto
      </PlainText>
      {after}
    </>
  );
  return (
    <>
      <InnerScreen
        title="Solicitar Autorización"
        onBack={back}
        onClose={close}
        message={message}
        isLoading={isLoading}
        isSending={isBusy}
        notice={{ title: 'Ten en cuenta', subtitle: hint }}
      >
        <MemberCard member={userSel} />
        {persona && (
          <RequestForm
            initialContact={contactOf(persona)}
            portabilidad={portabilidad}
            attachments={attachments}
            onSend={(contact) =>
              send({ userSel, datosTipoSolicitud, tipoAutorizacion, persona, contact, files: attachments.files })
            }
          />
        )}
      </InnerScreen>
      <CargarArchivo title="Cargar Archivo" {...attachments.picker} />
    </>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline', color: colores.coloresPrimarios.azulArvelia1 },
});
