/*
 * Requests an affiliation certificate along one of two paths, chosen by the contract's product.
 * The e-mail path first needs a signed-in person and a usable address, and ends in a confirmation
 * message. The premium path ends in a document. Both run through the same download helper, so
 * `isDownloading` covers either, and messages go to the object that the screen passes in.
 */
import { LinkButton } from '@/app/buttons';
import { MessageText } from '@/app/message';
import type { Navigation } from '@/app/routes';
import { useDownload, type useMessage, useTimers } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { EPS, PREMIUM } from '@/core/constants';
import { parameter } from '@/core/store';
import { descargarCertificadoPremium, generarCertificadoAfiliacion } from '@/services/affiliationCertificates';
import { dataOrThrow } from '@/services/answer';
import { signedInPerson } from '@/services/signedInPerson';

import { MailText } from '../MailText';
import { mailOf } from '../storedMember';
import { useMailNotice } from '../useMailNotice';
import {
  certificateName,
  type CertificateOrder,
  mailedCertificateForm,
  premiumCertificateRequest,
} from './certificateRequests';

/** An e-mail address with this field separator could send the certificate to somebody else. */
const SEPARATOR = '|';

/** Certificates for EPS contracts are sent by e-mail, and others open as a PDF. */
export function useAffiliationCertificate(navigation: Navigation, messages: ReturnType<typeof useMessage>) {
  const { showMessage, hideMessage } = messages;
  const { delayOnIos } = useTimers();
  const { isDownloading, download } = useDownload(messages);
  const { askForMail } = useMailNotice(navigation, messages);

  // The confirmation is hidden before the screen changes, and on iOS the change is delayed as
  // well.
  const openMyData = () => {
    hideMessage();
    delayOnIos(() => navigation.replace('MisDatos', { backScreen: 'Certificados' }));
  };
  // Names the address used and links to the user's data, where it can be looked up.
  const confirm = (email: string) =>
    showMessage('email_certificate_afiliate', undefined, {
      children: (
        <>
          <MailText text={parameter('MSG_PARAMAM_1_CERTIFICATE_AFILIATE')} address={email} />
          <MessageText>{parameter('MSG_PARAMAM_2_CERTIFICATE_AFILIATE')}</MessageText>
          <LinkButton label={parameter('MSG_PARAMAM_3_CERTIFICATE_AFILIATE')} onPress={openMyData} />
        </>
      ),
    });

  async function certificadoEPS(order: CertificateOrder) {
    const person = await signedInPerson();
    if (!person) return navigation.replace('Login');
    const email = mailOf(person);
    // An address containing the separator is treated like a missing one, since it is joined with
    // other values into a single string.
    if (!email || email.includes(SEPARATOR)) return askForMail();
    const form = mailedCertificateForm(order, email);
    // The form is undefined if the person concerned has no complete document.
    if (!form) return showMessage('error_interno');
    return download({
      name: certificateName(order),
      // There is no file to open, so the result is a function that shows the confirmation. It is
      // returned only after the request has succeeded; a failure throws before that.
      fetch: async () => {
        await dataOrThrow((callback) => generarCertificadoAfiliacion(form, callback));
        return () => confirm(email);
      },
    });
  }

  const certificadoPremium = (order: CertificateOrder) =>
    download({
      name: certificateName(order),
      fetch: async () => {
        const request = premiumCertificateRequest(order);
        const { dataBody } = await dataOrThrow((callback) => descargarCertificadoPremium(request, callback));
        // A successful answer can still carry another code. Then there is no document, and no
        // event is reported.
        if (dataBody.codigoEjecucion !== 'OK') return undefined;
        void ReportEvent.reportarFirebase(5);
        return dataBody.certificadoBase64;
      },
    });

  async function descargarCertificado(order: CertificateOrder) {
    // The product may be text such as "30", which would never strictly equal a numeric constant.
    // Anything that is neither product, including text that is not a number, ends in the error
    // message.
    const product = Number(order.group.contrato.idProduct);
    if (product === EPS) return certificadoEPS(order);
    if (product === PREMIUM) return certificadoPremium(order);
    return showMessage('error_interno');
  }

  return { isDownloading, descargarCertificado };
}
