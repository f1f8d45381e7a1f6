/*
 * Lets the member choose a year and then download the tax certificate of a contract that was in
 * force in it. The contracts arrive as route parameters, and both the years and the matching
 * contracts are worked out from them on each render. `showsContracts` switches between the two
 * steps: going back from the contracts returns to the years, and going back from the years leaves
 * for InicioCertificados. A download ends with a document, a message or a request to add an e-mail
 * address.
 */
import { useState } from 'react';

import { ButtonPersonalized } from '@/app/buttons';
import { CardBeneficiario } from '@/app/cards';
import { DropdownSelector } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import { CallLink, MessageText } from '@/app/message';
import type { ScreenProps } from '@/app/routes';
import { useDownload, useLoad, useMessage, useOnMount } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { TITULO_CERTIFICADO_TRIBUTARIO } from '@/core/constants';
import { numberParameter, parameter } from '@/core/store';
import { Text } from '@/design-system';
import { MAILED, NO_DATA_CODE } from '@/services/obtainFileRequest';
import type { HeldContract } from '@/services/types';

import { isDocument } from '../fileForm';
import { storedMember } from '../storedMember';
import { useMailNotice } from '../useMailNotice';
import { descargarCertificado } from './descargarCertificado';
import { ListaCertificadosTributarios } from './ListaCertificadosTributarios';
import { contractsOfYear, taxYears } from './taxYears';

/** The text may already end with the e-mail address. */
function olderCertificates(): string {
  // Trimmed so that spaces after an address at the end don't hide it from the check below, which
  // would show the address twice.
  const text = parameter('MSG_CERT_TRIBUTARIO').trim();
  const mailbox = parameter('PARAM_DESTINATARIO_CORREO_CERT_TRIB');
  return text.endsWith(mailbox) ? text : `${text} ${mailbox}`;
}

/**
 * The sentence is stored in three parts because each of the two phone numbers between them is a
 * link of its own.
 */
const CallUs = () => (
  <MessageText>
    {parameter('MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_1')}{' '}
    <CallLink line={parameter('MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_NUMERO_BOGOTA')} />
    {parameter('MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_2')}{' '}
    <CallLink line={parameter('MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_NUMERO_NACIONAL')} />
    {parameter('MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_3')}
  </MessageText>
);

export function Tributario({ navigation, route }: ScreenProps<'Tributario'>) {
  const { contratosMp } = route.params;
  const messages = useMessage();
  const { message, showMessage, showMessageAndLeave } = messages;
  const { isDownloading, download } = useDownload(messages);
  const { askForMail } = useMailNotice(navigation, messages);
  const [chosenYear, setChosenYear] = useState('');
  // Kept apart from `chosenYear`, so the chosen year is still selected after going back to the
  // years.
  const [showsContracts, setShowsContracts] = useState(false);
  const close = () => navigation.replace('InicioCertificados');

  useOnMount(() => ReportEvent.reportarFirebase(52));
  const { data: member, isLoading } = useLoad(
    async () => {
      const stored = await storedMember();
      // `member` stays undefined in this case, so the screen draws no content while Login replaces
      // it.
      if (!stored) navigation.replace('Login');
      return stored;
    },
    () => showMessageAndLeave('error_interno', close),
  );

  const years = taxYears(contratosMp, {
    firstYear: numberParameter('ANIO_INICIO_CERT'),
    releaseDay: parameter('CERTIFICADO_FECHA_INICIO'),
  });
  // The dropdown works with text, so the year is converted before it is compared with the years of
  // the contracts.
  const contracts = contractsOfYear(contratosMp, Number(chosenYear));
  // The second step can be empty too: `taxYears` may offer a year that falls between two
  // contracts, such as 2020 for contracts from 2018 to 2019 and from 2021 to 2026.
  const isEmpty = (showsContracts ? contracts : years).length === 0;

  const openCertificate = (contract: HeldContract, email: string) => {
    const { tipoIdentificacionTitularFamilia: type, numIdentificacionTitularFamilia: number } = contract.titularFamilia;
    return download({
      name: `certificado-${type}${number}-tributario`,
      // The result decides what `download` does: text is opened as a document, a function runs to
      // show its own message, and undefined leads to the general error message.
      fetch: async () => {
        const [answer, isError] = await descargarCertificado(contract, email, Number(chosenYear));
        // Has to come before the general check, because this answer is also marked as an error and
        // would otherwise end in the general message.
        if (isError && answer === NO_DATA_CODE) {
          return () => showMessage('cert_tributario', undefined, { children: <CallUs /> });
        }
        // An answer without a message, such as {}, counts as a failure even if it is not marked as
        // an error.
        if (isError || !answer?.message) return undefined;
        const isMailed = answer.message === MAILED;
        // The message can be a file, the marker MAILED or some other text. Other text, such as
        // "Sin datos", means that there is no certificate to open.
        if (!isMailed && !isDocument(answer.message)) return () => showMessage('error_mv071');
        // Reached only when the certificate was returned or mailed, so failed attempts are not
        // reported.
        void ReportEvent.reportarFirebase(53);
        if (!isMailed) return answer.message;
        // The service can answer MAILED even if the request had no address. The member is then
        // asked to add one instead of reading that the mail was sent.
        return email ? () => showMessage('mail_sent') : askForMail;
      },
    });
  };

  return (
    <InnerScreen
      title={TITULO_CERTIFICADO_TRIBUTARIO}
      onBack={showsContracts ? () => setShowsContracts(false) : close}
      onClose={close}
      message={{ ...message, messageButtonDefault: 'ACEPTAR' }}
      {...{ isLoading, isDownloading }}
    >
      {member && (
        <>
          <CardBeneficiario
            nombre={member.nombre}
            tipoIdentificacion={member.tipoDocumento}
            identificacion={member.numDoc}
            // The member is the holder ("T") of all these contracts.
            parentesco="T"
            urlPhoto={member.photoUrl}
          />
          {!showsContracts && <Text>{olderCertificates()}</Text>}
          {isEmpty && <Text>{parameter('MSG_ERROR_MV071')}</Text>}
          {showsContracts && (
            <ListaCertificadosTributarios
              contracts={contracts}
              onDownload={(contract) => openCertificate(contract, member.mail)}
            />
          )}
          {!showsContracts && !isEmpty && (
            <>
              <DropdownSelector
                etiquetaSelector="Año"
                datosSelector={years.map((year) => ({ id: year, valor: String(year) }))}
                valueDropdown={chosenYear}
                action={setChosenYear}
                withScroll
              />
              <ButtonPersonalized title="CONSULTAR" disabled={!chosenYear} onPress={() => setShowsContracts(true)} />
            </>
          )}
        </>
      )}
    </InnerScreen>
  );
}
