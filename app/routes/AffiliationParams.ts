import type { AssignedIpsRecord } from '@/services/assignedCentres';
import type { EmployerRecord } from '@/services/fetchEpsRecords';
import type { ContractBeneficiaryEntry, ContractRecord } from '@/services/types';

import type { PlainRouteName } from './RouteParams';

export interface Affiliation {
  cuotaModeradora?: number | string;
  categoria?: string;
  /** An ISO 8601 date. */
  fechaInicioVigencia?: string;
  /** Product and plan codes, which are needed to look up the assigned centres in the directory. */
  producto: string;
  codigoPlan: string;
  ipsAsignadas?: AssignedIpsRecord[];
}

export interface AffiliatedPerson {
  /** The full name, with the given names first. */
  nombre: string;
  /** The abbreviation, such as "CC", not the numeric code. */
  tipoDocumento: string;
  numDoc: string;
  /** The code or the name of the relationship. */
  parentesco?: string;
  urlPhoto?: string;
  /** Only known for children. DD-MM-YYYY. */
  fecNacim?: string;
  /** Only known for children. "M" is male, everything else female. */
  sexo?: string;
}

export interface AffiliationDetailParams {
  beneficiario: AffiliatedPerson & Affiliation & { hasPAC: 'Si' | 'No' };
  /** Whether the person is covered by somebody else's contract. */
  isBeneficiario: boolean;
  empleador: EmployerRecord[];
}

export interface AffiliationParams {
  ListaBeneficiariosMiAfiliacion: {
    beneficiariosVisibles: (AffiliatedPerson & Pick<AffiliationDetailParams, 'isBeneficiario'>)[];
    /** The member's own affiliation, if there is one. */
    detalleAfiliacion?: Affiliation;
    empleador: EmployerRecord[];
  };
  ConsultaMiAfiliacion: AffiliationDetailParams;
  DatosBeneficiario: AffiliationDetailParams;
  ConsultaPeriodosMora: { backView?: PlainRouteName } | undefined;
  AsociadosMiCarne: { contrato: ContractRecord };
  MiCarne: { contrato: ContractRecord; contratosSeleccionados: ContractBeneficiaryEntry[] };
}
