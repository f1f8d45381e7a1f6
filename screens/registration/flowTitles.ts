import type { CodeDeliveryParams } from '@/app/session';

/** The title over the screens of the one-time code, by what the member is about to do. */
export const flowTitles: Record<CodeDeliveryParams['metodo'], string> = {
  Registro: 'Registro',
  OlvidarContrasena: 'Olvidé mi contraseña',
  Login: 'Iniciar sesión',
};
