/*
 * Runs the screen for the medical-condition certificate against spied services, from the check on
 * opening to the download. `open` sets the answer to the check and renders the screen, and `close`
 * dismisses a message and reports which route is then in front. The tests cover a successful
 * download, an unreadable one, and the cases in which no certificate is offered.
 */
import { screen } from '@testing-library/react-native';

import type { ScreenProps } from '@/app/routes';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as documents from '@/services/documents';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import * as medicalCondition from '@/services/medicalCondition';
import type { ContractRecord } from '@/services/types';

import { CondicionMedicaDeRiesgo } from './CondicionMedicaDeRiesgo';

const check = jest.spyOn(medicalCondition, 'consultarCondicionMedica');
const request = jest.spyOn(medicalCondition, 'descargarCertificadoCondicionMedica');
const show = jest.spyOn(documents, 'mostrarArchivoBase64').mockResolvedValue();

/**
 * Surnames stand before the comma and underscores separate words, so the expected request says
 * "ANA ROJAS PARDO".
 */
const titularActual = { tipDoc: '1', numDoc: '70', nombre: 'ROJAS_PARDO,ANA_' } as FamilyMemberRecord;
const contratoActual = {
  informacionBeneficiarios: [{ numidentificacionbeneficiario: '70', tipoUsuario: 'TITULAR' }],
} as ContractRecord;

/** `CondicionMedicaDeRiesgo` has no route yet, so the test opens it under another one. */
const Screen = ({ navigation }: ScreenProps<'InfoAPP'>) => (
  <CondicionMedicaDeRiesgo navigation={navigation} route={{ params: { titularActual, contratoActual } }} />
);
async function open(answer: unknown, isError = false) {
  // Successful answers are wrapped in `body_response`, while a failure is passed to the callback
  // as it is.
  const told = isError ? answer : { body_response: answer };
  check.mockImplementation(async (_person, callback) => callback(told, isError));
  renderScreen('InfoAPP', Screen);
  await advanceTimers(0);
}
async function close() {
  await press('CERRAR');
  // Waits for the message to finish closing before reading the route.
  await advanceTimers(500);
  return routeInFront().name;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await clearAllAsyncStorage();
  // Without a stored person the screen would go to the login instead of checking the condition.
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '70' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos } });
});

test('a member with a medical condition gets the certificate', async () => {
  request.mockImplementation(async (_person, callback) => callback({ body_response: '{"mensaje":"UERG"}' }, false));
  await open('{"codigo":"0"}');
  expect(screen.getByText('Ana Rojas Pardo')).toBeTruthy();
  await press('GENERAR');
  expect(request.mock.calls[0]![0]).toMatchObject({ nombreUsuario: 'ANA ROJAS PARDO' });
  expect(show).toHaveBeenCalledWith('UERG', 'Certificado_CC70', expect.any(Function));

  // "x" is not valid JSON, so parsing fails. The member must still see a message that can be
  // closed, which leaves the screen.
  request.mockImplementation(async (_person, callback) => callback({ body_response: 'x' }, false));
  await press('GENERAR');
  expect(await close()).toBe('InicioCertificados');
});

// The numeric code 1 means there is no certificate. The empty code must end in an error, since
// `Number('')` is 0 and would pass for a condition.
test.each([
  ['without a condition', '{"codigo":1}', false, /^No hay resultados disponibles/],
  ['if the response has no code', '{"codigo":""}', false, 'Error Interno'],
  ['if the check fails', 500, true, 'Error Interno'],
])('there is no certificate %s', async (_case, answer, isError, text) => {
  await open(answer, isError);
  expect(screen.getByText(text)).toBeTruthy();
  expect(await close()).toBe('InicioCertificados');
});
