/*
 * Sends analytics events, each described by a name and a date format, through one function that
 * swallows errors from the analytics package. Private events first need a user ID, from the caller
 * or from the store, and are dropped without one; public events go out with no ID. Most private
 * reporters are generated from a table of method names and event keys. The events for the terms
 * and the privacy policy take a zone number instead and pick the private or the public route by
 * it.
 */
import dayjs from 'dayjs';

import { logAnalyticsEvent } from '@/platform/analytics';

import { constantesLocales } from '../constants';
import { obtenerVariableSesion } from '../store';
import { EVENTOS_FIREBASE, type EventDescriptor, type EventKey } from './events';

/**
 * The values are not checked here; they reach the analytics call as the caller gave them.
 */
export type AnalyticsParams = Record<string, unknown>;

/**
 * Prefers the stored user ID and otherwise builds one from the identity document: type CC and
 * number 123 give cc123. The result is undefined if either part is missing, so a half-built ID is
 * never sent.
 */
async function findUserId(): Promise<string | undefined> {
  const { KEY_USER_ID, KEY_TIPO_DOCUMENTO, KEY_IDENTIFICACION } = constantesLocales;
  const user = await obtenerVariableSesion(KEY_USER_ID);
  if (user) return user;
  const type = await obtenerVariableSesion(KEY_TIPO_DOCUMENTO);
  const number = await obtenerVariableSesion(KEY_IDENTIFICACION);
  return type && number ? type.toLowerCase() + number : undefined;
}

/** The analytics package rejects events with longer names. */
const MAX_EVENT_NAME_LENGTH = 40;

/**
 * The one place where events leave this module, for both the private and the public route. It
 * returns nothing, so callers can't tell whether the event was accepted.
 */
function send({ NOMBRE, FORMATO }: EventDescriptor, params: AnalyticsParams, user?: AnalyticsParams): void {
  // Runs before the attempt and prints the uncut name, so an event shows up in the console even if
  // sending it fails.
  console.log('Parametros Evento', NOMBRE);
  try {
    // The order of the spreads decides who wins: params come last, so a caller's own fecha or
    // idUsuario replaces the one set here. A name of 45 characters loses its last 5, so two names
    // that differ only after the 40th would be logged as the same event.
    logAnalyticsEvent(NOMBRE.slice(0, MAX_EVENT_NAME_LENGTH), { ...user, fecha: dayjs().format(FORMATO), ...params });
  } catch {
    // A failed event must never affect the app.
  }
}

/**
 * Reports an event of a signed-in member. Without any ID the event is dropped silently and the
 * promise still resolves.
 */
async function reportarAFirebase(event: EventDescriptor, params: AnalyticsParams = {}, userId?: string): Promise<void> {
  // An empty string counts as no ID, because of the || operator, and the store is read only in
  // that case or when no ID is passed.
  const idUsuario = userId || (await findUserId());
  if (idUsuario) send(event, params, { idUsuario });
}

/**
 * Async although it awaits nothing, so that it returns a promise like reportarAFirebase and the
 * two can be swapped for each other in inZone.
 */
async function reportarAFirebaseZonaPublica(event: EventDescriptor, params: AnalyticsParams = {}): Promise<void> {
  send(event, params);
}

/**
 * Maps the name of each generated method to its event key. `satisfies` rejects a key that does not
 * exist, while `as const` keeps the literal names from which the type of the reporters is made.
 * Two methods may share an event: both DescargaCertificadosTributarios and
 * DescargaCertificadoTributario send DESCARGA_CERTIFICADO_TRIBUTARIO.
 */
