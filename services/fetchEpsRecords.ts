/*
 * Asks the EPS for a person's contracts and describes the records it returns. `dataOrThrow` turns
 * the callback of `consultarContratosEPS` into a promise, so callers can await the records and
 * catch a failure.
 */
import { dataOrThrow } from './answer';
import type { AssignedIpsRecord } from './assignedCentres';
import { consultarContratosEPS } from './contracts';
import type { ServiceStatusEntry } from './types';

export interface EmployerRecord {
  tipoIdentificacionEmpleador: string;
  numIdentificacionEmpleador: string;
  nombreEmpleador: string;
  tipoTrabajador?: string;
}

export interface EpsRecord {
  datosCotizanteBeneficiario?: {
    nombreCotizanteOBeneficiario: string;
    tipoUsuario: string;
    parentesco: string;
    producto: string;
    codigoPlan: string;
    numContrato: string;
    numeroFamilia: string;
    /** The person's number within the contract. */
    numUsuario: string;
    estadoContrato?: string;
    cuotaModeradora?: number | string;
    categoria?: string;
    /** An ISO 8601 date. */
    fechaInicioVigencia?: string;
  };
  /**
   * `validarBeneficiarioHabilitadoParaEPS` judges a contract by the first entry alone, and takes a
   * missing or empty list as no contract in force.
   */
  estadoPrestacionServicio?: ServiceStatusEntry[];
  ipsAsignadas?: AssignedIpsRecord[];
  empleadorCotizanteOsegundoCotizante?: EmployerRecord[];
}

/** `documentType` is an abbreviation, such as "CC". */
export async function fetchEpsRecords(
  documentType: string,
  documentNumber: number | string,
  numcontrato?: string,
): Promise<EpsRecord[]> {
  // `numcontrato` stays undefined unless the caller asks about one contract.
  const query = {
    numcontrato,
    tipoidentificacioncotizanteobeneficiario: documentType,
    numidentificacioncotizanteobeneficiario: documentNumber,
  };
  const { beneficiario } = await dataOrThrow((callback) => consultarContratosEPS(query, callback));
  // A person without records yields an empty list, which callers can tell from a failed query.
  return beneficiario ?? [];
}
