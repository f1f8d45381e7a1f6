/*
 * Builds the title and body of the predefined messages from string constants and picks one by its
 * code. `messagesForModal` has `messages` build the whole table, then looks up the code and falls
 * back to `no_registrado`. The keys of that table also define `ModalMessageCode`, so the codes
 * that screens may pass follow from the entries. `ModalGeneral` asks for the fingerprint and the
 * face version of a message, and reads the stored biometry setting only if their bodies differ.
 */
import { numberParameter, parameter, parsedParameter, type StringConstants } from '@/core/store';

/**
 * A missing field and an empty string look the same in `ModalGeneral`: it shows no heading for an
 * empty title and leaves an empty body out of the text.
 */
export interface MessageTexts {
  /**
   * A `headerIcon` passed by the screen is shown instead of this title.
   */
  title?: string;
  /**
   * Not shown if the screen passes `children`, unless it also sets `isModalBiometrics`, which
   * keeps this text above them.
   */
  body?: string;
}

/** Where the body is missing, the screen usually passes its own content. */
export function messages(stringConstants: StringConstants, fingerprint: boolean) {
  // Reads only the constants passed in. A missing or null value becomes "", while an empty string
  // stays empty. `parameter` behaves differently: if `MSG_MV100_1` is "", it supplies the built-in
  // text. Use it where a blank value must not reach the member.
  const text = (name: string) => String(stringConstants[name] ?? '');
  // Needed only for the body of `no_resultados_atenciones`, where it stands between two texts: 12
  // gives "en los últimos 12 meses."
  const months = numberParameter('CANTIDAD_MESES_FILTRO', stringConstants);
  // Chooses the name first and then reads that one constant, so a missing face text gives "" and
  // not the fingerprint text. `ModalGeneral` compares only the bodies of the two versions. An
  // entry that varies its title must therefore vary its body too, or the face title is not used.
  const byBiometry = (ofFinger: string, ofFace: string) => text(fingerprint ? ofFinger : ofFace);

  // The keys are the codes that screens pass, and they are case-sensitive, as in
  // `codigo_Invalido`. `satisfies` checks the shape of each entry but keeps the literal keys,
  // which a `Record<string, MessageTexts>` return type would lose. Where one text can replace
  // another, as in `no_medical_condition_no_title`, `||` is used because `text` returns "" for a
  // missing constant, which `??` would accept. In `contrasena_erronea` the body is one field of a
  // JSON constant, and the built-in text is used if the JSON is incomplete or lacks that field.
  return {
    identity_no_verify: {
      title: text('MSG_TITLE_IDENTITY_NO_VERIFY'),
      body: byBiometry('MSG_BODY_IDENTITY_NO_VERIFY', 'MSG_BODY_IDENTITY_NO_VERIFY_FACIAL'),
    },
    successfull_activation: {
      title: text('MSG_TITLE_CONFIRMATION_SUCCESS'),
      body: byBiometry('MSG_CONFIRMATION_SUCCESS', 'MSG_CONFIRMATION_SUCCESS_FACE_ID'),
    },
    verify_identity: {
      title: text('MSG_TITLE_VALIDATE_IDENTITY'),
      body: [
        byBiometry('MSG_VALIDATE_IDENTITY', 'MSG_VALIDATE_IDENTITY_FACE_ID'),
        text('MSG_VALIDATE_IDENTITY_TERMS'),
      ].join('\n\n'),
    },
    device_registered: { title: text('MSG_TITLE_DEVICE_REGISTER'), body: text('MSG_DEVICE_REGISTER') },
    activation_canceled: { title: text('MSG_TITLE_ACTIVATE_CANCEL'), body: text('MSG_ACTIVE_CANCEL') },
    remove_device: { title: text('MSG_TITLE_REMOVE_DEVICE'), body: text('MSG_REMOVE_DEVICE') },
    remove_device_successfully: { title: text('MSG_TITLE_REMOVE_DEVICE_SUCCESSFULLY') },
    add_device: { title: text('MSG_TITLE_ADD_DEVICE'), body: text('MSG_ADD_DEVICE') },
    security_code_modal: { title: text('MSG_TITLE_SECURITY_CODE_MODAL'), body: text('MSG_SECURITY_CODE_MODAL') },
    no_allow_location: { title: text('MSG_TITLE_NO_COULD_REGISTER'), body: text('MSG_HAVE_NO_COULD_REGISTER') },
    dispositivo_rechazado: { body: 'No pudimos registrar este dispositivo. Puedes ingresar sin registrarlo.' },
    no_activar_ingreso_huella: {
      title: byBiometry('MSG_TITLE_CONFIRMATION_BIOMETRIC', 'MSG_TITLE_CONFIRMATION_BIOMETRIC_FACEID'),
      body: byBiometry('MSG_CONFIRMATION_BIOMETRIC', 'MSG_CONFIRMATION_BIOMETRIC_FACEID'),
    },
    modal_registro_dispositivo: {
      title: text('MSG_TITLE_VALIDATE_REGISTER_DEVICE'),
      body: text('MSG_VALIDATE_DEVICE_SURE'),
    },
    login_inputs_required: { body: byBiometry('BIOMETRY_LOGIN_MESSAGE', 'MSG_NOTIFY_BIOMETRIC_FACE_ID') },
    no_internet_connection: {
      title: text('MSG_NO_INTERNET_CONNECTION_TITLE'),
      body: text('MSG_NO_INTERNET_CONNECTION_BODY'),
    },
    terminos: { title: text('MSG_TERMINOS_TITLE') },
    error_interno: { title: text('MSG_SERVICE_ERROR_TITLE'), body: text('MSG_SERVICE_ERROR_BODY') },
    error_renovacion: { body: text('MSG_MODAL_ERROR_RENOVACION') },
    datos_incorrectos: {
      title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE'),
      body: text('MSG_ERROR_USER_NO_EXIST_CODE'),
    },
    no_registrado: { title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE'), body: text('MSG_ERROR_USER_NO_EXIST_CODE') },
    error_sin_contrato_eps: { title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE') },
    permiso_denegado: { title: text('MSG_NO_ACCESS_TITLE') },
    constrato_no_autorizado: {
      title: text('MSG_CONTRATO_NO_AUTORIZADO_TITLE'),
      body: text('MSG_CONTRATO_NO_AUTORIZADO'),
    },
    contrasena_erronea: {
      title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE'),
      body: parsedParameter('MSG_VALIDATE_REQUIRED_FIELD', stringConstants).confirm_password,
    },
    codigo_expirado: { title: text('MSG_ERROR_EXPIRED_CODE_TITLE'), body: text('MSG_ERROR_EXPIRED_CODE') },
    codigo_Invalido: { title: text('MSG_ERROR_INVALID_CODE_TITLE'), body: text('MSG_ERROR_INVALID_CODE') },
    contrasena_codigo_seguridad_error: {
      title: text('MSG_ERROR_PASSWORD_SECURITY_CODE_TITLE'),
      body: text('MSG_ERROR_PASSWORD_SECURITY_CODE'),
    },
    msgContrasenaIgualAAnterior: {
      title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE'),
      body: text('MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY'),
    },
    msgPasswordSameAdove: { title: text('MSG_AVISO_TITLE'), body: text('MSG_SAME_PASS_ADOVE') },
    msgErrorDataLogin: {
      title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE'),
      body: text('MSG_SERVICE_ERROR_DATA_LOGIN_BODY'),
    },
    msgServiceErrorSinContratoEps: { title: text('MSG_SERVICE_ERROR_DATA_LOGIN_TITLE') },
    msgUsuarioRegistrado: { title: text('USER_ALREADY_REGISTERED'), body: text('MSG_USER_EXISTS') },
    msgConfirmacionCodigo: { title: text('MSG_CHECK_CODE_TITLE'), body: text('MSG_CHECK_CODE_BODY') },
    verificationModalCode: { title: text('MSG_TITLE_SECURITY_CODE_MODAL'), body: text('MSG_CHECK_CODE_BODY') },
    msgContratoInactivo: { title: text('MSG_NO_ACTIVE_USER') },
    llamarTrabenza: { title: 'Para tener en cuenta' },
    fortalezaContrasena: { title: text('MSG_FORTALEZA_CONT_TITLE') },
    inactivity: { title: text('TITTLE_SESSION'), body: text('MSG_SESSION_INACTIVIDAD') },
    cert_tributario: { title: text('MSG_SERVICE_ERROR_TITLE') },
    cert_tributario_no_title: {},
    sin_autorización_de_acceso: { title: text('MSG_NO_ACCESS_AUTHORIZATION_TITLE') },
    acceso_restringido_no_beneficiario: { title: text('MSG_NO_BENEFICIARIO_TITLE') },
    suspendido_mora_beneficiario: { title: text('MSG_SUSPENDED_MORA_BENEFICIARIO_TITLE') },
    suspendido_mora_titular: { title: text('MSG_SUSPENDED_MORA_TITULAR_TITLE') },
    suspendido_not_mora: { title: text('MSG_SUSPENDED_NOT_MORA_TITLE') },
    envio_incidencia: { title: text('MSG_SPACE_NAME_TITLE'), body: text('MSG_ENVIO_INCIDENCIA') },
    cambio_exitoso_foto: { title: text('CAMBIO_EXITOSO'), body: text('ACTUALIZACION_FOTO') },
    formato_no_permitido: { title: text('MSG_SPACE_NAME_TITLE'), body: text('MSG_NOT_ALLOWED_FORMAT') },
    nombre_muy_largo: { title: text('MSG_SPACE_NAME_TITLE'), body: text('MSG_SPACE_NAME') },
    error_cargar_archivo: { title: text('MSG_UPLOAD_FILE_ERROR_TITLE'), body: text('MSG_UPLOAD_FILE_ERROR_BODY') },
    achivo_muy_grande: { title: text('MSG_SPACE_NAME_TITLE'), body: text('MSG_FILE_SIZE_ERROR') },
    error_carnet: {
      title: text('MSG_SERVICE_ERROR_TITLE'),
      body: parameter('MSG_MI_CARNET_MODAL_ERROR_DOC', stringConstants),
    },
    error_download_carnet: {
      title: text('MSG_SERVICE_ERROR_TITLE'),
      body: text('MSG_MI_CARNET_MODAL_DESCARGA_FALLIDA'),
    },
    error_mv005: { title: 'ERROR', body: text('MSG_ERROR_MV005') },
    error_mv071: { title: 'ERROR', body: text('MSG_ERROR_MV071') },
    error_mv044: { title: 'ERROR', body: text('MSG_ERROR_MV044') },
    error_mv045: { title: 'ERROR', body: text('MSG_ERROR_MV045') },
    mail_sent: { title: 'CORREO ENVIADO', body: 'Tu documento se ha enviado correctamente' },
    no_medical_condition_no_title: {
      body: text('TEXTO_CONDICION_MEDICA_DE_RIESGO_NO_BD') || text('MSG_NO_RESULTADOS_BODY'),
    },
    no_resultados: { title: text('MSG_NO_RESULTADOS_TITLE'), body: text('MSG_VALIDACION_CONSULTA_AUTORIZACIONES') },
    no_resultados_centros_medicos: { title: text('MSG_NO_RESULTADOS_TITLE'), body: text('MSG_NO_RESULTADOS_BODY') },
    no_resultados_renovaciones: {
      title: text('MSG_NO_RESULTADOS_TITLE'),
      body: text('MSG_VALIDACION_RENOVAR_AUTORIZACIONES_MODAL'),
    },
    no_resultados_services: { title: text('MSG_NO_RESULTADOS_TITLE'), body: text('MSG_NO_SERVICIOS_BODY') },
    permiso_denegado_directorio: { title: text('MSG_NO_ACCESS_TITLE') },
    envio_correcto_incidencia: { title: text('MSG_ENVIO_CORRECTO_TITLE'), body: text('MSG_ENVIO_CORRECTO_BODY') },
    cambio_fallido: { title: text('MSG_DATA_CHANGE_ERROR_TITLE'), body: text('MSG_DATA_CHANGE_ERROR_BODY') },
    solicitud_sin_respuesta: { body: 'No recibimos respuesta. Es posible que tu solicitud ya haya sido radicada.' },
    cambio_sin_respuesta: { body: 'No recibimos respuesta. Es posible que el cambio ya se haya realizado.' },
    cambio_exitoso: {
      title: text('MSG_CAMBIO_DATOS_EXITOSO_TITLE'),
      body: text('MSG_CAMBIO_DATOS_EXITOSO_BASICA_BODY'),
    },
    cambio_contrasena_erronea: {
      title: text('MSG_ERROR_DATA_PASSWORD_TITLE'),
      body: text('MSG_ERROR_DATA_PASSWORD_EDITAR_PASSWORD_BODY'),
    },
    cambio_contrasena_exitoso: {
      title: text('MSG_CAMBIO_CONTRASENA_EXITOSO_TITLE'),
      body: text('MSG_CAMBIO_CONTRASENA_EXITOSO_BODY'),
    },
    cambio_de_datos_contacto_exitoso: {
      title: text('MSG_CAMBIO_DATOS_EXITOSO_TITLE'),
      body: text('MSG_CAMBIO_DATOS_EXITOSO_CONTACTO_BODY'),
    },
    modal_eliminar_cuenta: {
      title: text('TEXT_MODAL_ELIMINAR_CUENTA'),
      body: text('TEXT_MODAL_ELIMINAR_CUENTA_MENSAJE'),
    },
    modal_eliminar_confirmar_cuenta: { body: text('TEXT_MODAL_CONFIRMAR_ELIMINAR_CUENTA') },
    confirmar_premiun_solicitud: { body: text('MSG_CONFIR_PREMIUM_EPS') },
    periodos_mora_no_info: { body: text('MSG_CONSULTA_PERIODO_MORA_NO_INFO') },
    no_laboratorios: { body: text('MSG_RES_MEDIC_NO_ENCONTRADOS') },
    no_resultados_covid: { title: text('MSG_NO_RESULTADOS_COVID_TITLE'), body: text('MSG_NO_RESULTADOS_COVID_BODY') },
    no_resultados_atenciones: {
      title: text('MSG_NO_ATENCIONES_TITLE'),
      body: `${parameter('MSG_MV100_1', stringConstants)} ${months} ${text('MSG_MV100_2')}`,
    },
    no_ordenes_medicas: { title: text('MSG_NO_ORDENES_MEDICAS_TITLE'), body: text('MSG_NO_ORDENES_MEDICAS') },
    error_informacion: { title: text('MSG_ERROR_INFORMACION_TITLE'), body: text('MSG_ERROR_INFORMACION') },
    error_descarga: { title: text('MSG_ERROR_DESCARGA_TITLE'), body: text('MSG_ERROR_DESCARGA') },
    error_abrir_pdf: { title: text('MSG_ERROR_ABRIR_PDF_TITLE'), body: text('MSG_ERROR_ABRIR_PDF') },
    cambio_obligatorio_clave: { body: text('MSG_CAMBIO_CLAVE_OB') },
    opcion_citas_no_habilitada: { title: text('MSG_AVISO_TITLE'), body: text('MSG_OPCION_CITAS_NO_HABILITADA') },
    changes_password_expired: { title: text('MSG_PASSWORD_EXPIRED_TITLE'), body: text('MSG_PASSWORD_EXPIRED') },
    block_count_attempts: { title: text('MSG_COUNT_BLOCK_TITLE'), body: text('MSG_COUNT_BLOCK') },
    changes_password_expired_soon: {
      title: text('MSG_TITLE_PASSWORD_WILL_EXPIRE_SOON'),
      body: text('MSG_PASSWORD_WILL_EXPIRE_SOON'),
    },
    email_certificate_afiliate: { title: text('MSG_TITLE_EMAIL_CETIFICATE_AFILIATE') },
    too_many_attempts_try_again: { title: text('MSG_TITLE_READING_ERROR'), body: text('BODY_MODAL_TOO_MANY_ATTEMPTS') },
    lockout_permanent: { title: text('MSG_TITLE_READING_ERROR'), body: text('MSG_LOCKOUT_PERMANENT') },
    biometry_auth_failed: { title: text('MSG_TITLE_READING_ERROR'), body: text('MSG_READING_ERROR') },
    no_registered_login: { body: text('MSG_NO_REGISTERED_LOGIN') },
  } satisfies Record<string, MessageTexts>;
}

/**
 * Adding an entry to `messages` allows its code here, and removing or renaming one makes the
 * screens that still pass the old literal fail to compile.
 */
export type ModalMessageCode = keyof ReturnType<typeof messages>;

/** `fingerprint` is false if the phone recognizes faces instead. */
export function messagesForModal(stringConstants: StringConstants, code: string, fingerprint = true): MessageTexts {
  // The wider type allows a lookup with any string, since `code` is not limited to
  // `ModalMessageCode` here.
  const all: Record<string, MessageTexts> = messages(stringConstants, fingerprint);
  // `Object.hasOwn` ignores inherited names: with a plain lookup, "toString" would return a
  // function instead of texts. A code with the wrong case, such as "error_Interno", is unknown too
  // and gets the `no_registrado` texts, so that entry must stay in the table. An empty code would
  // also end there, which is why `ModalGeneral` does not call this function for "".
  return Object.hasOwn(all, code) ? all[code]! : all.no_registrado!;
}
