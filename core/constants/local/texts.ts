import { settings } from '@/core/environment';

export const texts = {
  // Roles
  SEGUNDO_COTIZANTE: 'Segundo Cotizante',
  UPC_ADICIONAL: 'UPC Adicional',
  BENEFICIARIO: 'Beneficiario',

  // File extensions
  MSG_ARRAY_FORMAT_TYPES_FILE: 'jpeg,jpg,gif,tif,png,bmp,pdf',
  ARRAY_FORMAT_TYPES_PHOTO: 'jpeg,jpg,gif,tif,png,bmp',

  // Document types
  CEDULA_CIUDADANIA: 'Cédula de Ciudadanía',

  // General errors and connection
  MSG_SERVICE_ERROR_BODY: 'Lo sentimos, estamos presentando inconvenientes. Inténtalo más tarde.',
  MSG_NO_ACCESS_BODY: `Lo sentimos, tu usuario no tiene permisos para ingresar a esta sección. Si tienes dudas comunícate con nuestra línea de atención ${settings.PHONE_LOCAL}.`,
  MSG_NO_SERVICIOS_BODY: 'No hay actualizaciones de datos personales',

  // Files, photos and reports
  MSG_SPACE_NAME: 'El nombre del archivo es muy largo o contiene espacios. Verifica y vuelve a intentarlo.',
  MSG_ENVIO_CORRECTO_BODY: 'Reporte envíado satisfactoriamente, gracias por informarnos',

  // Certificates and member card
  MSG_TITLE_EMAIL_CETIFICATE_AFILIATE: 'Certificado de afiliación',
  MSG_PARAMAM_1_CERTIFICATE_AFILIATE: 'El certificado de afiliación será enviado al correo electrónico registrado',
  MSG_PARAMAM_2_CERTIFICATE_AFILIATE: 'Si el correo es incorrecto te invitamos a actualizarlo en la sección',
  MSG_PARAMAM_3_CERTIFICATE_AFILIATE: 'Mis datos',
  MSG_TITLE_INICIO_MI_CARNE: 'Selecciona el contrato sobre el que deseas consultar los carné asociados.',
  MSG_TITLE_MI_CARNE_ASOCIADOS: 'Seleccione el usuario para el que desea ver el carné.',
  MSG_TITLE_MI_CARNE: 'A continuación encontraras los carné asociados a los usuarios seleccionados',
  MSG_MI_CARNET_MODAL_ERROR_DOC:
    'Lo sentimos, estamos presentando inconvenientes en la visualización del documento. Inténtalo más tarde.',
  MSG_MI_CARNET_MODAL_DESCARGA_FALLIDA: 'La descarga no fue exitosa. Inténtalo más tarde.',

  // Medical visits, directory and maps
  MSG_MEDICAL_RESULT_BY_MEDICAL_PLAN:
    'Ten en cuenta que el resultado de los médicos dependerá del plan que tienes contratado',
  MSG_SELECCIONA_OPCION: 'Selecciona por lo menos una opción',
  MSG_ERROR_UBICACION_BODY:
    'No hemos podido obtener tu ubicación, por favor intenta ubicarte en un lugar al aire libre',

  // Help
  MSG_NORMATIVIDAD_ACEPTO_POLITICAS_PROTECCION_DATOS: 'Políticas Protección Datos',

  // Onboarding
  MSG_ONBOARDING2_TITLE: 'Tu plan',
  MSG_ONBOARDING2_BODY: 'Consulta tus planes y su estado de forma rápida.',
  MSG_ONBOARDING5_BODY: 'Podrás actualizar datos personales',
};
