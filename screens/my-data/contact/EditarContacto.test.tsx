/*
 * Runs the contact editor on a rendered screen with fake timers and with spies in place of the
 * service calls. Storage starts with an outdated person while the lookup returns the current one,
 * so a case can tell from the stored value whether the record was refreshed, saved or left alone.
 * The last table calls contactErrors directly, without a screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { EditorParams } from '@/app/routes';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { getObjectFromAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as accountState from '@/services/accountState';
import * as lists from '@/services/dynamicLists';
import * as personalData from '@/services/personalData';
import type { Persona } from '@/services/types';

import { contactErrors, contactOf } from './contact';
import { EditarContacto } from './EditarContacto';

const save = jest.spyOn(personalData, 'actualizarDatosPersonales');
const lookUp = jest.spyOn(personalData, 'informacionUsuario');
const refreshCodeChannels = jest.spyOn(accountState, 'refreshCodeChannels').mockResolvedValue();
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const loadList = jest.spyOn(lists, 'getDynamicListData');

/**
 * The office comes before the home address in the list, so code that simply took the first entry
 * would edit the wrong one.
 */
const office = { codigo: '7', codTipoDireccion: '2', direccionCompleta: 'OFICINA' };
/**
 * The city code is a number here but has to be sent as the text "76001". The last phone, "0", is
 * how the record says that there is no landline, and the form shows it as an empty field.
 */
const home = {
  codigo: '8',
  codTipoDireccion: '1',
  direccionCompleta: 'CALLE 1',
  descDeptoDir: 'VALLE',
  codDeptoDir: '76',
  descCiudadDir: 'CALI',
  codCiudadDir: 76001,
  telefono: [{ numero: '1' }, { numero: '0' }],
};
const person = (numIdentificacion: string) => ({
  datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion, mail: 'ana@arvelia.example' },
  personaNatural: { datosBasicos: { celular: '300' }, datosContacto: [office, home] },
}) as unknown as Persona;
const persona = person('123');

const cali = { DptoCode: '76', DptoName: 'VALLE', TownCode: '76001', TownName: 'CALI' };

/**
 * Lacks the contact details, so it can't be mistaken for the person that the lookup returns.
 */
const outdated = { ...persona, personaNatural: {} };

/**
 * Without an error code the body is empty, which saveContact treats as a refusal, not as a
 * success.
 */
const answer = (status?: number, errorCode?: string) =>
  save.mockResolvedValue({ status, dataBody: errorCode ? { errorDetalle: { errorCode } } : {} });

/**
 * Advancing the timers by zero lets the pending loads finish, so that the form is there when a
 * case looks for its fields.
 */
async function open(params: EditorParams = { backScreen: 'MisDatos' }) {
  renderScreen('EditarContacto', EditarContacto, { params });
  await advanceTimers(0);
}

// Clearing the mocks resets only their calls, so the default answers are set again here, in case
// an earlier case replaced them.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  loadList.mockImplementation(async (name, callback) => callback({ [name]: [cali] }, false));
  lookUp.mockResolvedValue(persona);
  await setMultiValuesFromAsyncStorage({ persona: outdated });
});

// The last column is the number of analytics events. A refusal with status 200 is still reported,
// but a missing status or a 500 is not.
test.each([
  [undefined, undefined, 0],
  [500, undefined, 0],
  [200, undefined, 1],
  [200, 'MV01', 1],
])('the form keeps its input if the response has the status %s and the code %s', async (status, errorCode, events) => {
  answer(status, errorCode);
  await open();
  fireEvent.changeText(screen.getByLabelText('Celular'), '311');
  await press('GUARDAR', 'CERRAR');
  expect(screen.getByLabelText('Celular')).toHaveProp('value', '311');
  expect(report).toHaveBeenCalledTimes(events);
  // The stored person is the one from the lookup: opening the screen refreshed it, and the
  // unsuccessful save didn't write the typed number 311.
  expect(await getObjectFromAsyncStorage('persona')).toEqual(persona);
});

