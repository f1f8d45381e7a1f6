import type { AuthorizedServiceRecord } from '@/services/authorizations';
import type { FamilyMemberRecord } from '@/services/familyGroup';

import type { PickedFile } from '../files/PickedFile';

export type AuthorizationAction = 'SolicitudAutorizacion' | 'ConsultaAutorizaciones' | 'ConsultaRenovarAutorizaciones';

/** Requests have to use `tipDoc`, which can still be the document type for minors after a member has turned 18. */
export interface ChosenMember extends FamilyMemberRecord {
  /** The full name, with the given names first. */
  nombre: string;
  /** Such as "CC". For the signed-in member, the type from the sign-in, which is needed to look up their contracts. */
  tipoDocumento: string;
  urlPhoto?: string;
  isBeneficiario: boolean;
}

interface ChosenPerson<Before extends string = 'InicioAutorizaciones' | 'ListaBeneficiarios'> {
  userSel: ChosenMember;
  backView: Before;
}

export interface RenewalServiceDetail {
  descripcionServicio?: string;
  estado?: string;
  fechaVigencia: string;
  prestadores: {
    prestadorOrdena?: string;
    prestadorPractica?: string;
    /** Address and phone number, on separate lines. */
    prestadorPracticaContacto?: string;
  };
  observacion: string;
  estadoRenovacion: 'RENOVABLE' | 'RENOVADA';
  bilateralidad?: string;
}

export interface RequestChoices {
  userSel: ChosenMember;
  /** Where the services are needed or the medicines delivered. For services, `direccion` is empty. */
  datosTipoSolicitud: { ciudad: string; direccion: string };
  /** "P" for services, "M" for medicines. Set when the member returns from editing their contact details. */
  tipoAutorizacion?: 'P' | 'M';
  /** Files that were attached before the member edited their contact details. */
  files?: readonly PickedFile[];
}

export interface AuthorizationParams {
  ListaBeneficiarios: { action: AuthorizationAction };
  /** The optional values restore the member's choices when they return from `SolicitudAutorizacion`. */
  TipoSolicitud: ChosenPerson<'InicioAutorizaciones' | 'ListaBeneficiarios' | 'SolicitudAutorizacion'> & {
    isServiciosSelected?: boolean;
    ciudad?: string;
    direccion?: string;
  };
  /** `portabilidad`: the member is treated away from home, and the insurer writes to them by e-mail. */
  SolicitudAutorizacion: RequestChoices & { isServiciosSelected?: boolean; portabilidad?: boolean };
  ConsultaAutorizaciones: ChosenPerson & { action?: AuthorizationAction };
  DetalleAutorizacion: {
    detalleServicio: AuthorizedServiceRecord;
    informacionGeneral: { plan?: string };
    datosUser: ChosenMember;
    backView: ChosenPerson['backView'];
  };
  ConsultaRenovarAutorizaciones: ChosenPerson & { action?: AuthorizationAction };
  DetalleRenovarAutorizacion: {
    detalleServicio: RenewalServiceDetail;
    informacionGeneral: { plan: string; usuario: ChosenMember; idSolicitud: string };
  };
}
