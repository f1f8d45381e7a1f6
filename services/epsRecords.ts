import { dataOrThrow } from './answer';
import type { AssignedIpsRecord } from './assignedCentres';
import { consultarContratosEPS } from './contracts';
import type { ServiceStatusEntry } from './types';

/** For whom somebody works. */
export interface EmployerRecord {
  tipoIdentificacionEmpleador: string;
  numIdentificacionEmpleador: string;
  nombreEmpleador: string;
  tipoTrabajador?: string;
}

/** A person in an EPS contract, as the insurer tells it. */
export interface EpsRecord {
  datosCotizanteBeneficiario?: {
    nombreCotizanteOBeneficiario: string;
    tipoUsuario: string;
    parentesco: string;
    producto: string;
    codigoPlan: string;
    numContrato: string;
    numeroFamilia: string;
    /** The person's number in the contract. */
    numUsuario: string;
    estadoContrato?: string;
    cuotaModeradora?: number | string;
    categoria?: string;
    /** In ISO form. */
    fechaInicioVigencia?: string;
  };
  estadoPrestacionServicio?: ServiceStatusEntry[];
  ipsAsignadas?: AssignedIpsRecord[];
  empleadorCotizanteOsegundoCotizante?: EmployerRecord[];
}

/** What the EPS has of a person in each contract, or in that of the number. The document type is in letters. */
export async function epsRecords(
  documentType: string,
  documentNumber: number | string,
  numcontrato?: string,
): Promise<EpsRecord[]> {
  const query = {
    numcontrato,
    tipoidentificacioncotizanteobeneficiario: documentType,
    numidentificacioncotizanteobeneficiario: documentNumber,
  };
  const { beneficiario } = await dataOrThrow((callback) => consultarContratosEPS(query, callback));
  return beneficiario ?? [];
}
