/*
 * Finds the employers with unpaid contributions in a contract and separates the member's own from
 * those of other contributors. The answer is first reduced to the employers that owe something,
 * and ownership is then judged on that list alone, so a paid-up employer of someone else has no
 * effect.
 */
import { dataOrThrow } from '@/services/answer';
import { consultarContratosEPS } from '@/services/contracts';
import type { MemberDocument } from '@/services/credentials';
import type { EmployerRecord } from '@/services/fetchEpsRecords';
import { personKey } from '@/services/labels';
import type { ContractRecord } from '@/services/types';

export interface EmployerArrearsItem extends Omit<EmployerRecord, 'tipoTrabajador'> {
  /** The unpaid months, as YYYYMM. */
  periodosMora: string[];
}

interface ArrearsEmployerRecord extends EmployerRecord {
  TipoIdentificacionCotizanteO2doCotizante: string;
  numIdentificacionCotizanteO2doCotizante: string;
  conceptocotizacion?: { periodoCartera: string }[];
}

/** `othersOwe` is true if another contributor's employer owes contributions. */
export async function obtenerPeriodosMora(
  { numContrato }: ContractRecord,
  { documentType, documentNumber }: MemberDocument,
): Promise<{ employers: EmployerArrearsItem[]; othersOwe: boolean }> {
  const query = {
    numcontrato: numContrato,
    tipoIdentificacionCotizante: documentType,
    numIdentificacionCotizante: documentNumber,
  };
  const body = await dataOrThrow((callback) => consultarContratosEPS(query, callback, true));
  // Each level may be absent or null, and then there are simply no arrears. Only the first
  // contract of the answer is read, as the query names a single one.
  const records: ArrearsEmployerRecord[] = body.contratoPos?.[0]?.estadoCartera?.empleador ?? [];
  const owing = records.filter(({ conceptocotizacion = [] }) => conceptocotizacion.length > 0);
  // Type and number are compared together, because the same number under another document type
  // belongs to someone else.
  const self = personKey(documentType, documentNumber);
  const isOwn = (employer: ArrearsEmployerRecord) =>
    personKey(employer.TipoIdentificacionCotizanteO2doCotizante, employer.numIdentificacionCotizanteO2doCotizante) ===
    self;
  // The concepts are taken out of each employer and replaced by plain period strings. With nobody
  // owing, `every` is true on the empty list, so `othersOwe` is false.
  return {
    employers: owing.filter(isOwn).map(({ conceptocotizacion = [], ...employer }) => ({
      ...employer,
      periodosMora: conceptocotizacion.map(({ periodoCartera }) => String(periodoCartera)),
    })),
    othersOwe: !owing.every(isOwn),
  };
}
