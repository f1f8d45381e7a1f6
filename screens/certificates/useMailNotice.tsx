/*
 * Builds two notices about the member's e-mail address, one to confirm it and one to ask for it.
 * Both share `show`, which adds the same two buttons and displays them through the message
 * functions of the calling screen.
 */
import type { ReactNode } from 'react';

import { MessageButton } from '@/app/buttons';
import { MessageText } from '@/app/message';
import type { Navigation, PlainRouteName } from '@/app/routes';
import { type useMessage, useTimers } from '@/app/screen';
import { parameter } from '@/core/store';

import { MailText } from './MailText';

type Messages = Pick<ReturnType<typeof useMessage>, 'showMessage' | 'hideMessage'>;

export function useMailNotice(
  navigation: Navigation,
  { showMessage, hideMessage }: Messages,
  backScreen: PlainRouteName = 'InicioCertificados',
) {
  const { delayOnIos } = useTimers();

  const changeAddress = () => {
    // Closes the notice before the screen is replaced; on iOS the navigation also waits for a
    // delay.
    hideMessage();
    delayOnIos(() => navigation.replace('EditarContacto', { backScreen }));
  };
  // The buttons close the notice themselves through `hideMessage`, so no callback is passed to
  // `showMessage`.
  const show = (children: ReactNode) =>
    showMessage('', undefined, {
      children,
      otherButtons: (
        <>
          <MessageButton label="IR A MIS DATOS" isSecondary onPress={changeAddress} />
          <MessageButton label="ACEPTAR" onPress={hideMessage} />
        </>
      ),
    });

  return {
    confirmMail: (email: string) =>
      show(
        <>
          <MailText text={parameter('MSG_CERT_TRIBUTARIO_MODAL_CORREO')} address={email} />
          <MessageText>{parameter('MSG_CERT_TRIBUTARIO_ACT_DATOS')}</MessageText>
        </>,
      ),
    askForMail: () => show(<MessageText>{parameter('MSG_MAIL_REQUERIDO')}</MessageText>),
  };
}
