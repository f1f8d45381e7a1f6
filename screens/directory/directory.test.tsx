/*
 * Tests the directory screens as a member uses them, from the starting city through the search to
 * the map and the likes. Network, location and directory requests are spied on, while the stored
 * contract and person are real entries in the app's storage. Most requests stay open until a test
 * answers them through `answer`, which lets it choose the order and the outcome. Each test starts
 * from the state that `beforeEach` sets up: online, no position and a contract in Medellín.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, removeValue, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as directory from '@/services/directory';
import * as location from '@/services/location';
import * as actions from '@/services/providerActions';

import { DetalleEspecialidad } from './DetalleEspecialidad';
import { InicioDirectorio } from './InicioDirectorio';
import { ListadoPrestadoresServicios } from './ListadoPrestadoresServicios';

const isOnline = jest.spyOn(network, 'isOnline');
const locate = jest.spyOn(location, 'getLocation');
const nameOf = jest.spyOn(location, 'getLocationDetail');
const askCities = jest.spyOn(directory, 'consultarCiudades');
const askServices = jest.spyOn(directory, 'consultarServicios');
const askSpecialties = jest.spyOn(directory, 'consultarEspecialidades');
const search = jest.spyOn(directory, 'consultarDirectorioPersonalizado');
const rate = jest.spyOn(actions, 'calificarPrestador');

/**
 * The `directorioMedico` entry gives access to the directory; a test below takes it away.
 */
const contract = {
  idProduct: '30',
  idPlan: '1',
  numContrato: '9',
  idRol: '6',
  nameCiudadContrato: 'Medellín',
  menu: { directorioMedico: 1 },
};
const person = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '12' } };

/**
 * Apart from the capital, the code equals the name, so that expectations can use readable names as
 * codes.
 */
const option = (nombre: string) => ({ nombre, cod: nombre === 'BOGOTA D.C.' ? '11001' : nombre });
/**
 * Starts with 12 likes, none of them from this member, so a like must show 13.
 */
const doctor = { idPrestador: '7', nombrePrestador: 'ANA RUIZ', calificacion: '12', calificacionAfiliado: 'NO' };

/** `before` counts back from the last call. */
const answer = async (query: typeof askServices | typeof rate, data: unknown, isError = false, before = 0) => {
  // The second argument of a request is its callback. After three calls, a `before` of 0 picks
  // index -1, the third call, and 2 picks index -3, the first.
  query.mock.calls.at(-1 - before)![1](data, isError);
  // Lets pending promises and the renders that follow them finish before the test goes on.
  await advanceTimers(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  // This forgets the recorded calls but keeps the implementations, so the defaults are set again
  // below.
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  // Without a position, the search begins in the contract's city.
  locate.mockImplementation(async (_found, notFound) => notFound!());
  askCities.mockImplementation(async (_query, callback) =>
    callback([option('BOGOTA D.C.'), option('CALI'), option('MEDELLIN')], false),
  );
  // These requests do nothing by themselves; a test has to answer them.
  for (const query of [askServices, askSpecialties, search, rate]) query.mockImplementation(async () => {});
  // Storage is emptied first, so that nothing a previous test has changed remains beside the
  // defaults.
  await clearAllAsyncStorage();
  await setMultiValuesFromAsyncStorage({
    contratoSeleccionado: contract,
    persona: person,
    tipoDocumento: 'CC',
    identificacion: '12',
  });
});

async function open() {
  renderScreen('InicioDirectorio', InicioDirectorio);
  await advanceTimers(0);
}

/** The button's name is the field's label and the selected value. */
const field = (name: RegExp) => screen.getByRole('button', { name });

/**
 * Opens the list of a field and picks an entry. The lists show their entries as radio buttons.
 */
async function choose(from: RegExp, name: string) {
  fireEvent.press(field(from));
  fireEvent.press(screen.getByRole('radio', { name }));
  await advanceTimers(0);
}

const byService = () => fireEvent.press(screen.getByRole('radio', { name: 'Servicio y especialidades' }));

test.each([
  ['in the city where the member is', { city: 'Bogotá' }, 'Medellín', 'BOGOTA D.C.'],
  ["in the contract's city if the directory lacks the current one", { city: 'Leticia' }, 'Medellín', 'MEDELLIN'],
  ["in the contract's city if the position has no city name", { city: null }, 'Medellín', 'MEDELLIN'],
  ["in the contract's city if there is no position", undefined, 'Medellín', 'MEDELLIN'],
  ['in the capital if the directory lacks both cities', { city: 'Leticia' }, 'Mitú', 'BOGOTA D.C.'],
])('a search begins %s', async (_case, place, nameCiudadContrato, expected) => {
  // Has to be stored before the screen opens, since the starting city is settled then.
  await setMultiValuesFromAsyncStorage({ contratoSeleccionado: { ...contract, nameCiudadContrato } });
  // The row without a place keeps the default, which reports that no position was found.
  if (place) {
    locate.mockImplementation(async (found) => found({ coords: { latitude: 4, longitude: -74 } } as never));
    nameOf.mockResolvedValue({ country: null, department: 'Valle del Cauca', ...place });
  }
  await open();
  expect(field(/^Ciudad/)).toHaveTextContent(`Ciudad${expected}`);
  // The services must be requested for the same city that the field shows, such as '11001' for
  // BOGOTA D.C.
  expect(askServices.mock.lastCall![0].codCiudad).toBe(option(expected).cod);
});

