/*
 * Titles by `metodo`; `Record` turns a missing one into a type error.
 */
import type { CodeDeliveryParams } from '@/app/session';

export const flowTitles: Record<CodeDeliveryParams['metodo'], string> = {
  Registro: 'Registro',
  OlvidarContrasena: 'Olvidé mi contraseña',
  Login: 'Iniciar sesión',
};
