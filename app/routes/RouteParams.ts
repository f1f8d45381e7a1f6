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

/** The screens for editing personal data pass all their params back to `backScreen`. */
export interface EditorParams {
  backScreen?: PlainRouteName | 'DatosBeneficiario' | 'SolicitudAutorizacion';
  /** The person whose data it is. Defaults to the signed-in member. `tipoId` is the type of `id`, such as "TI". */
  dataBackView?: { id: number | string; tipoId: string; foto?: string };
  [handedBack: string]: unknown;
}

interface DirectorySearch {
  tipoBusqueda: 'servicioEspecialidades' | 'institucion';
  ciudad?: string;
}

/** Params can contain passwords and document numbers. Never write them to URLs, browser history, the store or logs. */
interface KnownParams extends AffiliationParams, AuthorizationParams {
  /** `comeFrom`: set if the screen is opened as the usage guide, and not when the app starts. */
  OnBoarding: { comeFrom?: 'Ayuda' } | undefined;
  /** `showMessage`: the session has expired. `typeDocument`: preselected if no member is remembered. */
  Login: { showMessage?: boolean; typeDocument?: string } | undefined;
  /** `metodo` defaults to "OlvidarContrasena". */
  Registro: { metodo?: 'Registro' | 'OlvidarContrasena'; typeDocument?: string; numeroDocumento?: string } | undefined;
  SeleccionarEnvioCodigo: CodeDeliveryParams;
  IngresarCodigoConfirmacion: CodeDeliveryParams;
  /** `codeEntry`: the params of "IngresarCodigoConfirmacion", if the member returns to it. */
  Terminos: { isTermAndConditionsBiometrics?: boolean; codeEntry?: CodeDeliveryParams } | undefined;
  /** Set after a sign-in. `activeBiometrics`: offer to store the encrypted password for biometric sign-ins. */
  Home: { activeBiometrics: boolean; passwordEncrypted: string } | undefined;
  MisDatos: { backScreen?: 'Certificados' } | undefined;
  EditarBasicos: EditorParams | undefined;
  EditarContacto: EditorParams | undefined;
  HistoricoDatos: EditorParams | undefined;
  EditarPassword: { backScreen?: PlainRouteName } | undefined;
  CertificadoAfiliacion: AffiliationGroup;
  ListaBeneficiariosAfiliacion: AffiliationGroup;
  /** `contratosMp`: the contracts that have tax certificates. */
  Tributario: { contratosMp: HeldContract[] };
  MiCentroMedicoYOdontologico: { backScreen?: PlainRouteName } | undefined;
  ConocePlanPremium: { title?: string } | undefined;
  ContactarAsesorPremium: { title?: string } | undefined;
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
  /** Don't open these two directly. `openMap` (`app/map`) opens the one that the phone supports. */
  Map: MapParams;
  MapHMS: MapParams;
  ListaBeneficiariosResultadosMedicos: {
    listaBeneficiarios: NamedMember[];
    /** The route to open for the chosen person. "ResultadosCovid19" doesn't exist yet. */
    opcion: 'Laboratorios' | 'ResultadosCovid19';
  };
  Laboratorios: { beneficiario: NamedMember };
}

type NoParams = undefined;

export type RouteParams = {
  [Name in RouteName]: Name extends keyof KnownParams ? KnownParams[Name] : NoParams;
};

/** The routes that can be opened without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

type Move = <Name extends RouteName>(
  name: Name,
  ...params: undefined extends RouteParams[Name] ? [params?: RouteParams[Name]] : [params: RouteParams[Name]]
) => void;

/** Calls from a screen that is no longer in front are ignored. */
export interface Navigation {
  /** Opens the route and removes all others from the stack. */
  replace: Move;
  push: Move;
  goBack(): void;
  canGoBack(): boolean;
}

export interface ScreenProps<Name extends RouteName> {
  navigation: Navigation;
  route: { name: Name; params: RouteParams[Name] };
}
