/*
 * Runs the reporting from event code to analytics call against a mocked analytics package and the
 * AsyncStorage module. Before each test the clock is fixed and the storage is refilled with an
 * identity document and a person's record, so dates, ages and user IDs are predictable. The tests
 * then compare the exact names and parameters that were logged, or check that nothing was.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { logAnalyticsEvent } from '@/platform/analytics';

import { EVENTOS_FIREBASE, FirebaseEventLogger, ReportEvent } from '.';

jest.mock('@/platform/analytics', () => ({ logAnalyticsEvent: jest.fn() }));

const logged = jest.mocked(logAnalyticsEvent);
const address = (tipoDireccion: string, descDeptoDir: string, descCiudadDir: string) => ({
  tipoDireccion, descDeptoDir, descCiudadDir,
});
/**
 * Two home addresses and a later work address show that the last home address is used, not the
 * first one or the last entry.
 */
const person = {
  personaNatural: {
    datosBasicos: { fechaNacimiento: '1980-01-01', genero: 'F' },
    datosContacto: [
      address('RESIDENCIAL', 'VALLE', 'CALI'),
      address('RESIDENCIAL', 'BOGOTA', 'BOGOTA D.C.'),
      address('LABORAL', 'META', 'ACACIAS'),
    ],
  },
};
const fecha = '02/01/2027 03:04:05';
/**
 * The stored type CC and number 123 combine to cc123.
 */
const user = { idUsuario: 'cc123', fecha };
/**
 * Born on 1 January 1980, the person is 47 on the fixed date, 2 January 2027.
 */
const profile = { edad: 47, genero: 'F', departamento: 'BOGOTA', ciudad: 'BOGOTA D.C.', zona: 'privada' };

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 2, 3, 4, 5) });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  // A reset also removes the throwing implementation that one test installs; clearing would only
  // forget the calls.
  logged.mockReset();
  await AsyncStorage.clear();
  await AsyncStorage.multiSet([['tipoDocumento', 'CC'], ['identificacion', '123'], ['persona', JSON.stringify(person)]]);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [1, {}, 'usuario_autenticado', { ...user, ...profile }],
  [2, person, 'ingreso_certificado_afiliacion_eps', { ...user, ...profile }],
  [11, { celular: '300' }, 'solicitud_contactar_asesor', { ...user, celular: '300' }],
  [13, {}, 'ingreso_olvide_mi_contrasena', { fecha, zona: 'pública' }],
  [20, {}, 'ingreso_a_terminos_y_condiciones', { ...user, ...profile }],
  [22, {}, 'ingreso_a_terminos_y_condiciones', { fecha, zona: 'pública' }],
  [56, { No_atencion: 1, ordenSeleccionada: 'a', estado: 'b' }, 'descarga_de_orden_medica', { ...user, ...profile, No_atencion: 1, ordenSeleccionada: 'a' }],
  [61, {}, 'aceptacion_tyc_plan_premium', { ...user, ...profile }],
])('code %i with %p sends the event %s', async (code, extra, name, params) => {
  await ReportEvent.reportarFirebase(code, extra);
  expect(logged.mock.calls).toEqual([[name, params]]);
});

test('each code from 1 to 61 sends an event, and other codes send none', async () => {
  // Codes 0 and 62 lie just outside the range and must send nothing, which leaves 61 events.
  for (let code = 0; code <= 62; code++) {
    // Without this, code 3 would be suppressed by the flag that code 2 has just set.
    await AsyncStorage.removeItem('usuario_ingresa_a_certificados');
    await ReportEvent.reportarFirebase(code, person);
  }
  expect(logged).toHaveBeenCalledTimes(61);
  // Cut to 40 characters like the names that are sent, so the next check finds two events that
  // would become the same after cutting.
  const known = Object.values(EVENTOS_FIREBASE).map(({ NOMBRE }) => NOMBRE.slice(0, 40));
  expect(new Set(known).size).toBe(known.length);
  expect(known).toEqual(expect.arrayContaining(logged.mock.calls.map(([name]) => name)));
});

test('repeated visits to the certificates are reported only once', async () => {
  await ReportEvent.reportarFirebase(2, person);
  await ReportEvent.reportarFirebase(3, person);
  expect(logged).toHaveBeenCalledTimes(1);
});

test('an event with missing data is dropped, and a failing analytics service causes no error', async () => {
  logged.mockImplementation(() => {
    throw new Error();
  });
  // A public code needs no stored data, so it does reach the throwing service, and the test passes
  // this line only if the error is swallowed.
  await ReportEvent.reportarFirebase(45);
  // Forgets that call but keeps the service throwing.
  logged.mockClear();
  // The default `extra` is an empty object, which has no personaNatural.
  await ReportEvent.reportarFirebase(2);
  await AsyncStorage.setItem('persona', '{');
  await ReportEvent.reportarFirebase(1);
  // With no document number and no user_id, no ID can be built, so the logger drops the event
  // itself.
  await AsyncStorage.removeItem('identificacion');
  await FirebaseEventLogger.reportarEventoEliminarCuenta({ motivo: 'x' });
  expect(logged).not.toHaveBeenCalled();
});

test('a user ID from the caller or the sign-in replaces the document number, and a given date replaces the current one', async () => {
  await AsyncStorage.setItem('user_id', '77');
  // The stored user_id wins over cc123, and the caller's fecha over the clock.
  await FirebaseEventLogger.reportarEventoEliminarCuenta({ fecha: 'ayer' });
  // An ID passed by the caller wins even over the stored 77.
  await ReportEvent.reportarEventoRegistro({ zona: 'privada' }, 'cc9');
  expect(logged.mock.calls).toEqual([
    ['eliminar_cuenta', { idUsuario: '77', fecha: 'ayer' }],
    ['usuario_registrado', { idUsuario: 'cc9', fecha, zona: 'privada' }],
  ]);
});
