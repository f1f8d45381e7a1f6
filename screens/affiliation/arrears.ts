import type { EmployerRecord } from '@/app/routes';
import { dataOf, listOf } from '@/services/answer';
import { consultarContratosEPS } from '@/services/contracts';
import { documentTypeLetters } from '@/services/labels';
import type { ContractRecord, Persona } from '@/services/types';

export interface EmployerArrearsItem extends Omit<EmployerRecord, 'tipoTrabajador'> {
  /** The months that are not paid, as YYYYMM. */
  periodosMora: string[];
}

interface ArrearsEmployerRecord extends EmployerRecord {
  TipoIdentificacionCotizanteO2doCotizante: string;
  numIdentificacionCotizanteO2doCotizante: string;
  conceptocotizacion?: { periodoCartera: string }[];
}

/** The employers that owe contributions for a member, by the member's EPS contract. */
export async function obtenerPeriodosMora(
  { numContrato }: ContractRecord,
  { datosBasicosGenericos: { tipoIdentificacion, numIdentificacion } }: Persona,
): Promise<EmployerArrearsItem[]> {
  const query = {
    numcontrato: numContrato,
    tipoIdentificacionCotizante: tipoIdentificacion,
    numIdentificacionCotizante: numIdentificacion,
  };
  const body = await dataOf((callback) => consultarContratosEPS(query, callback, true));
  return listOf<ArrearsEmployerRecord>(body.contratoPos?.[0]?.estadoCartera?.empleador)
    .filter(
      (employer) =>
        documentTypeLetters(employer.TipoIdentificacionCotizanteO2doCotizante) === tipoIdentificacion &&
        String(employer.numIdentificacionCotizanteO2doCotizante) === String(numIdentificacion),
    )
    .map(({ tipoIdentificacionEmpleador, numIdentificacionEmpleador, nombreEmpleador, conceptocotizacion }) => ({
      ...{ tipoIdentificacionEmpleador, numIdentificacionEmpleador, nombreEmpleador },
      periodosMora: listOf(conceptocotizacion).map(({ periodoCartera }) => String(periodoCartera)),
    }))
    .filter(({ periodosMora }) => periodosMora.length > 0);
}