test('the cities load once the member has answered the location request, without waiting for the position', async () => {
  // `end` receives the resolver of the location promise. Calling it finishes the request although
  // neither the found nor the not found callback has run.
  let end = (_answered: void) => {};
  locate.mockImplementation(() => new Promise<void>((resolve) => (end = resolve)));
  await open();
  expect(askCities).not.toHaveBeenCalled();
  end();
  await advanceTimers(0);
  expect(askCities).toHaveBeenCalled();
});

test('the form works while lists load, and ignores late lists for an earlier city or service', async () => {
  await open();
  byService();
  expect(field(/^Servicio/)).toBeBusy();
  await choose(/^Ciudad/, 'CALI');
  // The latest request, for CALI, is answered first. The earlier one, for MEDELLIN, then fails
  // late and must not show a message.
  await answer(askServices, [option('CIRUGIA')]);
  await answer(askServices, null, true, 1);
  expect(screen.queryByText('Error Interno')).toBeNull();
  await choose(/^Servicio/, 'CIRUGIA');

  await choose(/^Ciudad/, 'BOGOTA D.C.');
  // A service belongs to a city, so another city drops it.
  expect(field(/^Servicio/)).not.toHaveTextContent(/CIRUGIA/);
  await answer(askServices, [option('CONSULTA'), option('TERAPIA')]);
  await choose(/^Servicio/, 'CONSULTA');
  await choose(/^Servicio/, 'TERAPIA');
  // The services chosen so far are CIRUGIA, CONSULTA and TERAPIA. The list for TERAPIA arrives
  // first, and the late lists for the other two must not replace it.
  await answer(askSpecialties, [option('FISIOTERAPIA')]);
  await answer(askSpecialties, [option('PEDIATRIA')], false, 1);
  await answer(askSpecialties, [option('OCULAR')], false, 2);
  await choose(/^Especialidad/, 'FISIOTERAPIA');
  await press('BUSCAR');
  expect(search.mock.lastCall![0]).toMatchObject({
    codCiudad: '11001', codServicio: 'TERAPIA', codEspecialidad: 'FISIOTERAPIA', nombrePrestador: undefined,
  });

  // Closing the message opens the list of specialties, because another specialty may have results.
  await answer(search, { codigoRespuesta: '1' });
  await press('CERRAR');
  // Finding this entry shows that the list is open, since nothing has pressed the field.
  fireEvent.press(screen.getByRole('radio', { name: 'FISIOTERAPIA' }));

  // Without a network the new city is refused, and the earlier city and specialty stay selected.
  isOnline.mockResolvedValue(false);
  await choose(/^Ciudad/, 'CALI');
  await press('CERRAR');
  expect(field(/^Ciudad/)).toHaveTextContent('CiudadBOGOTA D.C.');
  expect(field(/^Especialidad/)).toHaveTextContent(/FISIOTERAPIA$/);
});

// Code 1 means no results even if providers come along, and so does code 0 with an empty list. An
// unknown code, a missing code and a failed request are all errors.
test.each([
  [{ codigoRespuesta: '1', prestadores: [doctor] }, false, 'No hay resultados'],
  [{ codigoRespuesta: 0, prestadores: [] }, false, 'No hay resultados'],
  [{ codigoRespuesta: '7', prestadores: [doctor] }, false, 'Error Interno'],
  [{}, false, 'Error Interno'],
  [undefined, true, 'Error Interno'],
])('the search response %j (failure: %s) shows "%s" and keeps the form', async (found, isError, expected) => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Ingresa institución'), ' Clínica Peñón ');
  await press('BUSCAR');
  // The name is sent without outer spaces and accents, and the stored document number '12' goes
  // out as a number.
  expect(search.mock.lastCall![0]).toMatchObject({ tipoId: 'CC', numeroId: 12, nombrePrestador: 'Clinica Penon' });
  await answer(search, found, isError);
  expect(screen.getByText(expected)).toBeTruthy();
  // A second press must send a second search, which shows that the typed name is still there.
  await press('CERRAR', 'BUSCAR');
  expect(search).toHaveBeenCalledTimes(2);
});

