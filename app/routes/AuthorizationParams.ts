import type { AuthorizedServiceRecord } from '@/services/authorizations';
import type { FamilyMemberRecord } from '@/services/familyGroup';

import type { PickedFile } from '../files/PickedFile';

/** What can be done for a person, each called like the screen that does it. */
export type AuthorizationAction = 'SolicitudAutorizacion' | 'ConsultaAutorizaciones' | 'ConsultaRenovarAutorizaciones';

/** The person for whom it is done. Authorizations are kept under `tipDoc`, which can still be that of a minor. */
export interface ChosenMember extends FamilyMemberRecord {
  /** As members read it: given names first. */
  nombre: string;
  /** In letters. The member's own is that of the session, under which contracts are asked for. */
  tipoDocumento: string;
  /** Nothing while the portrait has not come yet. */
  urlPhoto?: string;
  /** Whether somebody else's contract serves them. */
  isBeneficiario: boolean;
}

interface ChosenPerson<Before extends string = 'InicioAutorizaciones' | 'ListaBeneficiarios'> {
  userSel: ChosenMember;
  /** Where the screen leads back to. */
  backView: Before;
}

/** One service that can be renewed, or has been. */
export interface RenewalServiceDetail {
  descripcionServicio?: string;
  estado?: string;
  fechaVigencia: string;
  prestadores: {
    prestadorOrdena?: string;
    prestadorPractica?: string;
    /** Address and phone, each on a line of its own. */
    prestadorPracticaContacto?: string;
  };
  observacion: string;
  estadoRenovacion: 'RENOVABLE' | 'RENOVADA';
  bilateralidad?: string;
}

/** What was chosen so far for a request. */
export interface RequestChoices {
  userSel: ChosenMember;
  /** Where services are wanted, or medicines delivered. Services have no address. */
  datosTipoSolicitud: { ciudad: string; direccion: string };
  /** "P" services, "M" medicines. Said when the member comes back from editing contact data. */
  tipoAutorizacion?: 'P' | 'M';
  /** What was attached by then. */
  files?: readonly PickedFile[];
}

export interface AuthorizationParams {
  ListaBeneficiarios: { action: AuthorizationAction };
  /** Back from the form, also with what had been chosen. */
  TipoSolicitud: ChosenPerson<'InicioAutorizaciones' | 'ListaBeneficiarios' | 'SolicitudAutorizacion'> & {
    isServiciosSelected?: boolean;
    ciudad?: string;
    direccion?: string;
  };
  /** `portabilidad`: the member is treated away from home, and hears of the request by e-mail. */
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
