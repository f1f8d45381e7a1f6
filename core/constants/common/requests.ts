/*
 * Gathers service paths, path parameter names, size and time limits and e-mail settings into one
 * plain object that is spread into the larger constants object. The object is built once, when the
 * module loads, so entries taken from `settings` keep the value they had then. The paths carry no
 * host: a caller has to put a base address in front and the parameters behind. In
 * `constantesAmbiente` this object is spread early, so a later group with the same key replaces
 * its value.
 */
import { settings } from '@/core/environment';

/**
 * Joining is plain concatenation, so slashes matter: `URL_BASE_SERVICE_TRANSVERSALES` ends in one
 * and `URL_SERVICE_NOTIFICACION_ELECTRONICA` starts without one, which together give
 * `transversales/v1.0.0/notificacionelectronica`. The names in a `PARAMETROS_` list are in path
 * order; `URL_INFO_USUARIO` in the paths group shows the names of `PARAMETROS_PERSONA` in that
 * order, each followed by its value or `null`. Sizes and times are strings and need converting
 * before arithmetic. `as const` keeps the type of `TOKEN_GENERAL` as the literal `'general'`
 * rather than any string.
 */
export const requests = {
  // Tokens and tickets
  TOKEN_GENERAL: 'general' as const,

  // Limits
  MAX_SIZE_FILE: '4000000',

  // Maps
  GOOGLE_MAPS_API_KEY: settings.GOOGLE_MAPS_KEY,

  // Portal services
  URL_ACTUALIZAR_PASSWORD: 'data-portal-eps-rest/security/update-password/',

  // Gateway services
  URL_SERVICE_PERSONAS: 'afiliados/v1.0.0/personas/',
  URL_SERVICE_CONSULTAR_NOVEDADES: 'afiliados/eps/v1.0.0/novedadesdatosbasicos/',
  URL_RENOVACION_AUTORIZACIONES:
    'insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/consultAuthorization',
  URL_SOLICITUD_RENOVACION_AUTORIZACIONES:
    'insurance/operationsSupport/medicalServicesAuthorization/V1.0.0/autorizathion/renewAuthorization',
  URL_NOTIFICACION_ELECTRONICA_EMAIL_SINGLESENT: 'communication/notifications/email/V1.0.0/singleSent',
  URL_BASE_SERVICE_DIRECTORIO: 'prestadores/dm/v1.0.0/',
  URL_SERVICE_DIRECTORIO_CIUDADES: 'consultarCiudades/',
  URL_SERVICE_DIRECTORIO_SERVICIOS: 'consultarServicios/',
  URL_SERVICE_DIRECTORIO_ESPECIALIDADES: 'consultarEspecialidades/',
  URL_SERVICE_DIRECTORIO_MEDICO: 'consultarDirectorioMedico/',
  URL_SERVICE_DIRECTORIO_MEDICO_PERSONALIZADO: 'consultarDirectorioMedicoPersonalizado/',
  URL_SERVICE_CALIFICAR_PRESTADOR: 'calificarPrestador',
  URL_SERVICE_NOTIFICAR_INCONSISTENCIA: 'notificarInconsistencia',
  URL_BASE_SERVICE_TRANSVERSALES: 'transversales/v1.0.0/',
  URL_SERVICE_NOTIFICACION_ELECTRONICA: 'notificacionelectronica',
  URL_SERVICE_DISPONIBLE_VALES: 'valeshistorico/v1.0.0/consultaDispPorCto/',
  URL_SERVICE_HISTORICO_VALES: 'valeshistorico/v1.0.0/consultaHistPorCtoFecha/',

  // Path parameters
  PARAMETROS_PERSONA:
    'tipoidentificacion,numidentificacion,primernombre,segundonombre,primerapellido,segundoapellido,fechanacimiento,codlegalsucursal,nombresucursal,tipoempresa',
  PARAMETROS_NOVEDADES: 'codtiponovedad,codestadonovedad,compania,regional,perscodigo,fechainicio,fechafin',
  PARAMETROS_DETALLE_NOVEDADES: 'codnovedad',
  PARAMETROS_DIRECTORIO_CIUDAD: 'filtroCMW,codEmpresa,codPlan',
  PARAMETROS_DIRECTORIO_SERVICIOS: 'filtroCMW,codEmpresa,codPlan,codCiudad',
  PARAMETROS_DIRECTORIO_ESPECIALIDADES: 'filtroCMW,codEmpresa,codPlan,codCiudad,codServicio',
  PARAMETROS_DIRECTORIO_MEDICO: 'filtroCMW,codEmpresa,codPlan,codCiudad,codServicio,codEspecialidad,nombrePrestador',
  PARAMETROS_DIRECTORIO_MEDICO_PERSONALIZADO:
    'tipoId,numeroId,filtroCMW,codEmpresa,codPlan,codCiudad,codServicio,codEspecialidad,nombrePrestador',
  PARAMETROS_CONTRATO:
    'producto,codigoplan,numcontrato,numerofamilia,tipoidentificacioncontratantetitfamilia,numidentificacioncontratantetitfamilia,codestadocontrato',

  // Notification e-mail
  NOATTACHMENT_NOTIFICACION_ELECTRONICA_SINGLESENT: 'noAttachment',
  MAILFROM_NOTIFICACION_ELECTRONICA_SINGLESENT: settings.MAILBOX_SENDER,
  APIUSER_NOTIFICACION_ELECTRONICA_SINGLESENT: settings.NOTIFICATION_USER,
  APPLICATIONCOD_NOTIFICACION_ELECTRONICA_SINGLESENT: settings.APPLICATION_CODE,
  CERTEMAIL_NOTIFICACION_ELECTRONICA_SINGLESENT: 'CNC',

  // Idle time and file size
  TIME_INACTIVITY: '300000',
  MAX_SIZE_FILE_MB: '4',

  // Appointment booking
  URL_SERVICE_BUKEALA_CUSTOMER_HASH: 'findCustomer/external/getCustomerCode/',
};
