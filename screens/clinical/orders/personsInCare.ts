import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { dataOrThrow } from '@/services/answer';
import { consultarContratosEPS } from '@/services/contracts';
import { familyOf } from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType, personKey } from '@/services/labels';
import { ownEntry } from '@/services/membership';
import { signedInMember } from '@/services/signedInMember';
import type { ContractRecord, Persona } from '@/services/types';

dayjs.extend(customParseFormat);

/** Whose orders are shown. */
export interface OrdersPersonRecord {
  nombre: string;
  /** In letters. */
  tipoDocumento: string;
  numeroDocumento: string;
  /** "TITULAR" for the holder of the contract. */
  tipoUsuario?: string;
  /** A code, or the relationship's name. */
  parentesco?: string;
}

/** A person of the contract, as the query for its family group tells it. */
interface GroupEntry {
  nombreCotizanteOBeneficiario: string;
  /** Letters, or their numeric code. */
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

/** The signed-in member under the document of the session, with what their own entry in the contract says of them. */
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

/**
 * Whose orders the holder of a contract may see: their own and those of the children under 18. One query knows how the
 * persons belong to the contract, the other one who of them is still in it, and their age.
 */
export async function personsInCare(contract: ContractRecord, holder: OrdersPersonRecord) {
  const query = {
    numcontrato: contract.numContrato,
    tipoIdentificacionCotizante: holder.tipoDocumento,
    numIdentificacionCotizante: holder.numeroDocumento,
  };
  const [body, family = []] = await Promise.all([
    dataOrThrow((callback) => consultarContratosEPS(query, callback, true)),
    familyOf(contract),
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
    // A child can be listed under the earlier document, too.
    const person = entries.find(({ tipoDocumento }) => tipoDocumento === documentTypeLetters(tipDoc)) ?? entries[0];
    if (!person || !isKnownDocumentType(tipDoc)) return [];
    if (key === keyOf(holder)) return [holder];
    return isMinor(fecNacim) ? [person] : [];
  });
}
