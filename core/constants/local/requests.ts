import { configuracionAmbiente, settings } from '@/core/environment';

export const requests = {
  // HTTP methods and headers
  GET_METHOD: 'GET',
  HEAD_METHOD: 'HEAD',
  POST_METHOD: 'POST',
  PUT_METHOD: 'PUT',
  HEADER_TIPO_CONSULTA: '1',
  HEADER_ID_USUARIO: 'usuarioApp',
  HEADER_CODIGO_SISTEMA: '01',
  HEADER_CONTENT_TYPE_APPLICATION_JSON: 'application/json',
  CONTENT_TYPE_URLENCODE: 'application/x-www-form-urlencoded',
  HEADER_MTF_USER_PAYLOAD_ID: settings.FILE_SERVER_USER,
  HEADER_MTF_PASSWORD_PAYLOAD_ID: settings.FILE_SERVER_PASSWORD,

  // Tokens and tickets
  TOKEN_PUBLIC: 'public' as const,
  AUTHORIZATION_GENERAL_TOKEN: `Basic ${configuracionAmbiente.KEY_ACCESS_TOKEN}`,
  BODY_TOKEN_GENERAL: `grant_type=password&username=${configuracionAmbiente.KEY_ACCESS_USERNAME}&password=${configuracionAmbiente.KEY_ACCESS_PASSWORD}`,
  URL_TOKEN_ST: `${settings.TICKET_URL}/cas/v1/tickets/`,
  BODY_TOKEN_ST: `service=${settings.TICKET_SERVICE_URL}`,
  MAXIMA_CANTIDAD_TOKENS: '4',
  PARAM_INIT: btoa(settings.PARAMETER_KEY),

  // Limits
  SECONDS_COUNTER_FAILED_BIOMETRICS: '30',

  // Feature flags
  MOSTRAR_OPCION_CITAS_NUEVO: 'false',
  SHOW_MODULE_SECURE_DEVICES: 'true',
  SHOW_OPTION_CONSULT_INVOICE: 'true',
  VALUE_INGRESO_CERTIFICADOS_ACTIVO: 'true',
  VALUE_INGRESO_CERTIFICADOS_INACTIVO: 'false',

  // Maps
  HUAWEI_MAPS_API_KEY: settings.HUAWEI_MAPS_KEY,

  // Portal services
  URL_SERVICE_LIFERAY_SECURITY_VALIDATE: 'data-portal-eps-rest/security/validate-authentication',
  URL_SERVICE_LIFERAY_SECURITY_PORTRAITS: 'data-portal-eps-rest/security/get-portraits',
  URL_CAMBIAR_FOTO: 'data-portal-eps-rest/security/update-portrait',
  URL_SERVICE_LIFERAY_UPDATE_TERMS: 'data-portal-eps-rest/security/agreed-terms-of-use',
  URL_SERVICE_LIFERAY_DYNAMIC_LIST_DEV: 'dynamicddl-rest/getDdl/listName',
  URL_REGISTER_SECURE_DEVICE: 'data-portal-rest/security/update-secure-device',
  URL_IMAGE_MICARNE: 'license-eps-rest/licenses/reportImage',
  URL_PDF_MICARNE: 'license-eps-rest/licenses/reportPdf',

  // Secure devices
  URL_GET_SECURE_DEVICES: 'data-portal-rest/security/get-secure-device',
  URL_DELETE_SECURE_DEVICE: 'data-portal-rest/security/delete-secure-device',
  COMPANY_REGISTER_DEVICE_SECURE: '2',

  // Gateway services
  URL_BASE_SERVICES_LIFERAY: `${configuracionAmbiente.URL_TRABENZA_API}portales/1.0.0/dynamic-list/get-dynamic-data-list?name=ParametrosEpsAPP`,
  URL_SERVICE_CONSULTAR_AUTORIZACIONES: 'afiliados/v1.0.0/autorizaciones/',
  URL_SERVICE_BUKEALA_CUSTOMER_HASH_NEW:
    'portalservicedxp/v1.0.0/appointment-rest/appointment/get-customer-url-bukeala',
  RESPUESTA_TRANSACIONES_PENDIENTES: 'afiliado/mp/v1.0.0/transacciones/',
  URL_SERVICE_AGREGAR_PRESTOADOR_FAVORITO: 'actualizarMedicoFavorito',

  // File server
  SUB_URL_FILESERVER_PAYLOAD_ID: 'rest/forms/v1/file_connect/payload',
  OPTION_BODY_FILES_MFT: '1',
  LOCATION_MISDATOS_BODY_FILES_MFT: 'ubicacion|/novedades_datos_basicos|file',
  CRITERIA_BODY_FILES_MFT: 'binary',

  // Appointment booking
  BUKEALA_COD_CONVENIO: '30',
  BUKEALA_PARTNER_CODE: settings.BOOKING_PARTNER_CODE,

  // Affiliation certificate by e-mail
  NUMBER_OPTION_EMAIL_CETIFICATE_AFILIATE: '4',
  LOCATION_CETIFICATE_AFILIATE: 'correo',
  LOCATION_MESSAGE_CETIFICATE_AFILIATE: 'test nuevo envio email',
  NAME_TEMPLATE_EMAIL_CETIFICATE_AFILIATE: 'affiliateCertificatesPOS1',
  NAME_TEMPLATE_EMAIL_CETIFICATE_AFILIATE2: 'affiliateCertificatesPOS2',

  // External pages
  URL_TERMS_AND_CONDITIONS_BIOMETRICS: settings.BIOMETRIC_TERMS_URL,
  PDF_ACEPTO_POLITICAS_DATOS: settings.DATA_POLICY_URL,
};
