import { settings } from '@/core/environment';

export const accessTexts = {
  // Sign-in forms
  BTN_LABEL_LOGIN: 'INICIAR SESIÓN',
  BTN_LABEL_INACTIVITY: 'INICIAR SESIÓN',
  BTN_LABEL_FORGOT_PASSWORD: 'Olvidé mi contraseña',
  BTN_LABEL_CHANGE_ACCOUNT: 'Cambiar de cuenta',
  TYPE_BIOMETRICS_FINGER_PRINT: 'Ingresar con huella',
  TYPE_BIOMETRICS_FACE_ID: 'Ingresar con reconocimiento facial',
  MSG_ALERT_ACTIVE_BIOMETRIC:
    'El ingreso con huella esta habilitado, si deseas ingresar con contraseña puedes desmarcar esta opción.',
  MSG_ALERT_ACTIVE_BIOMETRIC_FACE_ID:
    'El ingreso con reconocimiento facial esta habilitado, si deseas ingresar con contraseña puedes desmarcar esta opción.',
  BIOMETRY_LOGIN_MESSAGE:
    'Para activar el ingreso con tu huella, debes ingresar con tus datos de acceso: tipo de documento, número de documento y contraseña.',
  MSG_NOTIFY_BIOMETRIC_FACE_ID:
    'Para activar el ingreso con reconocimiento facial, debes ingresar con tus datos de acceso: tipo de documento, número de documento y contraseña.',
  MSG_ACEPT_TERMS_CONDITIONS: 'Aceptar Términos y Condiciones',

  // Results of sign-in and registration
  MSG_ERROR_USER_NO_EXIST_CODE: `Los datos no coinciden con nuestros registros, comunicate con nuestra línea de atención (Ícono para llamar al ${settings.PHONE_BOGOTA})`,
  MSG_NO_REGISTERED_LOGIN:
    'Parece que todavía no estás registrado en nuestra app. Completa tu registro ahora para empezar a disfrutar de todos los servicios que tenemos para ti.',
  MSG_NO_ACTIVE_USER: 'Usuario no activo',
  MSG_NO_ACTIVE_CONTRACT_BODY: `Lo sentimos, en este momento tu contrato no se encuentra activo. Si deseas tener mayor información comunícate con nuestra línea de atención  ${settings.PHONE_LOCAL}.`,
  MSG_ACEPTO_POLITICAS_PROTECCION_DATOS: 'Acepto Políticas Protección Datos',

  // One-time codes
  MSG_TITLE_SECURITY_CODE_MODAL: 'Código de seguridad',
  MSG_SECURITY_CODE_MODAL:
    'Selecciona el %número de celular% o %correo electrónico% donde deseas recibir el código de confirmación.',
  MSG_BUTTON_CANCEL_SECURITY_CODE_MODAL_BIOMETRICS: 'CANCELAR',
  MSG_BUTTON_SEND_SECURITY_CODE_MODAL_BIOMETRICS: 'ENVIAR',
  MSG_NO_RECEICE_CODE_CONFIRMATION: 'No recibí el código de confirmación',

  // Biometric sign-in
  MSG_TITLE_VALIDATE_IDENTITY: '¡Verifica tu identidad!',
  MSG_VALIDATE_IDENTITY:
    'Cualquier huella registrada en este celular podrá ser usada para ingresar a tu cuenta EPS Arvelia desde este dispositivo.',
  MSG_VALIDATE_IDENTITY_FACE_ID:
    'Cualquier rostro registrado en este celular podrá ser usado para ingresar a tu cuenta EPS Arvelia desde este dispositivo.',
  MSG_VALIDATE_IDENTITY_TERMS: 'Ten en cuenta la sección de datos biométricos en los Términos y Condiciones.',
  MSG_BUTTON_ALLOW_VERIFY_IDENTITY_BIOMETRICS: 'PERMITIR',
  MSG_BUTTON_DENY_VERIFY_IDENTITY_BIOMETRICS: 'CANCELAR',
  MSG_TITLE_CONFIRMATION_SUCCESS: '¡Activación exitosa!',
  MSG_CONFIRMATION_SUCCESS:
    'Los datos de tu cuenta se han guardado. Podrás utilizar tu huella para iniciar sesión en este dispositivo de aquí en adelante.',
  MSG_CONFIRMATION_SUCCESS_FACE_ID:
    'Los datos de tu cuenta se han guardado. Podrás utilizar tu reconocimiento facial para iniciar sesión en este dispositivo de aquí en adelante.',
  MSG_TITLE_ACTIVATE_CANCEL: 'Activación cancelada',
  MSG_ACTIVE_CANCEL: 'Los datos de tu cuenta no fueron guardados.',
  MSG_TITLE_IDENTITY_NO_VERIFY: 'Identidad no verificada',
  MSG_BODY_IDENTITY_NO_VERIFY: 'No se pudo completar la configuración de tu huella, vuelve a intentarlo.',
  MSG_BODY_IDENTITY_NO_VERIFY_FACIAL:
    'No se pudo completar la configuración de tu reconocimiento facial, vuelve a intentarlo.',
  MSG_TITLE_CONFIRMATION_BIOMETRIC: 'No podrás activar el ingreso con huella',
  MSG_TITLE_CONFIRMATION_BIOMETRIC_FACEID: 'No podrás activar el ingreso con reconocimiento facial',
  MSG_CONFIRMATION_BIOMETRIC: 'Para activar el ingreso con huella, debes registrar este dispositivo como seguro.',
  MSG_CONFIRMATION_BIOMETRIC_FACEID:
    'Para activar el ingreso con reconocimiento facial, debes registrar este dispositivo como seguro.',
  BUTTON_DENY_MODAL_NO_ACTIVAR_INGRESO_HUELLA: 'NO REGISTRAR',
  BUTTON_CONFIRM_MODAL_NO_ACTIVAR_INGRESO_HUELLA: 'SI, REGISTRAR',
  MSG_TITLE_READING_ERROR: 'Error de lectura',
  MSG_READING_ERROR: 'No se puede verificar tu identidad. Ingresa con tu contraseña.',
  BODY_MODAL_TOO_MANY_ATTEMPTS:
    'No se puede verificar tu identidad. Inténtalo de nuevo en 30 segundos o ingresa con tu contraseña.',
  MSG_LOCKOUT_PERMANENT: 'Demasiados intentos fallidos, no se puede verificar tu identidad.',
  MSG_FAILED_PUT_BIOMETRICS_SECONDS: 'Vuelve a intentarlo en 30 seg',
  MSG_RETRY_SECONDS_DEFAULT: 'Vuelve a intentarlo',
  MSG_BUTTON_TOO_MANY_ATTEMPTS_BIOMETRICS: 'INGRESA CON CONTRASEÑA',
  MSG_BUTTON_ENTER_WITH_PASSWORD_MODAL_BIOMETRICS: 'INGRESA CON CONTRASEÑA',
  MSG_BUTTON_DEFAULT_ACTIVATION_CANCELED_BIOMETRICS: 'CONTINUAR',
  MSG_BUTTON_DEFAULT_ACTIVATION_SUCCESSFULL_BIOMETRICS: 'CONTINUAR',

  // Secure devices
  MSG_TITLE_VALIDATE_REGISTER_DEVICE: '¿Registrar dispositivo seguro?',
  MSG_VALIDATE_DEVICE_SURE:
    'Te permitirá iniciar sesión sin pedirte el código de seguridad desde este dispositivo. Administra tus dispositivos seguros desde tu cuenta.',
  MSG_REMINDER_DEVICE: 'No volver a preguntar en este dispositivo',
  MSG_BUTTON_ALLOW_REGISTER_DEVICE_SECURE_BIOMETRICS: 'SI',
  MSG_BUTTON_DENY_REGISTER_DEVICE_SECURE_BIOMETRICS: 'NO',
  MSG_TITLE_DEVICE_REGISTER: 'Dispositivo registrado',
  MSG_DEVICE_REGISTER: 'Recuerda que desde tu cuenta puedes agregar o eliminar tus dispositivos seguros.',
  MSG_TITLE_NO_COULD_REGISTER: 'No se puede registrar',
  MSG_HAVE_NO_COULD_REGISTER: 'Para registrar el dispositivo como seguro se requiere acceder a la ubicación.',
  BUTTON_PERMITIR_NO_ALLOW_LOCATION_MODAL: 'NO PERMITIR',
  BUTTON_NO_PERMITIR_NO_ALLOW_LOCATION_MODAL: 'PERMITIR',
  MSG_TITLE_ADD_DEVICE: '¿Registrar este dispositivo como seguro?',
  MSG_ADD_DEVICE:
    'Al registrar este dispositivo como seguro te permitirá ingresar a tu cuenta EPS Arvelia sin pedirte el código de seguridad cada vez que inicies sesión.',
  MSG_TITLE_REMOVE_DEVICE: '¿Deseas eliminar el dispositivo?',
  MSG_REMOVE_DEVICE:
    'Al eliminar el dispositivo deberás ingresar a tu cuenta con tu contraseña. Si deseas agregar el dispositivo como seguro de nuevo debes realizar la asociación de datos biométricos nuevamente.',
  BTN_LABEL_CANCEL_REMOVE_DEVICE: 'CANCELAR',
  BTN_LABEL_ACCEPT_REMOVE_DEVICE: 'ACEPTAR',
  MSG_TITLE_REMOVE_DEVICE_SUCCESSFULLY: 'Dispositivo eliminado con éxito',
  MSG_REMOVE_DEVICE_SUCCESSFULLY_BODY1: 'El dispositivo',
  MSG_REMOVE_DEVICE_SUCCESSFULLY_BODY2: 'ha sido eliminado exitosamente',
  LABEL_SIDEBAR_SECURE_DEVICES: 'Mis dispositivos seguros',
  TITLE_MY_SECURE_DEVICES: 'Mis Dispositivos Seguros',
  LABEL_PLATFORM_DEVICE_SECURE: 'Plataforma:',
  LABEL_FIRST_ACCESS_DEVICE_SECURE: 'Primer acceso:',
  LABEL_LAST_UPDATE_DEVICE_SECURE: 'Última actualización:',
  LABEL_IP_DEVICE_SECURE: 'Dirección IP:',
  MSG_BUTTON_DELETE_REGISTER_DEVICE: 'ELIMINAR DISPOSITIVO',
  MSG_BUTTON_DEFAULT_DEVICE_REGISTERED_BIOMETRICS: 'CONTINUAR',
  MSG_BUTTON_ADD_REGISTER_DEVICE: 'AGREGAR ESTE DISPOSITIVO',

  // Session, password and account
  MSG_SESSION_INACTIVIDAD: 'Tu sesión se ha cerrado por inactividad, puedes ingresar de nuevo',
  MSG_TITLE_PASSWORD_WILL_EXPIRE_SOON: '¡Advertencia! Tu contraseña está próxima a expirar',
  MSG_PASSWORD_WILL_EXPIRE_SOON:
    'Tu contraseña para iniciar sesión expirará en {1} día(s). Por favor, cambia tu contraseña y evita el bloqueo de tu cuenta. Recuerda que por tu seguridad la contraseña debe ser cambiada cada 6 meses.',
  MSG_CAMBIO_CONTRASENA_EXITOSO_BODY: 'Tu contraseña ha sido cambiada exitosamente',
  LABEL_DELETE_ACCOUNT: 'Eliminar cuenta',
  LABEL_CANCEL_MODAL_DELETE_ACCOUNT: 'Cancelar',
  LABEL_SEND_MODAL_DELETE_ACCOUNT: 'Eliminar',
};
