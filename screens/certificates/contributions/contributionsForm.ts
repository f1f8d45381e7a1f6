/*
 * Builds the form that asks the file server for a certificate of contributions, from a report
 * code, the member, an optional payer and a period.
 */
import { fileForm, pair, telecom } from '../fileForm';
import type { StoredMember } from '../storedMember';

export interface ContributionsRequest {
  code: string;
  member: Pick<StoredMember, 'tipoDocumento' | 'numDoc' | 'mail'>;
  /** The employer or member who paid the contributions. If this is omitted, the certificate covers all payers. */
  related?: { tipoDocumento: string; numDoc: string };
  /** YYYY-MM-DD */
  period: { start: string; end: string };
}

/**
 * Without `related`, both payer pairs stay in the form with a null value, and that is how a
 * certificate for all payers is requested. The period is passed on unchecked.
 */
export const contributionsForm = ({ code, member, related, period }: ContributionsRequest) =>
  fileForm({
    reports: [{ Report: [pair('rp', 'CodReporte', code)] }],
    patient: [
      {
        identifier: [
          pair('pt', 'TIPO_IDENTIFICACION', member.tipoDocumento),
          pair('pt', 'NUMERO_IDENTIFICACION', member.numDoc),
        ],
        relatedPerson: [
          pair('rpp', 'TIPO_IDENTIFICACION', related?.tipoDocumento ?? null),
          pair('rpp', 'NUMERO_IDENTIFICACION', related?.numDoc ?? null),
        ],
        telecom: telecom(member.mail),
      },
    ],
    period: [{ pr_start: period.start, pr_end: period.end }],
  });