test('a search needs a name of at least three letters, or a service', async () => {
  await open();
  // The three spaces would pass a check of the length alone, so they must be reported as missing.
  for (const [name, error] of [['', 'Campo requerido.'], ['ab', 'El número de caracteres es menor al permitido.'], ['   ', 'Campo requerido.']]) {
    fireEvent.changeText(screen.getByLabelText('Ingresa institución'), name);
    await press('BUSCAR');
    expect(screen.getByText(error!)).toBeTruthy();
  }
  // Changing the kind of search removes the error of the field that disappears.
  byService();
  expect(screen.queryByText('Campo requerido.')).toBeNull();
  await press('BUSCAR');
  expect(screen.getByText('Campo requerido.')).toBeTruthy();
  // Choosing a city clears the service error too, although there is still no service.
  await choose(/^Ciudad/, 'CALI');
  expect(screen.queryByText('Campo requerido.')).toBeNull();
  // None of the failed checks may have sent a request.
  expect(search).not.toHaveBeenCalled();
});

test('choosing the selected kind of search again keeps the typed name', async () => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Ingresa institución'), 'Clínica');
  fireEvent.press(screen.getByRole('radio', { name: 'Institución' }));
  await press('BUSCAR');
  expect(search.mock.lastCall![0]).toMatchObject({ nombrePrestador: 'Clinica' });
});

test('if the document number is not stored, the member has to sign in again', async () => {
  // Everything else stays stored, so the missing number alone must lead to the sign-in.
  await removeValue('identificacion');
  await open();
  expect(routeInFront().name).toBe('Login');
});

test('without access to the directory, a message leads back, and the phone is not located', async () => {
  // The contract remains valid but its menu lacks the directory.
  await setMultiValuesFromAsyncStorage({ contratoSeleccionado: { ...contract, menu: {} } });
  await open();
  expect(screen.getByText('Acceso Restringido')).toBeTruthy();
  expect(locate).not.toHaveBeenCalled();
  pressBack();
  expect(routeInFront().name).toBe('RedAtencion');
});

test.each([
  ['CARRERA 07 # 119 - 14', { latitude: 4.6, longitude: -74.1 }],
  ['CARRERA 7 # 120 - 14', {}],
  ['EDIFICIO 3', { latitude: 4.6, longitude: -74.1 }],
])("a specialty at %s has the doctor's position on the map unless the addresses differ", async (direccion, position) => {
  renderScreen('DetalleEspecialidad', DetalleEspecialidad, {
    params: {
      prestador: { ...doctor, direccion: 'CARRERA 7 # 119 - 14', latitud: 4.6, longitud: -74.1 },
      especialidad: { nombre: 'DERMATOLOGIA', direccion },
    },
  });
  await press('VER MAPA');
  // The parameters hold no city, so the address arrives without a suffix. An exact comparison also
  // makes sure that no coordinates are sent for a different address.
  expect(routeInFront().params).toEqual({
    destination: { nombre: 'ANA RUIZ', direccion, ...position },
    backScreen: 'RedAtencion',
  });
});

test('a like counts once the insurer has accepted it, and can be retried after a failure', async () => {
  // The two providers differ only in their id, which shows whether a like stays with the right
  // one.
  renderScreen('ListadoPrestadoresServicios', ListadoPrestadoresServicios, {
    params: { listadoPrestadores: [doctor, { ...doctor, idPrestador: '8' }], tipoBusqueda: 'institucion' },
  });
  const [like, other] = screen.getAllByRole('switch') as [ReturnType<typeof field>, ReturnType<typeof field>];
  const tap = async (control: typeof like) => {
    fireEvent.press(control);
    await advanceTimers(0);
  };
  const ratings = () => rate.mock.calls.map(([{ idPrestador, calificacion }]) => `${idPrestador}: ${calificacion}`);

  // While the first rating is open, neither a second press nor a press on the other provider may
  // send anything.
  await tap(like);
  await tap(like);
  await tap(other);
  expect(rate.mock.calls.map(([body]) => body)).toEqual([
    { tipoIdUsuario: 'CC', numIdUsuario: 12, idPrestador: '7', calificacion: 1 },
  ]);
  // The count changes only now. The accepted code is a number here and text further down, and both
  // must work.
  await answer(rate, { codigoRespuesta: 0 });
  expect(like).toHaveTextContent('13 Me gusta');
  expect(like).toBeChecked();

  // Covers a refusal by code and a failed request. After each, the like stays as it was and can be
  // pressed again.
  for (const failure of [{ codigoRespuesta: 5 }, null]) {
    await tap(like);
    await answer(rate, failure, !failure);
    expect(screen.getByText('Error Interno')).toBeTruthy();
    await press('CERRAR');
    expect(like).toHaveTextContent('13 Me gusta');
  }
  await tap(like);
  await answer(rate, { codigoRespuesta: '0' });
  // Taking the like back returns the count from 13 to 12 and leaves the other provider untouched.
  expect([like, other].map((control) => control.props.accessibilityState?.checked)).toEqual([false, false]);
  expect(like).toHaveTextContent('12 Me gusta');

  isOnline.mockResolvedValue(false);
  await tap(other);
  // One like was sent, then three attempts to take it back, of which the first two failed. The
  // press without a network adds nothing.
  expect(ratings()).toEqual(['7: 1', '7: 0', '7: 0', '7: 0']);
});
