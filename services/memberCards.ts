import { constantesLocales } from '@/core/constants';
import { callService } from '@/core/requests';

import { ServiceFailure } from './answer';
import type { ContractBeneficiaryEntry, ContractRecord } from './types';
import { portalUrl } from './urls';

/** The document type may be an abbreviation ("CC") or a numeric code, as in the contract. */
export interface HolderDocument {
  doc: number | string;
  type: string;
}

interface MemberCardQuery {
  contract: ContractRecord;
  holder: HolderDocument;
  persons: ContractBeneficiaryEntry[];
}

export interface MemberCardImage {
  /** A PNG in Base64. */
  image: string;
  /** The person's document number. */
  identification: string;
}

/** The service expects a space after the colon, which `JSON.stringify` leaves out. */
const userDocuments = (persons: ContractBeneficiaryEntry[]) =>
  `[${persons.map((person) => `{"idNumber": ${JSON.stringify(String(person.numidentificacionbeneficiario))}}`).join()}]`;

async function ask(
  path: 'URL_IMAGE_MICARNE' | 'URL_PDF_MICARNE',
  { contract, holder, persons }: MemberCardQuery,
  timeLimit?: string,
): Promise<unknown> {
  const { dataBody, error } = await callService({
    token: 'general',
    method: 'GET',
    url: portalUrl(path),
    headers: (authorization) => ({
      tipoidentificacion: String(holder.type),
      numidentificacion: String(holder.doc),
      numcontrato: String(contract.numContrato),
      usuariosdocumento: userDocuments(persons),
      Authorization: authorization,
      'Content-Type': constantesLocales.HEADER_CONTENT_TYPE_APPLICATION_JSON,
    }),
    timeLimit,
    lists: path === 'URL_IMAGE_MICARNE' ? ['data', 'records'] : ['data'],
  });
  const { response, data } = dataBody;
  if (response?.responseDescription !== 'OK') throw new ServiceFailure(error);
  return data?.[0]?.records;
}

/** For premium contracts. Throws if there are no cards. */
export async function fetchMemberCardImages(query: MemberCardQuery): Promise<MemberCardImage[]> {
  const records = ((await ask('URL_IMAGE_MICARNE', query, '60000')) ?? []) as MemberCardImage[];
  const images = records
    .map(({ image, identification }) => ({ image: String(image ?? '').replace(/^"|"$/g, ''), identification }))
    .filter(({ image }) => image !== '');
  if (images.length === 0) throw new ServiceFailure(records);
  return images;
}

/** Returns a single PDF in Base64. */
export async function fetchMemberCardPdf(query: MemberCardQuery): Promise<string | undefined> {
  const document = await ask('URL_PDF_MICARNE', query);
  return typeof document === 'string' ? document : undefined;
}
