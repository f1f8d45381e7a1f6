import type { AssignedIpsRecord } from '@/services/assignedCentres';
import type { EmployerRecord } from '@/services/epsRecords';
import type { ContractBeneficiaryEntry, ContractRecord } from '@/services/types';

import type { PlainRouteName } from './RouteParams';

/** How the EPS contract covers a person. */
export interface Affiliation {
  cuotaModeradora?: number | string;
  categoria?: string;
  /** In ISO form. */
  fechaInicioVigencia?: string;
  /** The plan, by which the directory finds centres. */
  producto: string;
  codigoPlan: string;
  ipsAsignadas?: AssignedIpsRecord[];
}

/** Somebody whose affiliation the member may see. */
export interface AffiliatedPerson {
  /** As members read it: given names first. */
  nombre: string;
  /** In letters. */
  tipoDocumento: string;
  numDoc: string;
  /** A code, or the relationship's name. */
  parentesco?: string;
  /** Nothing while the portrait has not come yet. */
  urlPhoto?: string;
  /** Of a child: DD-MM-YYYY. */
  fecNacim?: string;
  /** Of a child: "M", else female. */
  sexo?: string;
}

export interface AffiliationDetailParams {
  beneficiario: AffiliatedPerson & Affiliation & { hasPAC: 'Si' | 'No' };
  /** Whether somebody else's contract serves the person. */
  isBeneficiario: boolean;
  empleador: EmployerRecord[];
}

export interface AffiliationParams {
  ListaBeneficiariosMiAfiliacion: {
    beneficiariosVisibles: (AffiliatedPerson & Pick<AffiliationDetailParams, 'isBeneficiario'>)[];
    /** The member's own, if there is one. */
    detalleAfiliacion?: Affiliation;
    empleador: EmployerRecord[];
  };
  ConsultaMiAfiliacion: AffiliationDetailParams;
  DatosBeneficiario: AffiliationDetailParams;
  /** `backView`: where the screen leads back to; without it, "InicioMiAfiliacion". */
  ConsultaPeriodosMora: { backView?: PlainRouteName } | undefined;
  /** `contrato`: the one whose members have the cards. */
  AsociadosMiCarne: { contrato: ContractRecord };
  MiCarne: { contrato: ContractRecord; contratosSeleccionados: ContractBeneficiaryEntry[] };
}
