/*
 * Loads the signed-in member and their employment records, lets the user fill in the fields and
 * requests the certificate. The state holds only the raw choice; `formOf` derives the available
 * options from it and the records on each render. Pressing the button checks the certificate, the
 * period and the mail address in that order before anything is sent. The answer is either a
 * document or a notice that the certificate was mailed.
 */
import { useState } from 'react';

import { ButtonPersonalized } from '@/app/buttons';
import { CardBeneficiario } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useDownload, useLoad, useMessage } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { dateParameter, parameter } from '@/core/store';
import { Text } from '@/design-system';
import { dataOrThrow } from '@/services/answer';
import { consultarListaEmpresas } from '@/services/employers';
import { ownEntry } from '@/services/membership';
import { generarCertificado, MAILED } from '@/services/obtainFileRequest';

import { isDocument } from '../fileForm';
import { storedMember, type StoredMember } from '../storedMember';
import { useMailNotice } from '../useMailNotice';
import { yearOf } from '../years';
import { type Choice, formOf, PAZ_Y_SALVO, periodOf } from './choice';
import { ContributionsFields } from './ContributionsFields';
import { contributionsForm } from './contributionsForm';
import { employmentOf } from './employment';
import { rangeError } from './months';

function olderCertificates(oldest: string): string {
  // A text ending in "2019" gets no second year. The check then yields false, which the filter
  // removes before joining.
  const before = parameter('MSG_MV119_A');
  // The text may already end with the year.
  return [before, !/\d$/.test(before) && yearOf(oldest), parameter('MSG_MV119_B')].filter(Boolean).join(' ');
}

/** Creates a certificate of the contributions paid in a year, or one that confirms that none are owed. */
export function Aportespazysalvos({ navigation }: ScreenProps<'Aportespazysalvos'>) {
  const messages = useMessage();
  const { message, showMessage, showMessageAndLeave } = messages;
  const { isDownloading, download } = useDownload(messages);
  const { askForMail, confirmMail } = useMailNotice(navigation, messages, 'Aportespazysalvos');
  const [choice, setChoice] = useState<Choice>({});
  // Becomes true when the button is pressed, so that empty fields are not marked before the user
  // has tried.
  const [isChecked, setChecked] = useState(false);
  const oldest = dateParameter('FECHA_LIMITE_CERTIFICADOS');
  const close = () => navigation.replace('InicioCertificados');

  const { data, isLoading } = useLoad(
    async () => {
      const member = await storedMember();
      // Without data the fields are never rendered, so nothing can be requested while the login
      // opens.
      if (!member) {
        navigation.replace('Login');
        return undefined;
      }
      const { employers } = await dataOrThrow((callback) => consultarListaEmpresas(member, callback));
      return { member, records: employmentOf(employers, oldest) };
    },
    () => showMessageAndLeave('error_mv005', close),
  );

  const form = formOf(data?.records ?? [], choice);

  // Replaces the whole choice and removes the marks until the next press.
  const choose = (change: Choice) => {
    setChoice(change);
    setChecked(false);
  };

  function generate(member: StoredMember) {
    const { certificate, certificates, employer } = form;
    if (certificates.length === 0) return showMessage('error_interno');
    // Must come before the returns below, because the marks are the only response when the
    // certificate or the period is missing.
    setChecked(true);
    const period = periodOf(form, choice);
    if (!certificate || !period) return undefined;
    // Checked only for a complete period; the result is also the name of the message to show.
    const wrongRange = rangeError(period);
    if (wrongRange) return showMessage(wrongRange);
    if (!member.mail) return askForMail();

    // Stays undefined when no employer is chosen, and the certificate then covers all employers.
    const payer = employer && {
      tipoDocumento: employer.tipoIdentificacionEmpleador,
      numDoc: employer.numeroIdentificacionEmpleador,
    };
    // A clearance certificate concerns the member, so it names the member even if an employer is
    // still in the choice.
    const request = contributionsForm({
      code: certificate.id,
      member,
      related: certificate === PAZ_Y_SALVO ? member : payer,
      period,
    });
    // A `valor` of "Aportes salud" and number 70 would give "CERTIFICADO_APORTES_SALUD_70".
    return download({
      name: `CERTIFICADO_${certificate.valor.toUpperCase().replaceAll(' ', '_')}_${member.numDoc}`,
      // The message in the answer decides among three results: the mailed marker leads to a
      // confirmation, a document is returned for display, and anything else shows an error and
      // leaves the choice as it was.
      fetch: async () => {
        const { data: answer } = await dataOrThrow((callback) => generarCertificado(request, callback));
        const isMailed = answer.message === MAILED;
        if (!isMailed && !isDocument(answer.message)) return () => showMessage('error_mv071');
        // Resets the employer, so that the next certificate covers all employers again.
        setChoice({ ...choice, employer: undefined });
        return isMailed ? () => confirmMail(member.mail) : answer.message;
      },
      failure: 'error_mv005',
      // A certificate that was not shown is not reported.
      onShown: (isShown) => {
        if (isShown) void ReportEvent.reportarFirebase(7);
      },
    });
  }

  return (
    <InnerScreen title="Certificado de Aportes o paz y salvo" onBack={close} {...{ message, isLoading, isDownloading }}>
      {data && (
        <>
          <CardBeneficiario
            beneficiario={{
              ...data.member,
              parentesco: ownEntry(ObserverContracts.selectedContract, data.member.person)?.parentesco,
            }}
          />
          <Text>{olderCertificates(oldest)}</Text>
          <ContributionsFields onChange={choose} {...{ form, choice, isChecked, oldest }} />
          {form.worker && <ButtonPersonalized title="GENERAR" onPress={() => generate(data.member)} />}
        </>
      )}
    </InnerScreen>
  );
}