test('the home address is sent and stored, and the office address stays unchanged', async () => {
  answer(200, 'OK');
  await open();
  expect(screen.getByLabelText('Teléfono fijo - opcional')).toHaveProp('value', '');
  fireEvent.changeText(screen.getByLabelText('Dirección de residencia'), 'CALLE 2');
  await press('GUARDAR');
  // The third argument is the home address as recorded, and the new values travel only in the
  // fourth. The empty landline is sent as "0".
  expect(save).toHaveBeenCalledWith(
    persona.datosBasicosGenericos,
    persona.personaNatural!.datosBasicos,
    home,
    expect.objectContaining({ telefono_cont: '0', direccion_cont: 'CALLE 2', cod_ciu: '76001' }),
  );
  const { personaNatural } = await getObjectFromAsyncStorage('persona');
  expect(personaNatural.datosContacto).toMatchObject([office, { codigo: '8', direccionCompleta: 'CALLE 2' }]);
  expect(refreshCodeChannels).toHaveBeenCalled();
  expect(report).toHaveBeenCalledWith(16);
});

// Both fields change inside one act, before the form renders again. If each change started from
// the rendered contact, the second would undo the first.
test('autofill can change several fields at once', async () => {
  await open();
  act(() => {
    fireEvent.changeText(screen.getByLabelText('Celular'), '30055a');
    fireEvent.changeText(screen.getByLabelText('Correo electrónico'), 'ana@arvelia');
  });
  // The messages appear without a press on GUARDAR, because typing marks a field as touched.
  // getByText throws if the text is missing, so these calls are the assertions.
  screen.getByText('Ingresa solo números.');
  screen.getByText('El formato de correo es incorrecto.');
});

test("a beneficiary's contact details can be edited, and closing the message returns to the previous screen with its params", async () => {
  answer(200, 'OK');
  lookUp.mockResolvedValue(person('456'));
  const params: EditorParams = { backScreen: 'DatosBeneficiario', beneficiario: { nombre: 'EVA' }, dataBackView: { id: 456, tipoId: 'TI' } };
  await open(params);
  expect(lookUp).toHaveBeenCalledWith({ tipoidentificacion: 'TI', numidentificacion: 456 });
  fireEvent.changeText(screen.getByLabelText('Celular'), '311');
  await press('GUARDAR');
  expect(report).toHaveBeenCalledWith(36);
  // Storage holds the signed-in member, so neither loading nor saving a beneficiary may write to
  // it.
  expect(await getObjectFromAsyncStorage('persona')).toEqual(outdated);
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront()).toEqual({ name: 'DatosBeneficiario', params });
});

// This is the button of the screen, "Cerrar", not the "CERRAR" of a message. It takes its target
// from close and doesn't simply return to the previous screen.
test.each([
  ['DatosBeneficiario', 'InicioMiAfiliacion'],
  ['SolicitudAutorizacion', 'MisDatos'],
] as const)('if "%s" was the previous screen, the close button leads to "%s"', async (backScreen, route) => {
  await open({ backScreen });
  await press('Cerrar');
  expect(routeInFront()).toEqual({ name: route, params: undefined });
});

const REQUIRED = 'Campo requerido. ';
const TOO_LONG = 'El numero de caracteres supera el limite permitido. ';

// Length comes before format: 14 characters with a letter give the length error, and so do 51
// letters without an at sign. Twenty digits are still allowed for a landline.
test.each([
  ['celular_cont', '', REQUIRED],
  ['celular_cont', '30055a', 'Ingresa solo números. '],
  ['celular_cont', '3005550199000a', TOO_LONG],
  ['telefono_cont', '', ''],
  ['telefono_cont', '601-55', 'Ingresa solo numeros'],
  ['telefono_cont', '(601) 555', ''],
  ['correo_cont', 'ana+eps@arvelia', ''],
  ['correo_cont', 'NO TIENE', 'El formato de correo es incorrecto. '],
  ['telefono_cont', '1'.repeat(20), ''],
  ['correo_cont', 'ana@arvelia.c', 'El formato de correo es incorrecto. '],
  ['correo_cont', 'a'.repeat(51), TOO_LONG],
  ['direccion_cont', 'a'.repeat(121), TOO_LONG],
  ['municipio_cont', '', REQUIRED],
] as const)('%s "%s" has the error "%s"', (field, text, message) => {
  // The recorded landline and email would be refused as new input. The rows that repeat them
  // expect no error, because they count as unchanged.
  const recorded = { ...contactOf(persona), telefono_cont: '(601) 555', correo_cont: 'ana+eps@arvelia' };
  expect(contactErrors(recorded, { ...recorded, [field]: text })[field]).toBe(message);
});