const privateEvents = {
  reportarEventoLogin: 'AUTENTICACION',
  reportarEventoRegistro: 'REGISTRO',
  reportarEventoIngresoCertificadosAfiliacionEPS: 'INGRESO_CERTIFICADO_AFILIACION_EPS',
  reportarEventoDescargaCertificadosAfiliacionEPS: 'DESCARGA_CERTIFICADO_AFILIACION_EPS',
  reportarEventoDescargaCertificadosAfiliacionPremium: 'DESCARGA_CERTIFICADO_AFILIACION_PREMIUM',
  reportarEventoIngresoCertificadosAfiliacionPremium: 'INGRESO_CERTIFICADO_AFILIACION_PREMIUM',
  reportarEventoIngresoCertificadosAportes: 'INGRESO_CERTIFICADO_APORTES',
  reportarEventoIngresoSolicitudDeAutorizacion: 'INGRESO_SOLICITUD_AUTORIZACION',
  reportarEventoSolicitudAutorizacionRealizada: 'SOLICITUD_AUTORIZACION_REALIZADA',
  reportarEventoDescargaCertificadosTributarios: 'DESCARGA_CERTIFICADO_TRIBUTARIO',
  reportarEventoDescargaCertificadoTributario: 'DESCARGA_CERTIFICADO_TRIBUTARIO',
  reportarEventoDescargaCertificadosAportes: 'DESCARGA_CERTIFICADO_APORTES',
  reportarEventoSolicitudContactarAsesor: 'SOLICITUD_CONTACTAR_ASESOR',
  reportarEventoIngresoAOpcionContactarAsesor: 'INGRESO_A_OPCION_CONTACTAR_ASESOR',
  reportarEventoIngresoConsultarAutorizacion: 'INGRESO_CONSULTAR_AUTORIZACION',
  reportarEventoRecuperacionEfectivaDeContrasena: 'RECUPERACION_EFECTIVA_DE_CONTRASENA',
  reportarEventoIngresoAMisDatos: 'INGRESO_A_MIS_DATOS',
  reportarEventoActualizacionInformacionContacto: 'ACTUALIZACION_DE_INFORMACION_DE_CONTACTO',
  reportarEventoActualizacionInformacionBasica: 'ACTUALIZACION_DE_INFORMACION_BASICA',
  reportarEventoIngresoVerHistoricoActualizacionInformacionBasica: 'INGRESO_HISTORICO_ACTUALIZACION_INFORMACION_BASICA',
  reportarEventoCambioDeContrasena: 'CAMBIO_DE_CONTRASENA',
  reportarEventoIngresoAoficinas: 'INGRESO_A_OFICINAS',
  reportarEventoIngresoAdirectorioMedico: 'INGRESO_A_DIRECTORIO_MEDICO',
  reportarEventoIngresoAcentrosMedicos: 'INGRESO_A_CENTROS_MEDICOS',
  reportarEventoIngresoApalmirena: 'INGRESO_A_PALMIRENA',
  reportarEventoIngresoACitas: 'INGRESO_A_CITAS',
  reportarEventoIngresoAGuiaDeUso: 'INGRESO_A_GUIA_DE_USO',
  reportarEventoIngresoAPreguntasFrecuentes: 'INGRESO_A_PREGUNTAS_FRECUENTES',
  reportarEventoIngresoAVideosTutoriales: 'INGRESO_A_VIDEOS_TUTORIALES',
  reportarEventoIngresoAContactenos: 'INGRESO_A_CONTACTENOS',
  reportarEventoIngresoAConsultadeAfiliacion: 'INGRESO_A_CONSULTA_DE_AFILIACION',
  reportarEventoIngresoAmiCentroMedicoYodontologico: 'INGRESO_A_MI_CENTRO_MEDICO_Y_ODONTOLOGICO',
  reportarEventoIngresoADatosBasicosYdeContactoBeneficiario: 'INGRESO_A_DATOS_BASICOS_Y_DE_CONTACTO_BENEFICIARIO',
  reportarEventoActualizacionInformacionContactoBeneficiario: 'ACTUALIZACION_DE_INFORMACION_DE_CONTACTO_BENEFICIARIO',
  reportarEventoActualizacionInformacionBasicaBeneficiario: 'ACTUALIZACION_DE_INFORMACION_BASICA_BENEFICIARIO',
  reportarEventoVerHistoricoActualizacionInfoBasicaBeneficiario: 'VER_HISTORICO_ACTUALIZACION_INFO_BASICA_BENEFICIARIO',
  reportarEventoVerIngresoConsultaPeriodosEnMora: 'INGRESO_CONSULTA_PERIODOS_EN_MORA',
  reportarEventoIngresoApagoContratoNuevo: 'INGRESO_A_PAGO_CONTRATO_NUEVO',
  reportarEventoIngresoApagarFactura: 'INGRESO_A_PAGAR_FACTURA',
  reportarEventoIngresoAconsultarFactura: 'INGRESO_A_CONSULTAR_FACTURA',
  reportarEventoIngresoAconocePlanPremiunYafiliate: 'INGRESO_A_CONOCE_PLAN_PREMIUN_Y_AFILIATE',
  reportarEventoIngresoAresultadosDeLaboratorio: 'INGRESO_A_RESULTADOS_DE_LABORATORIO',
  reportarEventoDescargaResultadosDeLaboratorio: 'DESCARGA_RESULTADOS_DE_LABORATORIO',
  reportarEventoIngresoaResultadosCovid: 'INGRESO_A_RESULTADOS_COVID',
  reportarEventoDescargaResultadosCovid: 'DESCARGA_RESULTADOS_COVID',
  reportarEventoIngresoACertificadoMedicoDeRiesgo: 'INGRESO_A_CERTIFICADO_MEDICO_DE_RIESGO',
  reportarEventoDescargaCertificadoMedicoDeRiesgo: 'DESCARGA_CERTIFICADO_MEDICO_DE_RIESGO',
  reportarEventoIngresoAcertificadoTributario: 'INGRESO_A_CERTIFICADO_TRIBUTARIO',
  reportarEventoIngresoAordenesMedicas: 'INGRESO_A_ORDENES_MEDICAS',
  reportarEventoIngresoAunaAtencion: 'INGRESO_A_UNA_ATENCION',
  reportarEventoDescargaDeOrdenMedica: 'DESCARGA_DE_ORDEN_MEDICA',
  reportarEventoIngresoRenovacionAutorizaciones: 'INGRESO_RENOVAR_AUTORIZACION',
  reportarEventoRenovacionAutorizacion: 'RENOVAR_AUTORIZACION',
  reportarEventoConsultaAdirectorioMedico: 'CONSULTA_DIRECTORIO_MEDICO',
  reportarEventoEliminarCuenta: 'ELIMINAR_CUENTA',
  reportarRegisterSecureDeviceBiometric: 'REGISTER_SECUREDEVICE_BIOMETRICS',
  reportarEventoConsultarFactura: 'TRAZA_DE_TRANSACCION_CONSULTAR_FACTURA',
  reportarEventoIngresoMiCarne: 'INGRESO_A_MI_CARNE',
  reportarEventoDescargaMiCarne: 'DESCARGA_MI_CARNE',
  reportarAceptacionTYCPlanPremium: 'ACEPTACION_TYC_PLAN_PREMIUM',
} as const satisfies Record<string, EventKey>;

