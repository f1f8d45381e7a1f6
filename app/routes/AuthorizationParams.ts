import type { AuthorizedServiceRecord } from '@/services/authorizations';
import type { FamilyMemberRecord } from '@/services/familyGroup';

import type { PickedFile } from '../files/PickedFile';

/** An action that the member can take for a person, named after the screen it opens. */
export type AuthorizationAction = 'SolicitudAutorizacion' | 'ConsultaAutorizaciones' | 'ConsultaRenovarAutorizaciones';

/**
 * The person who needs the authorization. The insurer files the request under the document type in `tipDoc`. For a
 * member who has turned 18, this can still be the type for minors, so it can differ from `tipoDocumento`.
 */
export interface ChosenMember extends FamilyMemberRecord {
  /** The full name, with the given names first. */
  nombre: string;
  /**
   * The abbreviation, such as "CC". For the signed-in member, this is the type they signed in with, which the insurer
   * needs to look up their contracts.
   */
  tipoDocumento: string;
  urlPhoto?: string;
  /** Whether the person is covered by somebody else's contract. */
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
