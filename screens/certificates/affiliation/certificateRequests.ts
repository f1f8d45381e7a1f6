/*
 * Turns an order for a certificate into a file name and into the request for either of two
 * services. All of them read documents through the same helper, which gives empty strings for a
 * missing or incomplete one. The mailed form is refused without a number, whereas the premium
 * request keeps the empty strings.
 */
import { parameter } from '@/core/store';
import {
  type AffiliationGroup,
  type CertificateKind,
  EVERYBODY,
  type MailedCertificateForm,
  ONE_MEMBER,
  type PersonDocument,
  type PremiumCertificateRequest,
} from '@/services/affiliationCertificates';
import { documentTypeLetters } from '@/services/labels';

export interface CertificateOrder {
  group: AffiliationGroup;
  kind: CertificateKind;
  /** Only if `kind` is `ONE_MEMBER`. */
  member?: PersonDocument;
}

/**
 * Needs both type and number; an empty string in either fails.
 */
export const hasDocument = (person?: PersonDocument): person is PersonDocument =>
  Boolean(person?.tipDoc && person.numDoc);

/**
 * Type "8" with number 72 becomes `{ type: 'TI', number: '72' }`.
 */
const documentOf = (person?: PersonDocument) =>
  hasDocument(person)
    ? { type: documentTypeLetters(person.tipDoc), number: String(person.numDoc) }
    : { type: '', number: '' };

/**
 * Uses the holder even if the certificate is about another member: type "1" and number 70 give
 * "certificado-CC70".
 */
export function certificateName({ group }: CertificateOrder): string {
  const { type, number } = documentOf(group.titular);
  return `certificado-${type}${number}`;
}

export function mailedCertificateForm(
  { group, kind, member }: CertificateOrder,
  email: string,
): MailedCertificateForm | undefined {
  // `member` is ignored for the other kinds, which are requested in the holder's name.
  const { type, number } = documentOf(kind === ONE_MEMBER ? member : group.titular);
  if (!number) return undefined;
  // For product 30, contract 500 and the document TI 72, `criteria` holds "30|500|TI|pwd:72". The
  // order of the parts matters, as they carry no names.
  const { contrato } = group;
  return {
    option: String(parameter('NUMBER_OPTION_EMAIL_CETIFICATE_AFILIATE')),
    location: [
      parameter('LOCATION_CETIFICATE_AFILIATE'),
      email,
      parameter('LOCATION_MESSAGE_CETIFICATE_AFILIATE'),
    ].join('|'),
    template: parameter(
      kind === EVERYBODY ? 'NAME_TEMPLATE_EMAIL_CETIFICATE_AFILIATE2' : 'NAME_TEMPLATE_EMAIL_CETIFICATE_AFILIATE',
    ),
    criteria: [[contrato.idProduct, contrato.numContrato, type, `pwd:${number}`].join('|')],
  };
}

export function premiumCertificateRequest({ group, kind, member }: CertificateOrder): PremiumCertificateRequest {
  const holder = documentOf(group.titular);
  // Both beneficiary fields stay empty when the order has no member.
  const beneficiary = documentOf(member);
  return {
    tipoDocumentoTitular: holder.type,
    numDocumentoTitular: holder.number,
    tipoCertificado: kind,
    numeroContrato: group.contrato.numContrato,
    numeroFamilia: group.contrato.famUsr,
    tipoDocumentoBeneficiario: beneficiary.type,
    numDocumentoBeneficiario: beneficiary.number,
  };
}
