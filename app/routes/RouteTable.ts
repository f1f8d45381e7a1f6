/*
 * Links route names to the components that draw them. A caller looks up a name, calls the function
 * it finds and renders the component that comes back, with the props described by `ScreenProps`.
 * The type of the table ties the names, the params and the screens together, so a new route needs
 * its name in `RouteName`, its params in `KnownParams` if it takes some, and an entry here.
 */
import type { ComponentType } from 'react';

import { ConsultaMiAfiliacion } from '@/screens/affiliation/ConsultaMiAfiliacion';
import { ConsultaPeriodosMora } from '@/screens/affiliation/ConsultaPeriodosMora';
import { DatosBeneficiario } from '@/screens/affiliation/DatosBeneficiario';
import { InicioMiAfiliacion } from '@/screens/affiliation/InicioMiAfiliacion';
import { ListaBeneficiariosMiAfiliacion } from '@/screens/affiliation/ListaBeneficiariosMiAfiliacion';
import { AsociadosMiCarne } from '@/screens/affiliation/card/AsociadosMiCarne';
import { InicioMiCarne } from '@/screens/affiliation/card/InicioMiCarne';
import { MiCarne } from '@/screens/affiliation/card/MiCarne';
import { ConsultaAutorizaciones } from '@/screens/authorizations/consultation/ConsultaAutorizaciones';
import { DetalleAutorizacion } from '@/screens/authorizations/consultation/DetalleAutorizacion';
import { ConsultaRenovarAutorizaciones } from '@/screens/authorizations/renewal/ConsultaRenovarAutorizaciones';
import { DetalleRenovarAutorizacion } from '@/screens/authorizations/renewal/DetalleRenovarAutorizacion';
import { SolicitudAutorizacion } from '@/screens/authorizations/request/SolicitudAutorizacion';
import { TipoSolicitud } from '@/screens/authorizations/request/TipoSolicitud';
import { InicioAutorizaciones } from '@/screens/authorizations/start/InicioAutorizaciones';
import { ListaBeneficiarios } from '@/screens/authorizations/start/ListaBeneficiarios';
import { Map } from '@/screens/care-network/map/Map';
import { MapHMS } from '@/screens/care-network/map/MapHMS';
import { MiCentroMedicoYOdontologico } from '@/screens/care-network/own/MiCentroMedicoYOdontologico';
import {
  CentrosMedicos,
  DetalleCentroMedico,
  ListadoCentrosMedicos,
} from '@/screens/care-network/places/CentrosMedicos';
import { DetalleOficina, ListadoOficinas, Oficinas } from '@/screens/care-network/places/Oficinas';
import { RedAtencion } from '@/screens/care-network/RedAtencion';
import { CertificadoAfiliacion } from '@/screens/certificates/affiliation/CertificadoAfiliacion';
import { ListaBeneficiariosAfiliacion } from '@/screens/certificates/affiliation/ListaBeneficiariosAfiliacion';
import { Aportespazysalvos } from '@/screens/certificates/contributions/Aportespazysalvos';
import { InicioCertificados } from '@/screens/certificates/start/InicioCertificados';
import { Tributario } from '@/screens/certificates/tax/Tributario';
import { AtencionBeneficiario } from '@/screens/clinical/orders/AtencionBeneficiario';
import { DetalleAtencion } from '@/screens/clinical/orders/DetalleAtencion';
import { InicioConsultaOrdenesMedicas } from '@/screens/clinical/orders/InicioConsultaOrdenesMedicas';
import { InicioResultadosMedicos } from '@/screens/clinical/results/InicioResultadosMedicos';
import { Laboratorios } from '@/screens/clinical/results/Laboratorios';
import { ListaBeneficiariosResultadosMedicos } from '@/screens/clinical/results/ListaBeneficiariosResultadosMedicos';
import { DetalleEspecialidad } from '@/screens/directory/DetalleEspecialidad';
import { DetallePrestador } from '@/screens/directory/DetallePrestador';
import { InicioDirectorio } from '@/screens/directory/InicioDirectorio';
import { ListadoPrestadoresServicios } from '@/screens/directory/ListadoPrestadoresServicios';
import { Ayuda } from '@/screens/help/Ayuda';
import { Configuracion } from '@/screens/help/Configuracion';
import { GuiaUso } from '@/screens/help/GuiaUso';
import { InfoAPP } from '@/screens/help/InfoAPP';
import { InicioNormatividad } from '@/screens/help/InicioNormatividad';
import { Contactanos } from '@/screens/help/contact/Contactanos';
import { PreguntasFrecuentes } from '@/screens/help/questions/PreguntasFrecuentes';
import { VideoTutoriales } from '@/screens/help/videos/VideoTutoriales';
import { Home } from '@/screens/home/Home';
import { Citas } from '@/screens/home/appointments/Citas';
import { Login } from '@/screens/login/Login';
import { OnBoarding } from '@/screens/login/OnBoarding';
import { EditarBasicos } from '@/screens/my-data/basics/EditarBasicos';
import { EditarContacto } from '@/screens/my-data/contact/EditarContacto';
import { EliminarCuenta } from '@/screens/my-data/deletion/EliminarCuenta';
import { HistoricoDatos } from '@/screens/my-data/history/HistoricoDatos';
import { MisDatos } from '@/screens/my-data/overview/MisDatos';
import { EditarPassword } from '@/screens/my-data/password/EditarPassword';
import { PlanPremium } from '@/screens/premium/PlanPremium';
import { ConocePlanPremium } from '@/screens/premium/adviser/ConocePlanPremium';
import { ContactarAsesorPremium } from '@/screens/premium/adviser/ContactarAsesorPremium';
import { ConsultarFactura } from '@/screens/premium/invoices/ConsultarFactura';
import { FormularioConsultarFactura } from '@/screens/premium/invoices/FormularioConsultarFactura';
import { MiPrimerPago } from '@/screens/premium/payment/MiPrimerPago';
import { PagarFacturaP } from '@/screens/premium/payment/PagarFacturaP';
import { WebPagarFactura } from '@/screens/premium/payment/WebPagarFactura';
import { IngresarCodigoConfirmacion } from '@/screens/registration/codeEntry/IngresarCodigoConfirmacion';
import { SeleccionarEnvioCodigo } from '@/screens/registration/delivery/SeleccionarEnvioCodigo';
import { MisDispositivosSeguros } from '@/screens/registration/devices/MisDispositivosSeguros';
import { ProteccionDatos } from '@/screens/registration/pages/ProteccionDatos';
import { Terminos } from '@/screens/registration/pages/Terminos';
import { Registro } from '@/screens/registration/register/Registro';

