import { callService, getFullParams, type ServiceCallback, undefinedToNull } from '@/core/requests';

import { failedResult } from './answer';
import { certificateFormHeaders, certificateHeaders } from './certificateHeaders';
import type { FamilyMemberRecord } from './familyGroup';
import { fileServerHeaders, getPayloadIdFileServer, submitFilesMft } from './fileServer';
import type { ContractRecord } from './types';
import { gatewayUrl } from './urls';

export const HOLDER = 1;
export const EVERYBODY = 2;
export const ONE_MEMBER = 3;
export type CertificateKind = typeof HOLDER | typeof EVERYBODY | typeof ONE_MEMBER;

export interface AffiliationGroup {
  contrato: ContractRecord;
  /** Missing if the insurer names no holder. */
  titular?: PersonDocument;
  /** The people whom the contract covers, which can include the holder. */
  listaBeneficiarios: FamilyMemberRecord[];
}

/** The document type is an abbreviation ("CC") or a numeric code. */
export type PersonDocument = Pick<FamilyMemberRecord, 'tipDoc' | 'numDoc'>;

/** Document types are abbreviations, such as "CC". */
export interface PremiumCertificateRequest {
  tipoDocumentoTitular: string;
  numDocumentoTitular: string;
  tipoCertificado: CertificateKind;
  numeroContrato: string;
  numeroFamilia?: string;
  /** Only for `ONE_MEMBER`. */
  tipoDocumentoBeneficiario?: string;
  numDocumentoBeneficiario?: string;
}

export interface EpsCertificateRequest {
  tipoDocumento: string;
  numDocumento: string;
  tipoCertificado: CertificateKind;
  /** Only for `ONE_MEMBER`. */
  tipoDocumentoB?: string;
  numDocumentoB?: string;
}

/** Several values in one string are separated by "|". */
export interface MailedCertificateForm {
  option: string;
  /** The channel, the e-mail address and a message. */
  location: string;
  template: string;
  /** Product, contract number, document type (such as "CC"), and the password that opens the document. */
  criteria: [string];
}

/** Calls back with the whole response. If `codigoEjecucion` is "OK", `certificadoBase64` is the PDF. */
export async function descargarCertificadoPremium(
  { tipoDocumentoBeneficiario, numDocumentoBeneficiario, ...request }: PremiumCertificateRequest,
  callback: ServiceCallback,
): Promise<void> {
  const hasMember = request.tipoCertificado === ONE_MEMBER && tipoDocumentoBeneficiario && numDocumentoBeneficiario;
  const result = await callService({
    token: 'general',
    method: 'POST',
    url: gatewayUrl('URL_CERTIFICADOS_PREMIUM'),
    headers: async (authorization) => ({ Authorization: authorization, ...(await certificateFormHeaders()) }),
    body: undefinedToNull({
      tipoDocumentoTitular: request.tipoDocumentoTitular,
      numDocumentoTitular: request.numDocumentoTitular,
      tipoCertificado: String(request.tipoCertificado),
      numeroContrato: request.numeroContrato,
      numeroFamilia: request.numeroFamilia,
      ...(hasMember && { tipoDocumentoBeneficiario, numDocumentoBeneficiario }),
    }),
    timeLimit: '25000',
  });
  callback(result.status === undefined ? result.error : result, result.status === undefined);
}

/** Asks the file server to send the certificate of an EPS contract by e-mail. */
export async function generarCertificadoAfiliacion(
  form: MailedCertificateForm,
  callback: ServiceCallback,
): Promise<void> {
  const result = await getPayloadIdFileServer()
    .then(({ dataBody }) => submitFilesMft(dataBody.data.submitFormLink, fileServerHeaders(), form, '30000'))
    .catch(failedResult);
  callback(result.status === undefined ? result.error : result, result.status !== 200);
}

export async function descargarCertificadoEPS(
  request: EpsCertificateRequest,
  callback: ServiceCallback,
): Promise<void> {
  const names = ['tipoDocumento', 'numDocumento', 'tipoCertificado'];
  const { tipoCertificado, tipoDocumentoB, numDocumentoB } = request;
  if (tipoCertificado === ONE_MEMBER && tipoDocumentoB && numDocumentoB) names.push('tipoDocumentoB', 'numDocumentoB');
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: gatewayUrl('URL_CERTIFICADOS') + getFullParams(names, { ...request }).slice(0, -1),
    headers: async (authorization) => ({
      Authorization: authorization,
      ...(await certificateHeaders()),
      ipPeticion: '192.168.1.1',
    }),
    timeLimit: '25000',
  });
  if (result.status === 200) callback(result, false);
  else callback(result.status ?? result.error, true);
}
