import { preproductionPaths } from '@/core/environment';

/**
 * Production builds get these parameters from the insurer's services. If one is missing there, the value here is used.
 */
export const remoteParameterFallbacks = {
  URL_CONDICION_MEDICA: preproductionPaths.URL_CONDICION_MEDICA,
  MSG_PASSWORD_REMEMBER: 'Recuerda que tu contraseña debe:',
  MSG_PASSWORD_RECOMMENDATIONS: JSON.stringify([
    'No uses combinaciones de meses y años.',
    'No uses palabras de fácil recordación.',
    'No uses nombres y apellidos.',
    'No realices combinaciones de los anteriores items.',
    'La contraseña debe cambiarse cada 6 meses (180 días)',
  ]),
  MSG_MAIL_REQUERIDO:
    'Para poder continuar con el proceso, te invitamos a actualizar el correo electrónico en la sección de Mis datos.',
};
