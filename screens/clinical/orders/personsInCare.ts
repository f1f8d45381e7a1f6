import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { dataOrThrow } from '@/services/answer';
import { consultarContratosEPS } from '@/services/contracts';
import { fetchFamily } from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType, personKey } from '@/services/labels';
import { ownEntry } from '@/services/membership';
import { signedInMember } from '@/services/signedInMember';
import type { ContractRecord, Persona } from '@/services/types';

dayjs.extend(customParseFormat);

export interface OrdersPersonRecord {
  nombre: string;
  /** A letter code such as "CC". */
  tipoDocumento: string;
  numeroDocumento: string;
  /** "TITULAR" for the holder of the contract. */
  tipoUsuario?: string;
  /** The code or the name of the relationship. */
  parentesco?: string;
}

interface GroupEntry {
  nombreCotizanteOBeneficiario: string;
  /** A letter code such as "CC", or a numeric code. */
  tipoIdentificacionBeneficiario: string;
  numIdentificacionBeneficiario: string;
  tipoUsuario?: string;
  parentesco?: string;
}

export const keyOf = ({ tipoDocumento, numeroDocumento }: OrdersPersonRecord) =>
  personKey(tipoDocumento, numeroDocumento);

function isMinor(birthDate?: string): boolean {
  const birth = dayjs(birthDate ?? '', 'DD-MM-YYYY', true);
  return birth.isValid() && dayjs().diff(birth, 'year') < 18;
}

export async function ownRecord(contract: ContractRecord, person: Persona): Promise<OrdersPersonRecord> {
  const { nombreCompleto = '', numIdentificacion } = person.datosBasicosGenericos;
  const { documentType } = await signedInMember();
  const { tipoUsuario, parentesco } = ownEntry(contract, person) ?? {};
  return {
    nombre: nombreCompleto,
    tipoDocumento: documentType,
    numeroDocumento: String(numIdentificacion),
    tipoUsuario,
    parentesco,
  };
}

/** The first request returns the relationships. The second returns the ages and who is still in the contract. */
export async function personsInCare(contract: ContractRecord, holder: OrdersPersonRecord) {
  const query = {
    numcontrato: contract.numContrato,
    tipoIdentificacionCotizante: holder.tipoDocumento,
    numIdentificacionCotizante: holder.numeroDocumento,
  };
  const [body, family = []] = await Promise.all([
    dataOrThrow((callback) => consultarContratosEPS(query, callback, true)),
    fetchFamily(contract),
  ]);

  const entries: GroupEntry[] = body.contratoPos?.[0]?.informacionGrupoFamiliar ?? [];
  const group = entries.map((entry): OrdersPersonRecord => ({
    nombre: entry.nombreCotizanteOBeneficiario,
    tipoDocumento: documentTypeLetters(entry.tipoIdentificacionBeneficiario),
    numeroDocumento: String(entry.numIdentificacionBeneficiario),
    tipoUsuario: entry.tipoUsuario,
    parentesco: entry.parentesco,
  }));
  return family.flatMap(({ tipDoc, numDoc, fecNacim }) => {
    const key = personKey(tipDoc, numDoc);
    const entries = group.filter((person) => keyOf(person) === key);
    // Children get another type of identity document as they grow up, and may also be listed under the previous one.
    const person = entries.find(({ tipoDocumento }) => tipoDocumento === documentTypeLetters(tipDoc)) ?? entries[0];
    if (!person || !isKnownDocumentType(tipDoc)) return [];
    if (key === keyOf(holder)) return [holder];
    return isMinor(fecNacim) ? [person] : [];
  });
}
