import type { ComponentType } from 'react';

interface Route {
  name: string;
  /** Called when the route opens, so that no screen's code runs before. */
  getComponent: () => ComponentType<never>;
}

const unbuilt = () => require('./UnbuiltScreen').UnbuiltScreen;

/** Every screen of the app under the name by which the others open it. */
export const RouteTable = [
  { name: 'OnBoarding', getComponent: () => require('@/screens/login/OnBoarding').OnBoarding },
  { name: 'Home', getComponent: () => require('@/screens/home/Home').Home },
  { name: 'Citas', getComponent: () => require('@/screens/home/appointments/Citas').Citas },
  { name: 'Citasnew', getComponent: () => require('@/screens/home/appointments/Citas').Citas },
  { name: 'InicioCertificados', getComponent: unbuilt },
  { name: 'CertificadoAfiliacion', getComponent: unbuilt },
  { name: 'ListaBeneficiariosAfiliacion', getComponent: unbuilt },
  { name: 'InicioAutorizaciones', getComponent: unbuilt },
  { name: 'TipoSolicitud', getComponent: unbuilt },
  { name: 'SolicitudAutorizacion', getComponent: unbuilt },
  { name: 'ListaBeneficiarios', getComponent: unbuilt },
  { name: 'ConsultaAutorizaciones', getComponent: unbuilt },
  { name: 'ConsultaRenovarAutorizaciones', getComponent: unbuilt },
  { name: 'DetalleRenovarAutorizacion', getComponent: unbuilt },
  { name: 'DetalleAutorizacion', getComponent: unbuilt },
  {
    name: 'DispositivosSeguros',
    getComponent: () => require('@/screens/registration/devices/MisDispositivosSeguros').MisDispositivosSeguros,
  },
  { name: 'Login', getComponent: () => require('@/screens/login/Login').Login },
  {
    name: 'IngresarCodigoConfirmacion',
    getComponent: () =>
      require('@/screens/registration/codeEntry/IngresarCodigoConfirmacion').IngresarCodigoConfirmacion,
  },
  { name: 'Registro', getComponent: () => require('@/screens/registration/register/Registro').Registro },
  {
    name: 'SeleccionarEnvioCodigo',
    getComponent: () => require('@/screens/registration/delivery/SeleccionarEnvioCodigo').SeleccionarEnvioCodigo,
  },
  { name: 'Terminos', getComponent: () => require('@/screens/registration/pages/Terminos').Terminos },
  { name: 'InicioNormatividad', getComponent: unbuilt },
  {
    name: 'ProteccionDatos',
    getComponent: () => require('@/screens/registration/pages/ProteccionDatos').ProteccionDatos,
  },
  { name: 'MisDatos', getComponent: () => require('../frame/UnbuiltStartScreen').UnbuiltStartScreen },
  { name: 'EliminarCuenta', getComponent: unbuilt },
  { name: 'InicioMiAfiliacion', getComponent: () => require('../frame/UnbuiltStartScreen').UnbuiltStartScreen },
  { name: 'ListaBeneficiariosMiAfiliacion', getComponent: unbuilt },
  { name: 'ConsultaMiAfiliacion', getComponent: unbuilt },
  { name: 'ConsultaPeriodosMora', getComponent: unbuilt },
  { name: 'DatosBeneficiario', getComponent: unbuilt },
  { name: 'RedAtencion', getComponent: unbuilt },
  { name: 'MiCentroMedicoYOdontologico', getComponent: unbuilt },
  { name: 'Aportespazysalvos', getComponent: unbuilt },
  { name: 'Tributario', getComponent: unbuilt },
  { name: 'CentrosMedicos', getComponent: unbuilt },
  { name: 'ListadoCentrosMedicos', getComponent: unbuilt },
  { name: 'DetalleCentroMedico', getComponent: unbuilt },
  { name: 'Oficinas', getComponent: unbuilt },
  { name: 'ListadoOficinas', getComponent: unbuilt },
  { name: 'DetalleOficina', getComponent: unbuilt },
  { name: 'InicioDirectorio', getComponent: unbuilt },
  { name: 'ListadoPrestadoresServicios', getComponent: unbuilt },
  { name: 'DetallePrestador', getComponent: unbuilt },
  { name: 'DetalleEspecialidad', getComponent: unbuilt },
  { name: 'Map', getComponent: unbuilt },
  { name: 'MapHMS', getComponent: unbuilt },
  { name: 'PlanPremium', getComponent: unbuilt },
  { name: 'ConocePlanPremium', getComponent: unbuilt },
  { name: 'ContactarAsesorPremium', getComponent: unbuilt },
  { name: 'MiPrimerPago', getComponent: unbuilt },
  { name: 'PagarFacturaP', getComponent: unbuilt },
  { name: 'WebPagarFactura', getComponent: unbuilt },
  { name: 'ConsultarFactura', getComponent: unbuilt },
  { name: 'FormularioConsultarFactura', getComponent: unbuilt },
  { name: 'HistoricoDatos', getComponent: unbuilt },
  { name: 'EditarBasicos', getComponent: unbuilt },
  { name: 'EditarContacto', getComponent: unbuilt },
  { name: 'EditarPassword', getComponent: unbuilt },
  { name: 'InicioMiCarne', getComponent: unbuilt },
  { name: 'AsociadosMiCarne', getComponent: unbuilt },
  { name: 'MiCarne', getComponent: unbuilt },
  { name: 'InicioResultadosMedicos', getComponent: unbuilt },
  { name: 'ListaBeneficiariosResultadosMedicos', getComponent: unbuilt },
  { name: 'Laboratorios', getComponent: unbuilt },
  { name: 'InicioConsultaOrdenesMedicas', getComponent: unbuilt },
  { name: 'AtencionBeneficiario', getComponent: unbuilt },
  { name: 'DetalleAtencion', getComponent: unbuilt },
  { name: 'Ayuda', getComponent: unbuilt },
  { name: 'VideoTutoriales', getComponent: unbuilt },
  { name: 'GuiaUso', getComponent: unbuilt },
  { name: 'Contactanos', getComponent: unbuilt },
  { name: 'PreguntasFrecuentes', getComponent: unbuilt },
  { name: 'Configuracion', getComponent: unbuilt },
  { name: 'InfoAPP', getComponent: unbuilt },
] as const satisfies readonly Route[];

export type RouteName = (typeof RouteTable)[number]['name'];
