/*
 * Steps that tests share for signing in and out. Each ends by waiting for a screen or text, so the
 * next step does not start too early.
 */
import type { Phone } from './native/phone';

export const PASSWORD = 'Clave*Segura1';

/**
 * Needs the screen with "SALTAR", which a phone that has already passed it may not show;
 * `signInAsNew` starts at the form instead.
 */
export async function signIn(phone: Phone, documentNumber = '1020304050') {
  await phone.press('SALTAR');
  await signInAsNew(phone, documentNumber);
}

/** Signs in as a member who has not used this phone before, and registers the phone. */
export async function signInAsNew(phone: Phone, documentNumber: string) {
  await phone.type('Número de documento', documentNumber);
  await phone.type('Contraseña', PASSWORD);
  await phone.press('INICIAR SESIÓN');

  await phone.at('SeleccionarEnvioCodigo');
  await phone.press('CONTINUAR');
  await phone.press('Aceptar Términos y Condiciones');
  await phone.press('SI');
  await phone.type('Código de confirmación', '123456');
  await phone.press('INICIAR SESIÓN');
  await phone.until('Dispositivo registrado');
  await phone.press('CERRAR');
  await phone.at('Home');
}

export async function signOut(phone: Phone) {
  await phone.press('Abrir menú');
  await phone.press('Cerrar sesión');
  await phone.until(/^Hola, /);
}