/**
 * Turns each pair into a function, so reportarEventoLogin(params) becomes
 * reportarAFirebase(EVENTOS_FIREBASE.AUTENTICACION, params). Object.fromEntries loses the exact
 * key names, and the cast restores them; without it, a misspelt method name would still compile.
 */
const reporters = Object.fromEntries(
  Object.entries(privateEvents).map(([method, key]) => [
    method,
    (params?: AnalyticsParams, userId?: string) => reportarAFirebase(EVENTOS_FIREBASE[key], params, userId),
  ]),
) as Record<keyof typeof privateEvents, (params?: AnalyticsParams, userId?: string) => Promise<void>>;

/** `zone` is 1 if the member is signed in. */
const inZone = (key: EventKey) => (zone: number, params?: AnalyticsParams) =>
  (zone === 1 ? reportarAFirebase : reportarAFirebaseZonaPublica)(EVENTOS_FIREBASE[key], params);

/**
 * The methods are closures that do not use `this`, so they can be destructured or passed on
 * separately, as ReportEvent does.
 */
export const FirebaseEventLogger = {
  reportarAFirebase,
  reportarAFirebaseZonaPublica,
  ...reporters,
  // This event and the next one take no user ID and never look for one, so they are sent even when
  // nobody is known on this phone.
  reportarEventoIngresoOlvideMiContrasena: (params?: AnalyticsParams) =>
    reportarAFirebaseZonaPublica(EVENTOS_FIREBASE.INGRESO_OLVIDE_MI_CONTRASENA, params),
  reportarEventoIngresoARegistro: (params?: AnalyticsParams) =>
    reportarAFirebaseZonaPublica(EVENTOS_FIREBASE.INGRESO_A_REGISTRO, params),
  reportarEventoIngresoAterminosYcondiciones: inZone('INGRESO_A_TERMINOS_Y_CONDICIONES'),
  reportarEventoIngresoApoliticasDePrivacidad: inZone('INGRESO_A_POLITICAS_DE_PRIVACIDAD'),
};
