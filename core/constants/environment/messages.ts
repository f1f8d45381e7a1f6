/** Titles and bodies of message dialogs. */
export const messages = {
  // Connection, general errors, access and session
  MSG_SERVICE_ERROR_BODY: 'Lo sentimos, estamos presentando inconvenientes. Intentalo más tarde.',
  MSG_ERROR_MV005: 'Lo sentimos, estamos presentando inconvenientes. Inténtalo más tarde',
  MSG_NO_ACCESS_AUTHORIZATION_TITLE: 'Lo sentimos',
  MSG_NO_BENEFICIARIO_TITLE: 'Lo sentimos',
  MSG_SUSPENDED_MORA_TITULAR_TITLE: 'Lo sentimos',
  MSG_SUSPENDED_MORA_BENEFICIARIO_TITLE: 'Lo sentimos',
  MSG_SUSPENDED_NOT_MORA_TITLE: 'Lo sentimos',
  MSG_CONTRATO_NO_AUTORIZADO_TITLE: 'Contrato no autorizado',
  MSG_CONTRATO_NO_AUTORIZADO: 'Lo sentimos, tu usuario no puede consultar ordenes médicas en el contrato actual',
  MSG_AVISO_TITLE: 'Aviso',
  MSG_OPCION_CITAS_NO_HABILITADA:
    ' Lo sentimos, Citas está temporalmente fuera de servicio. Próximamente la habilitaremos.',
  MSG_SESSION_INACTIVIDAD: 'Por seguridad tu sesión se ha cerrado. Ingresa nuevamente',
  MSG_TERMINOS_TITLE: 'Actualización de Términos y políticas de privacidad',

  // Sign-in, one-time codes and passwords
  MSG_ERROR_USER_NO_EXIST_CODE: 'Tus datos no coinciden con nuestros registros. Verifica e inténtalo de nuevo.',
  MSG_CHECK_CODE_TITLE: 'Revisa tu correo y/o celular',
  MSG_CHECK_CODE_BODY:
    'Hemos enviado un código de confirmación de seis dígitos. No olvides ingresar el código lo antes posible.',
  MSG_ERROR_EXPIRED_CODE_TITLE: 'Código Expirado ',
  MSG_ERROR_EXPIRED_CODE: 'El código ingresado ha vencido. Solicita uno nuevo e inténtalo otra vez.',
  MSG_ERROR_INVALID_CODE_TITLE: 'Codigo Invalido',
  MSG_ERROR_PASSWORD_SECURITY_CODE_TITLE: 'Contraseña Invalida',
  MSG_ERROR_PASSWORD_SECURITY_CODE: 'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo.',
  MSG_FORTALEZA_CONT_TITLE: 'Fortaleza de contraseña',
  MSG_ERROR_DATA_PASSWORD_TITLE: 'Datos Incorrectos',
  MSG_ERROR_DATA_PASSWORD_EDITAR_PASSWORD_BODY: 'La contraseña actual no coincide. Vuelve a intentarlo.',
  MSG_CAMBIO_CONTRASENA_EXITOSO_BODY: 'Tu contraseña se ha guardado correctamente.',
  MSG_CAMBIO_CLAVE_OB:
    'Querido usuario, de acuerdo a nuestras nuevas polìticas de seguridad, debes cambiar la contraseña para poder ingresar a tu Oficina Virtual.',

  // Files, data changes, account deletion and requests
  MSG_NOT_ALLOWED_FORMAT: 'El formato del archivo no coincide con los permitidos.',
  MSG_SPACE_NAME: 'El nombre del archivo es muy largo. Verifica y vuelve a intentarlo.',
  MSG_FILE_SIZE_ERROR: 'El tamaño del archivo no puede superar 4MB.',
  MSG_UPLOAD_FILE_ERROR_TITLE: 'Adjuntar archivo',
  MSG_UPLOAD_FILE_ERROR_BODY: 'Error al cargar archivo. Intente nuevamente.',
  MSG_DATA_CHANGE_ERROR_TITLE: 'Cambio fallido.',
  MSG_DATA_CHANGE_ERROR_BODY: 'No ha realizado ningun cambio.',
  MSG_CAMBIO_DATOS_EXITOSO_TITLE: 'Cambio de datos exitoso',
  MSG_CAMBIO_DATOS_EXITOSO_BASICA_BODY:
    'Tu actualización ha sido enviada exitosamente. Verifica su estado en los próximos cinco (5) días hábiles, en la opción “Histórico”',
  MSG_CAMBIO_DATOS_EXITOSO_CONTACTO_BODY: 'Tus cambios fueron guardados con éxito',
  MSG_ENVIO_CORRECTO_BODY: 'Reporte enviado satisfactoriamente. Gracias por informarnos.',
  TEXT_MODAL_ELIMINAR_CUENTA: '¿Estás seguro?',
  TEXT_MODAL_ELIMINAR_CUENTA_MENSAJE:
    'Ten presente que al eliminar tu cuenta de la app, se borrará la información relacionada de los planes complementarios asociados a la EPS Arvelia',
  TEXT_MODAL_CONFIRMAR_ELIMINAR_CUENTA:
    'Tu solicitud ha sido radicada exitosamente. Durante los próximos 10 días hábiles podrás hacer uso de tu cuenta antes de ser eliminada. Cumplidos estos días se te enviará a tu correo electrónico la confirmación de eliminación de tu cuenta.',
  MSG_CONFIR_PREMIUM_EPS:
    'Gracias por tu solicitud. Pronto estaremos comunicándonos contigo a través de tu teléfono celular.',

  // Empty results, renewals, certificates, results and downloads
  MSG_NO_SERVICIOS_BODY: 'No tienes actualizaciones de datos personales.',
  MSG_VALIDACION_CONSULTA_AUTORIZACIONES: 'El usuario no tiene servicios en trámite de autorización.',
  MSG_VALIDACION_RENOVAR_AUTORIZACIONES_MODAL: 'El usuario no cuenta con autorizaciones disponibles para renovación.',
  MSG_MODAL_ERROR_RENOVACION:
    'Lo sentimos, no es posible renovar la autorización en este momento. Inténtalo más tarde.',
  MSG_CONSULTA_PERIODO_MORA_NO_INFO: 'No tienes periodos en mora.',
  MSG_ERROR_MV071: 'No hay resultados disponibles para la generación de certificado solicitada',
  MSG_ERROR_MV044: 'El periodo de tiempo no debe ser superior a doce meses',
  MSG_ERROR_MV045: 'La fecha inicio debe ser menor a fecha fin',
  MSG_RES_MEDIC_NO_ENCONTRADOS:
    'No hay resultados en los últimos dos (2) años. Si necesitas un resultado anterior acércate a cualquiera de nuestros centros médicos.',
  MSG_NO_RESULTADOS_COVID_TITLE: 'No hay resultados',
  MSG_NO_RESULTADOS_COVID_BODY:
    'No hay resultados en los últimos dos (2) años. Si necesitas un resultado anterior acércate a cualquiera de nuestros centros médicos.',
  MSG_NO_ATENCIONES_TITLE: 'No existen resultados para el usuario',
  MSG_MV100_2: 'meses.',
  MSG_NO_ORDENES_MEDICAS_TITLE: 'No existen órdenes médicas para la atención seleccionada',
  MSG_NO_ORDENES_MEDICAS: 'El usuario no tiene órdenes médicas asociadas a la atención seleccionada.',
  MSG_ERROR_INFORMACION_TITLE: 'No hay información',
  MSG_ERROR_INFORMACION: 'No existe información de resultados',
  MSG_ERROR_DESCARGA_TITLE: 'Error al descargar el archivo',
  MSG_ERROR_DESCARGA: 'Error en servicio descarga de resultados ordenes medicas',
  MSG_ERROR_ABRIR_PDF_TITLE: 'Error al abrir el archivo',
  MSG_ERROR_ABRIR_PDF: 'Ha ocurrido un error al intentar abrir el archivo en su dispositivo',
};