import type { ScreenProps } from './RouteParams';
import type { RouteName } from './routeNames';

/**
 * Requires an entry for each route name, so a forgotten route fails to compile, as does an entry
 * for an unknown name. The component has to accept the props of its own route: the one for
 * `DetalleOficina` gets a `CarePlace` as its params.
 */
type Table = { [Name in RouteName]: () => ComponentType<ScreenProps<Name>> };

/** The bundler defers each import until its first use, so these functions load a screen only when it first opens. */
export const RouteTable: Table = {
  OnBoarding: () => OnBoarding,
  Home: () => Home,
  Citas: () => Citas,
  // Two names open the same screen, so `Citas` has to accept either one as `route.name`. Neither
  // route takes params.
  Citasnew: () => Citas,
  InicioCertificados: () => InicioCertificados,
  CertificadoAfiliacion: () => CertificadoAfiliacion,
  // Takes the same `AffiliationGroup` as `CertificadoAfiliacion`, so one can pass its params to
  // the other unchanged.
  ListaBeneficiariosAfiliacion: () => ListaBeneficiariosAfiliacion,
  InicioAutorizaciones: () => InicioAutorizaciones,
  // Its `backView` can be `SolicitudAutorizacion`, in which case the optional params bring back
  // the earlier choices.
  TipoSolicitud: () => TipoSolicitud,
  SolicitudAutorizacion: () => SolicitudAutorizacion,
  // Needs an `action`, whose possible values are themselves routes in this table. Several routes
  // start with `ListaBeneficiarios`, but their params differ, so they can't stand in for each
  // other.
  ListaBeneficiarios: () => ListaBeneficiarios,
  ConsultaAutorizaciones: () => ConsultaAutorizaciones,
  ConsultaRenovarAutorizaciones: () => ConsultaRenovarAutorizaciones,
  DetalleRenovarAutorizacion: () => DetalleRenovarAutorizacion,
  DetalleAutorizacion: () => DetalleAutorizacion,
  // The route's name differs from the component's. Navigation has to use `DispositivosSeguros`.
  DispositivosSeguros: () => MisDispositivosSeguros,
  Login: () => Login,
  IngresarCodigoConfirmacion: () => IngresarCodigoConfirmacion,
  Registro: () => Registro,
  // Shares `CodeDeliveryParams` with `IngresarCodigoConfirmacion`. `Terminos` can carry the same
  // object as `codeEntry`, so that the member can go back to entering the code.
  SeleccionarEnvioCodigo: () => SeleccionarEnvioCodigo,
  Terminos: () => Terminos,
  InicioNormatividad: () => InicioNormatividad,
  ProteccionDatos: () => ProteccionDatos,
  MisDatos: () => MisDatos,
  EliminarCuenta: () => EliminarCuenta,
  InicioMiAfiliacion: () => InicioMiAfiliacion,
  ListaBeneficiariosMiAfiliacion: () => ListaBeneficiariosMiAfiliacion,
  ConsultaMiAfiliacion: () => ConsultaMiAfiliacion,
  ConsultaPeriodosMora: () => ConsultaPeriodosMora,
  // Takes the same params as `ConsultaMiAfiliacion`, so a change to `AffiliationDetailParams`
  // affects both screens.
  DatosBeneficiario: () => DatosBeneficiario,
  RedAtencion: () => RedAtencion,
  MiCentroMedicoYOdontologico: () => MiCentroMedicoYOdontologico,
  Aportespazysalvos: () => Aportespazysalvos,
  Tributario: () => Tributario,
  CentrosMedicos: () => CentrosMedicos,
  ListadoCentrosMedicos: () => ListadoCentrosMedicos,
  // The params are the `CarePlace` itself, while the list before it wraps its places in `listado`.
  // The offices below follow the same pattern.
  DetalleCentroMedico: () => DetalleCentroMedico,
  Oficinas: () => Oficinas,
  ListadoOficinas: () => ListadoOficinas,
  DetalleOficina: () => DetalleOficina,
  InicioDirectorio: () => InicioDirectorio,
  ListadoPrestadoresServicios: () => ListadoPrestadoresServicios,
  // Takes the search fields of the list along with the chosen provider. `DetalleEspecialidad`
  // takes only the city from them.
  DetallePrestador: () => DetallePrestador,
  DetalleEspecialidad: () => DetalleEspecialidad,
  // The imported screen hides JavaScript's built-in `Map` throughout this module. Code here that
  // needs the collection would have to use `globalThis.Map`.
  Map: () => Map,
  // Takes the same `MapParams` as `Map`, so the choice between the two doesn't change what is
  // passed.
  MapHMS: () => MapHMS,
  PlanPremium: () => PlanPremium,
  ConocePlanPremium: () => ConocePlanPremium,
  ContactarAsesorPremium: () => ContactarAsesorPremium,
  MiPrimerPago: () => MiPrimerPago,
  PagarFacturaP: () => PagarFacturaP,
  WebPagarFactura: () => WebPagarFactura,
  ConsultarFactura: () => ConsultarFactura,
  // The identification is nested in `propsFormularioConsultarFactura`, not placed directly in the
  // params.
  FormularioConsultarFactura: () => FormularioConsultarFactura,
  HistoricoDatos: () => HistoricoDatos,
  // Shares `EditorParams` with `EditarContacto` and `HistoricoDatos`, which pass their params back
  // to `backScreen`. `EditarPassword` accepts nothing but a `backScreen`.
  EditarBasicos: () => EditarBasicos,
  EditarContacto: () => EditarContacto,
  EditarPassword: () => EditarPassword,
  InicioMiCarne: () => InicioMiCarne,
  AsociadosMiCarne: () => AsociadosMiCarne,
  // Needs the contract that `AsociadosMiCarne` takes, and the chosen beneficiaries as well.
  MiCarne: () => MiCarne,
  InicioResultadosMedicos: () => InicioResultadosMedicos,
  ListaBeneficiariosResultadosMedicos: () => ListaBeneficiariosResultadosMedicos,
  // Takes a single `beneficiario`, whereas `ListaBeneficiariosResultadosMedicos` takes the whole
  // list and names this route in `opcion`.
  Laboratorios: () => Laboratorios,
  InicioConsultaOrdenesMedicas: () => InicioConsultaOrdenesMedicas,
  AtencionBeneficiario: () => AtencionBeneficiario,
  // Has no entry in `KnownParams`, so its params are typed as undefined and `push` accepts no data
  // for it. The same goes for the two routes above and the help screens below.
  DetalleAtencion: () => DetalleAtencion,
  Ayuda: () => Ayuda,
  VideoTutoriales: () => VideoTutoriales,
  GuiaUso: () => GuiaUso,
  Contactanos: () => Contactanos,
  PreguntasFrecuentes: () => PreguntasFrecuentes,
  Configuracion: () => Configuracion,
  InfoAPP: () => InfoAPP,
};
