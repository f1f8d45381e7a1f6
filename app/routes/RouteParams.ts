import type { AffiliationGroup } from '@/services/affiliationCertificates';
import type { CarePlace } from '@/services/careNetwork';
import type { ProviderRecord, ProviderSpecialty } from '@/services/directory';
import type { NamedMember } from '@/services/familyGroup';
import type { HeldContract, PrepaidContract } from '@/services/types';

import type { MapParams } from '../map/MapParams';
import type { CodeDeliveryParams } from '../session/CodeDeliveryParams';
import type { AffiliationParams } from './AffiliationParams';
import type { AuthorizationParams } from './AuthorizationParams';
import type { RouteName } from './routeNames';

/** Of the screens that show or change a person's data. All that one was opened with goes back with the member. */
export interface EditorParams {
  /** Where the screen leads when it is left; without it, "Home". */
  backScreen?: PlainRouteName | 'DatosBeneficiario' | 'SolicitudAutorizacion';
  /** The person, when it is somebody else than the member. The document type is in letters. */
  dataBackView?: { id: number | string; tipoId: string; foto?: string };
  [handedBack: string]: unknown;
}

/** By what providers were searched for, and in which city. */
interface DirectorySearch {
  tipoBusqueda: 'servicioEspecialidades' | 'institucion';
  ciudad?: string;
}

/**
 * What each screen is opened with; whoever writes a screen adds its entry.
 * The values can hold passwords and documents, so they stay in the navigator's memory:
 * nothing writes them into an address, a page's history, the store or a log.
 */
interface KnownParams extends AffiliationParams, AuthorizationParams {
  /** `comeFrom`: opened as the usage guide, and not by a start of the app. */
  OnBoarding: { comeFrom?: 'Ayuda' } | undefined;
  /**
   * `showMessage`: a session has ended by itself, of which a remembered member is told. `typeDocument`: what the form
   * begins with for anybody else.
   */
  Login: { showMessage?: boolean; typeDocument?: string } | undefined;
  /** Without `metodo` it recovers a password. The document is what the form begins with. */
  Registro: { metodo?: 'Registro' | 'OlvidarContrasena'; typeDocument?: string; numeroDocumento?: string } | undefined;
  SeleccionarEnvioCodigo: CodeDeliveryParams;
  IngresarCodigoConfirmacion: CodeDeliveryParams;
  /** `isTermAndConditionsBiometrics`: the terms for registering a phone; with the code's parameters, back to the code. */
  Terminos: { isTermAndConditionsBiometrics?: boolean; codeEntry?: CodeDeliveryParams } | undefined;
  /** After a sign-in: whether to offer to keep its password, in cipher form, for a biometric one. */
  Home: { activeBiometrics: boolean; passwordEncrypted: string } | undefined;
  /** `backScreen`: where the back button leads; without it, "Home". */
  MisDatos: { backScreen?: 'Certificados' } | undefined;
  EditarBasicos: EditorParams | undefined;
  EditarContacto: EditorParams | undefined;
  HistoricoDatos: EditorParams | undefined;
  /** `backScreen`: where the screen leads when it is left; without it, "Home". */
  EditarPassword: { backScreen?: PlainRouteName } | undefined;
  CertificadoAfiliacion: AffiliationGroup;
  ListaBeneficiariosAfiliacion: AffiliationGroup;
  /** Those of which tax certificates can be had. */
  Tributario: { contratosMp: HeldContract[] };
  MiCentroMedicoYOdontologico: { backScreen?: PlainRouteName } | undefined;
  /** `title`: of the header. The form for an adviser hands it back. */
  ConocePlanPremium: { title?: string } | undefined;
  ContactarAsesorPremium: { title?: string } | undefined;
  /** `item`: the way of paying that was chosen. */
  WebPagarFactura: { item: { nombre: string; url: string } };
  ConsultarFactura: { contratosPremium: PrepaidContract[] };
  FormularioConsultarFactura: {
    propsFormularioConsultarFactura: { tipoIdentificacion: string; identificacion: number | string };
  };
  ListadoPrestadoresServicios: { listadoPrestadores: ProviderRecord[] } & DirectorySearch;
  DetallePrestador: { prestador: ProviderRecord } & DirectorySearch;
  DetalleEspecialidad: { prestador: ProviderRecord; especialidad: ProviderSpecialty; ciudad?: string };
  ListadoOficinas: { listado: CarePlace[] };
  DetalleOficina: CarePlace;
  ListadoCentrosMedicos: { listado: CarePlace[] };
  DetalleCentroMedico: CarePlace;
  /** Both are opened by `openMap` of `app/map`. */
  Map: MapParams;
  MapHMS: MapParams;
  /** `opcion`: what is shown of the person whom the member chooses. The COVID tests have no route so far. */
  ListaBeneficiariosResultadosMedicos: {
    listaBeneficiarios: NamedMember[];
    opcion: 'Laboratorios' | 'ResultadosCovid19';
  };
  Laboratorios: { beneficiario: NamedMember };
}

type UnknownParams = undefined;

export type RouteParams = {
  [Name in RouteName]: Name extends keyof KnownParams ? KnownParams[Name] : UnknownParams;
};

/** A route that opens without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

type Move = <Name extends RouteName>(
  name: Name,
  ...params: undefined extends RouteParams[Name] ? [params?: RouteParams[Name]] : [params: RouteParams[Name]]
) => void;

/** How screens open each other. What a screen asks for once it is no longer in front does not happen. */
export interface Navigation {
  /** Opens the route in place of the screen. */
  replace: Move;
  /** Opens the route on top of the screen. */
  push: Move;
  goBack(): void;
  canGoBack(): boolean;
}

/** The properties that every screen has. */
export interface ScreenProps<Name extends RouteName> {
  navigation: Navigation;
  route: { name: Name; params: RouteParams[Name] };
}
