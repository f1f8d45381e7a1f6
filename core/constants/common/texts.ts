/**
 * Holds fixed Spanish texts for dialogs and screens, which reach the screens through the constants
 * object they are spread into. Many dialogs are split between groups: `MSG_SERVICE_ERROR_TITLE` is
 * here and its body is in `messages`, while `MSG_ONBOARDING5_TITLE` has its body in `screens`, so
 * a rewording should look at both halves. `MSG_MV100_1` stops mid-sentence and `MSG_MV100_2` in
 * `messages` ends it with "meses.", leaving room for a number between them; neither half supplies
 * the spaces around it. Figures such as 5 attempts, 5 minutes and 3 earlier passwords are plain
 * text, so they do not follow a changed rule.
 */
export const texts = {
  // Results of sign-in and registration
  MSG_SERVICE_ERROR_DATA_LOGIN_TITLE: 'Datos Incorrectos',
  MSG_SERVICE_ERROR_DATA_LOGIN_BODY: 'Tus datos no coinciden con nuestros registros. Verifica e inténtalo de nuevo.',
  USER_ALREADY_REGISTERED: 'Usuario registrado',
  MSG_USER_EXISTS: 'Los datos ingresados ya se encuentran registrados. Ingresa con tu usuario y contraseña.',
  MSG_ERROR_INVALID_CODE: 'El código ingresado no es válido. Verifica e inténtalo de nuevo.',

  // Session, password and account
  TITTLE_SESSION: 'Inicia Sesión',
  MSG_COUNT_BLOCK_TITLE: 'Cuenta bloqueada',
  MSG_COUNT_BLOCK:
    'Has ingresado tus datos 5 veces de manera incorrecta. Por condiciones de seguridad hemos bloqueado tu cuenta. Te invitamos a iniciar sesión nuevamente en 5 minutos , si no recuerdas tu contraseña la prodrás restaurar en la opción Olvidé mi contraseña.',
  MSG_PASSWORD_EXPIRED_TITLE: 'Contraseña vencida',
  MSG_PASSWORD_EXPIRED:
    'Lo sentimos, tu contraseña se encuentra vencida. Para reestrablecerla ingresa a la opción Olvidé mi contraseña.',
  MSG_SAME_PASS_ADOVE: 'La contraseña debe ser distinta a las 3 registradas anteriormente.',
  MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY: 'Tu nueva contraseña no puede ser igual a la anterior. Vuelve a intentarlo.',
  MSG_CAMBIO_CONTRASENA_EXITOSO_TITLE: 'Cambio exitoso de contraseña',

  // Secure devices
  LOCATION_UNDEFINED: 'Ubicación, no definida',

  // General errors and connection
  MSG_SERVICE_ERROR_TITLE: 'Error Interno',
  MSG_NO_INTERNET_CONNECTION_TITLE: 'El dispositivo no tiene conexión a internet',
  MSG_NO_INTERNET_CONNECTION_BODY: 'No hay conexión a Internet. Verifica tu conexión de datos y vuelve a intentarlo.',
  MSG_NO_ACCESS_TITLE: 'Acceso Restringido',
  MSG_NO_RESULTADOS_TITLE: 'No hay resultados',
  MSG_NO_RESULTADOS_BODY: 'No hay resultados disponibles para la búsqueda solicitada',

  // Files, photos and reports
  MSG_SPACE_NAME_TITLE: 'Error',
  MSG_ENVIO_INCIDENCIA: 'Lo sentimos, estamos presentando inconvenientes. Inténtalo más tarde.',
  CAMBIO_EXITOSO: 'Cambio de foto exitoso.',
  ACTUALIZACION_FOTO: 'Foto actualizada correctamente',
  MSG_ENVIO_CORRECTO_TITLE: 'Envío correcto',

  // Medical visits, directory and maps
  MSG_MV100_1: 'El usuario no tiene atenciones relacionadas en los últimos',
  MSG_ERROR_UBICACION_TITLE: 'Error Ubicación',

  // Onboarding
  MSG_ONBOARDING1_BODY:
    'Diseñamos una mejor experiencia para que utilices nuestros servicios de forma fácil y sencilla.',
  MSG_ONBOARDING1_TITLE: 'Bienvenido',
  MSG_ONBOARDING3_BODY: 'Navega fácilmente todas las opciones que te ofrece la aplicación.',
  MSG_ONBOARDING3_TITLE: 'Menú',
  MSG_ONBOARDING4_BODY: 'Ingresa rápidamente a tus servicios habituales, como citas y directorio médico.',
  MSG_ONBOARDING4_TITLE: 'Acceso rápido',
  MSG_ONBOARDING5_TITLE: 'Mi administración',
};
