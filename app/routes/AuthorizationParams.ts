import type { AuthorizedServiceRecord } from '@/services/authorizations';
import type { FamilyMemberRecord } from '@/services/familyGroup';

import type { PickedFile } from '../files/PickedFile';

/** What the member can do for a person. Each action has the name of its screen. */
export type AuthorizationAction = 'SolicitudAutorizacion' | 'ConsultaAutorizaciones' | 'ConsultaRenovarAutorizaciones';

/** The person who needs the authorization. The insurer files it under `tipDoc`, which may still be a minor's type. */
export interface ChosenMember extends FamilyMemberRecord {
  /** The full name, with the given names first. */
  nombre: string;
  /** Letters such as "CC". For the member, it is the type used to sign in, which contract requests need. */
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
  /** "P" for services, "M" for medicines. Set when the member returns from editing contact data. */
  tipoAutorizacion?: 'P' | 'M';
  /** Files that were attached before the member edited contact data. */
  files?: readonly PickedFile[];
}

export interface AuthorizationParams {
  ListaBeneficiarios: { action: AuthorizationAction };
  /** When the member returns from the form, the earlier choices are passed, too. */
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
