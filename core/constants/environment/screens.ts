import { settings } from '@/core/environment';

/** Strings shown on screens. */
export const screens = {
  // Onboarding, sign-in and registration
  MSG_ONBOARDING2_TITLE: 'Tu Plan',
  MSG_ONBOARDING2_BODY: 'Consulta tus planes y su estado de forma rápida',
  MSG_ONBOARDING5_BODY: 'Podrás actualizar datos personales.',
  MSG_NO_ACTIVE_CONTRACT_BODY: `Lo sentimos, en este momento tu contrato no se encuentra activo. Si deseas tener mayor información comunícate con nuestra línea de atención ${settings.PHONE_BOGOTA}.`,
  TXT_DESC_COD_CONFIRMACION:
    'Selecciona el $número de celular o correo electrónico$ donde deseas recibir el código de confirmación.',
  MSG_DATOS_NO_COINCIDEN:
    'Si tus datos no coinciden debes actualizarlos comunicándote a nuestra línea de atención al usuario',
  MSG_LINEA_ATENCION_BOGOTA: 'Línea de atención en Bogotá.',
  MSG_LINEA_ATENCION_NACIONAL: 'Línea de atención para el resto del País.',
  MSG_ACERCATE_A_OFICINAS: 'También puedes acercarte a cualquiera de nuestras oficinas.',

  // Access and authorizations
  MSG_NO_ACCESS_BODY: `Lo sentimos, tu usuario no tiene permisos para ingresar a esta sección. Comunícate con nuestra línea de atención ${settings.PHONE_BOGOTA}.`,
  MSG_NO_ACCESS_AUTHORIZATION_BODY:
    'Tu usuario no tiene permisos para ingresar a esta sección. Comunícate con nuestra línea de atención:',
  MSG_NO_BENEFICIARIO_BODY:
    'Tu usuario no tiene permisos para ingresar a esta sección. Comunícate con nuestra línea de atención',
  MSG_SUSPENDED_MORA_TITULAR_BODY:
    'En este momento tu contrato se encuentra en mora, para obtener más información ingresa a la sección Períodos en mora o comunícate a:',
  MSG_SUSPENDED_MORA_BENEFICIARIO_BODY:
    'En este momento tu contrato se encuentra en mora. Si deseas tener mayor información comunícate con nuestra línea de atención:',
  MSG_SUSPENDED_NOT_MORA_BODY:
    'En este momento tu contrato no se encuentra activo. Si deseas tener mayor información comunícate a:',
  MSG_TEXTO_GUIA_LISTA_AUTORIZACIONES: 'Selecciona el usuario que deseas',
  MSG_FILTRADO_AUTORIZACIONES: 'No tienes autorizaciones para el periodo seleccionado.',
  MSG_VALIDACION_FILTRO_AUTORIZACIONES:
    'Lo sentimos, no tienes autorizaciones asociadas a la fecha de búsqueda. Inténtalo de nuevo con fechas distintas.',
  MSG_SUCCESSFULLY_DISPATCHED_REQUEST_BODY:
    'Tu solicitud de autorización ha sido radicada exitosamente con el N° {1} el {2} a las {3}. En dos días hábiles recibirás respuesta a través de tu correo electrónico y/o número celular.',
  MSG_ACTUALIZAR_DATOS: 'Para actualizar tu información, dirígete a la sección :  {1}',
  MSG_ADJUNTAR_ORDEN_MEDICA:
    'Adjunta tu orden médica Es importante que esté vigente (No superior a 30 días). Tamaño máximo 4MB',
  MSG_FORMAT_VALIDATE: 'Tipo Formato: jpeg, jpg, gif, tif, png, bmp, pdf',
  MSG_FILE_SIZE_ERROR_AUTHORIZATION: 'El tamaño del archivo no puede superar ',
  MSG_FILES_SIZE_ERROR_AUTHORIZATION: 'El tamaño del archivo no puede superar ',
  MSG_FILE_NUMBER_EXCEEDED_AUTHORIZATION: 'Solo se pueden adjuntar hasta 3 archivos.',
  TEXT_PORTABILIDAD_SOLICITUD_AUTORIZACION: 'Registras portabilidad en tu afiliación.',
  TXT_SOLICITUD_AUT_CIUDAD: 'Ingresa la ciudad donde recibirás la atención.',
  TXT_SOLICITUD_AUT_UBICACION_ENVIO: 'Ingresa los datos de ubicación para el envío.',
  MSG_MODAL_RENOVACION_MV178:
    'Tu solicitud de autorización ha sido renovada exitosamente con el N° {1} y fecha de vigencia {2}.',
  MSG_MODAL_RENOVACION_MV179:
    'Tu solicitud de autorización para {1} ha sido renovada exitosamente con el N° {2} y fecha de vigencia {3}.',

  // Certificates
  MSG_CERT_AFIL_TIPO_CERTIFICADO: 'Selecciona una opción para generar el certificado.',
  MSG_CERT_AFIL_SEL_USUARIO: 'Selecciona el usuario para el que deseas generar el certificado.',
  TEXTO_TOP_CONDICION_MEDICA_DE_RIESGO:
    'Actualmente tienes una condición médica que requiere cuidado especial. Puedes generar tu certificado para informar a tu empleador de tu condición de riesgo.',
  MSG_CERT_TRIBUTARIO_MODAL_CORREO: 'Tu certificado ha sido enviado exitosamente al correo',
  MSG_CERT_TRIBUTARIO_ACT_DATOS:
    "Si deseas actualizar tu correo electrónico ingresa a la opción 'Mis Datos' en información de contacto",
  MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_1: 'Para solicitar tu Certificado Tributario comunícate al',
  MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_2: ', línea de atención en Bogotá, o al',
  MSG_CERT_TRIBUTARIO_MODAL_NO_DATA_3: ', línea de atención para el resto del país.',
  MSG_ERROR_MV001: 'Campo requerido',
  MSG_MV119_A: 'Los certificados anteriores a',
  MSG_MV119_B: `pueden ser solicitados al correo ${settings.MAILBOX_TAX_CERTIFICATES}`,

  // Affiliation, member card, medical orders and results
  MSG_NOVEDADES_AFILIACION:
    'Si deseas tramitar las novedades a la afiliación, ingresa a {1} para hacerlo fácilmente sin tener que desplazarte',
  MSG_CONSULTA_PERIODO_MORA_INFO_1: 'Presentas periodos en mora.',
  MSG_CONSULTA_PERIODO_MORA_INFO_2: 'Si es solo por el mes en curso',
  ORDENES_MEDICAS_TITLE: 'Órdenes médicas',
  MSG_RESULTADOS_ORDENES: 'Resultados de órdenes médicas',
  MSG_ORDENES_MEDICAS_ATENCION: 'Órdenes médicas de la atención',
  TXT_LISTA_USUARIOS:
    'Selecciona el usuario para el que deseas consultar los resultados. Solo podrás ver los resultados de tus beneficiarios menores de 18 años.',
  MSG_SELECCIONA_ATENCION: 'Selecciona la atención de la cual deseas conocer las órdenes médicas.',
  MSG_ATENCIONES_1_MV095: 'Se muestran las atenciones de los últimos',
  MSG_ATENCIONES_2_MV095: 'meses.',
  MSG_NO_ATENCIONES_MV099: 'El usuario no tiene atenciones relacionadas para el periodo seleccionado.',
  MSG_RESULT_MED_INFO:
    'Selecciona el usuario para el que deseas consultar los resultados. Solo podrás ver los resultados de tus beneficiarios menores de 18 años.',
  MSG_RES_MEDIC_INFO_LAB:
    'Para solicitar un resultado anterior a dos (2) años acércate a cualquiera de nuestros centros médicos.',
  MSG_RES_MEDIC_FILTRADOS: 'No hay resultados de laboratorio para el periodo seleccionado.',
  MSG_RESULT_MED_INFO_COVID:
    'Selecciona el usuario para el que deseas consultar los resultados. Solo podrás ver los resultados de tus beneficiarios menores de 18 años.',
  MSG_TOP_RESULTADOS_COVID: 'Selecciona uno o varios resultados que desees descargar.',
  TXT_BUSQUEDA_FILTRO: 'Búsqueda por rango de periodo.',

  // Directory, care network, my data, account, premium plan and help
  MSG_MEDICAL_RESULT_BY_MEDICAL_PLAN: 'El resultado de los médicos dependerá del plan que tienes contratado.',
  TEXT_DIRECTORIO:
    'Consulta los servicios asociados a tu afiliación. Puedes buscar por institución o servicio y especialidad.',
  MSG_TEXT_DIRECTORIO:
    'Consulta los servicios asociados a tu afiliación. Puedes buscar por institución o servicio y especialidad.',
  MSG_SELECCIONA_OPCION: 'Selecciona por lo menos una opción.',
  MSG_CONSULTA_RED_OFICINAS: 'Consulta nuestras oficinas a nivel nacional.',
  MSG_SELECCIONA_DEPTO_CIUDAD:
    'Selecciona el departamento y ciudad para conocer las oficinas y servicios que te ofrecemos',
  MSG_CONSULTA_RED_CENTROS_MEDICOS: 'Consulta nuestros centros médicos a nivel nacional.',
  MSG_ERROR_UBICACION_BODY:
    'No hemos podido obtener tu ubicación, por favor intenta ubicarte en un lugar al aire libre.',
  TXT_MIS_DATOS_TITLE: 'Mis Datos',
  TXT_INFO_BASICA: 'Información básica',
  TXT_INFO_CONTACTO: 'Información de contacto',
  TXT_INFO_CONTACTO_ACTUALIZAR: 'Actualiza aquí tu información de contacto',
  MSG_ADJUNTAR_ARCHIVO_EDITAR_BASICOS:
    'Si deseas guardar los cambios a tus datos debes adjuntar tu documento de identidad actual.',
  MSG_FORMAT_VALIDATE_EDITAR_BASICOS: 'Tipo Formato: jpeg, jpg, gif, tif, png, bmp, pdf*',
  TEXT_ELIMINAR_CUENTA_1: 'Sentimos que te vayas',
  TEXT_ELIMINA_CUENTA_2:
    'La eliminación de tu cuenta se realizará en un transcurso de 10 días hábiles. Si deseas restablecer la cuenta debes hacer el registro respectivo nuevamente.',
  TEXT_ELIMINA_CUENTA_3: 'Ayúdanos a conocer cuál es el motivo de tu desición.',
  TEXT_ELIMINA_CUENTA_4: 'Selecciona el motivo.',
  TEXT_ELIMINA_CUENTA_VALIDAR: 'El mensaje debe contener minimo 10 caracteres.',
  TEXT_ELIMINA_CUENTA_BOTON: 'Enviar',
  MSG_TOP_CONSULTAR_FACTURA: 'Listado de contratos',
  MSG_PLAN_PREMIUM_EPS: '¿Deseas que un asesor te contacte para brindarte más información sobre el **Plan Premium**?',
  TXT_CONTACTANOS_TEXTO: 'Para comunicarte con nosotros, hemos puesto a tu disposición las siguientes opciones: ',
  MSG_ASISTENTE_CHAT_BOT: `Asistente virtual ${settings.ASSISTANT_NAME} WhatsApp`,
  MSG_LINEA_RESTO_PAIS: 'Linea de atención para el resto del país.',
  MSG_LINEA_INFORMACION_GENERAL: 'Línea de Información General en Bogotá.',
  TXT_VIDEOS_TUTORIALES: 'Selecciona el video de tu interes',
};
