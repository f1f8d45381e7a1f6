import type { CodeDeliveryParams } from '@/app/session';

/** The header titles of the screens that send and ask for the one-time code. */
export const flowTitles: Record<CodeDeliveryParams['metodo'], string> = {
  Registro: 'Registro',
  OlvidarContrasena: 'Olvidé mi contraseña',
  Login: 'Iniciar sesión',
};
