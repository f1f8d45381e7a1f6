/*
 * Runs the search form, the list and the detail screens of both place types against a fake
 * network, so the services' own reading of responses is tested too. Each request for the care
 * network is recorded in paths and answered from answers, by the first segment of its path. Tests
 * can therefore check both what is shown and what was asked. To change an answer, a test replaces
 * its entry before the step that sends the request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { fakeNetwork } from '@/core/requests/network.fixture';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import type { CarePlace } from '@/services/careNetwork';

import { CentrosMedicos, DetalleCentroMedico, ListadoCentrosMedicos } from './CentrosMedicos';
import { DetalleOficina, Oficinas } from './Oficinas';

const isOnline = jest.spyOn(network, 'isOnline');

/**
 * Ids follow the position: cities('MEDELLIN', 'ENVIGADO') gives 000 and 001. Without names the
 * response is well formed but has no cities.
 */
const cities = (...names: string[]) => {
  const ciudades = names.map((nombreCiudad, index) => ({ ciudad: { idCiudad: `00${index}`, nombreCiudad } }));
  return { body: { consultarCiudadesXDptoResponse: { ciudades } } };
};
/**
 * The department id becomes the start of the city code in later requests: 05 with city 001 gives
 * 05001.
 */
const departamentos = [['05', 'ANTIOQUIA'], ['11', 'BOGOTA']].map(([idDpto, nombreDpto]) => ({
  departamento: { idDpto, nombreDpto },
}));
/**
 * A capital, an accented capital and a small letter, in an order that sorting by character code
 * changes. That shows which screen sorts its services and which keeps them as received.
 */
const prestacion = ['Zeta', 'Ábaco', 'alfa'].map((NOMBRE_PRESTACION, index) => ({
  ID_PRESTACION: `0${index}`,
  NOMBRE_PRESTACION,
}));
const place = { nombre: 'Centro', direccion: 'Calle 1' };
/**
 * The second set of hours is blank and must not add an entry to the result.
 */
const opening = { atencion1: 'Lunes', apertura1: '7:00', cierre1: '17:00', atencion2: '', apertura2: '', cierre2: '' };

/**
 * The type is whatever the callback of fakeNetwork may return, which is why a test can also put a
 * promise here.
 */
const defaultAnswers: Record<string, ReturnType<Parameters<typeof fakeNetwork>[0]>> = {
  consultaDptoXCia: { body: { consultarDptoXCiaResponse: { departamentos } } },
  consultaCiudadXDpto: cities('BOGOTA D.C.'),
  consultarPrestacionesXCiaXCiudad: { body: { prestaciones: { prestacion } } },
  consultaPrestacionesCmXCiaXCiudad: { body: { prestaciones: { prestacion } } },
  consultarOficinaXCiaXCiudad: { body: { Oficinas: { Oficina: [{ idOficina: '01', ...place, ...opening }] } } },
  consultaCentroMedicoXCiudadXCia: { body: { CentrosMedicos: { CentroMedico: [{ idCentro: '01', ...place }] } } },
};

let answers: typeof defaultAnswers;
let paths: string[];

beforeEach(async () => {
  jest.useFakeTimers();
  isOnline.mockResolvedValue(true);
  await setMultiValuesFromAsyncStorage({ access_token: 'Bearer 1', ticket_st: 'ST-1' });
  // Copied, so that an answer replaced in one test does not reach the next.
  answers = { ...defaultAnswers };
  paths = [];
  fakeNetwork(({ url }) => {
    const path = url.split('/redatencion/v1.0.0/')[1];
    // Requests to other services have no such path. They get a fixed response and stay out of
    // paths.
    if (!path) return { body: { ip: '203.0.113.7' } };
    paths.push(path);
    // Looked up when the request is made, so replacing an entry later does not affect a request
    // already under way.
    return answers[path.split('/')[0]!]!;
  });
});

describe('the search form', () => {
  async function open(name: 'Oficinas' | 'CentrosMedicos') {
    // The branches narrow name, so that TypeScript can pair each route with its own component.
    if (name === 'Oficinas') renderScreen(name, Oficinas);
    else renderScreen(name, CentrosMedicos);
    await advanceTimers(0);
  }
  // Matches only the beginning of the label, so "Tipo" is enough to find "Tipo de Servicio".
  const field = (label: string) => screen.getByRole('button', { name: new RegExp(`^${label}`) });
  // The async act also lets promises settle that opening a field starts, such as loading the
  // services.
  const openField = (label: string) => act(async () => void fireEvent.press(field(label)));
  async function choose(label: string, choice: string) {
    await openField(label);
    fireEvent.press(screen.getByRole('radio', { name: choice }));
    await advanceTimers(0);
  }
  async function search() {
    await press('BUSCAR');
    await advanceTimers(0);
  }

  test('selects the city automatically if the department has only one', async () => {
    await open('Oficinas');
    await choose('Departamento', 'BOGOTA');
    await search();
    // The first path, sent when the form opens, is skipped. The test never picks a city, yet the
    // services and offices are requested for 11000: department 11 followed by city 000, the only
    // one.
    expect(paths.slice(1)).toEqual([
      'consultaCiudadXDpto/codCia/30/codDpto/11/tipoConsulta/1',
      'consultarPrestacionesXCiaXCiudad/codCia/30/codCiudad/11000',
      'consultarOficinaXCiaXCiudad/codCia/30/codCiudad/11000',
    ]);
    const listado = [{ id: '01', ...place, ciudad: 'BOGOTA D.C.', horarios: ['Lunes 7:00 a 17:00'] }];
    expect(routeInFront()).toEqual({ name: 'ListadoOficinas', params: { listado } });
  });

  // Offices sort their services by character code, while medical centres keep the order of the
  // response, so the expected orders differ.
  test.each([
    ['Oficinas', ['Zeta', 'alfa', 'Ábaco']],
    ['CentrosMedicos', ['Zeta', 'Ábaco', 'alfa']],
  ] as const)('in "%s" can search for one service, which is reset when the city changes', async (name, order) => {
    answers.consultaCiudadXDpto = cities('MEDELLIN', 'ENVIGADO');
    await open(name);
    await choose('Departamento', 'ANTIOQUIA');
    await choose('Ciudad', 'MEDELLIN');
    await openField('Tipo');
    expect(screen.getAllByText(/^(Zeta|Ábaco|alfa)$/).map(({ props }) => props.children)).toEqual(order);
    fireEvent.press(screen.getByRole('radio', { name: 'alfa' }));
    await choose('Ciudad', 'ENVIGADO');
    expect(screen.queryByText('alfa')).toBeNull();
    await choose('Tipo', 'alfa');
    await search();
    // ENVIGADO is the second city, so department 05 and city 001 give 05001, and alfa is the third
    // service, with id 02.
    expect(paths.at(-1)).toMatch(/codCiudad\/05001\/codPrestacion\/02$/);
  });

  test('marks missing fields and moves the focus to the first', async () => {
    answers.consultaCiudadXDpto = cities('MEDELLIN', 'ENVIGADO');
    const missing = () => screen.queryAllByText(/^Campo requerido/).length;
    await open('Oficinas');
    // Trying the city before a department is chosen already marks one field, without any search.
    await openField('Ciudad');
    expect(missing()).toBe(1);
    // Screen readers do not repeat an error that is already visible, so the focus has to move with each search.
    const focusMoves = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
    await search();
    await search();
    expect(focusMoves).toHaveBeenCalledTimes(2);
    expect(missing()).toBe(2);
    // A choice clears only the mark of its own field, so the city is still marked.
    await choose('Departamento', 'ANTIOQUIA');
    expect(missing()).toBe(1);
    await choose('Ciudad', 'MEDELLIN');
    // Changing the department once both marks are gone must not bring either back before another
    // search.
    await choose('Departamento', 'BOGOTA');
    expect(missing()).toBe(0);
    expect(routeInFront().name).toBe('Oficinas');
  });

  test('never offers the cities of another department', async () => {
    let answerLate = () => {};
    // Holds back the cities of ANTIOQUIA until answerLate is called, so that they arrive after
    // those of BOGOTA.
    answers.consultaCiudadXDpto = new Promise((resolve) => (answerLate = () => resolve(cities('MEDELLIN'))));
    await open('Oficinas');
    await choose('Departamento', 'ANTIOQUIA');
    expect(field('Ciudad')).toBeDisabled();
    // Only the next request gets this answer; the one under way still waits for the promise.
    answers.consultaCiudadXDpto = cities('BOGOTA D.C.');
    await choose('Departamento', 'BOGOTA');
    // The outdated answer now arrives last, so a form that kept whatever came in latest would
    // offer MEDELLIN.
    answerLate();
    await advanceTimers(0);
    await openField('Ciudad');
    screen.getByRole('radio', { name: 'BOGOTA D.C.', checked: true });
    expect(screen.queryByText('MEDELLIN')).toBeNull();
  });

  const failed = /inconvenientes/;
  const none = /^No hay resultados disponibles/;
  const emptyResponse = { body: {} };
  // Each row names the screen, the query to spoil, its answer, the expected message and the route
  // after closing it. An empty body is a failure for departments and offices but means no results
  // for services, while an office response with an empty Oficinas also means no results. In the
  // last row the form stays open, because medical centres set isClosedAfterFailedSearch to false.
  test.each([
    ['Oficinas', 'consultaDptoXCia', emptyResponse, failed, 'RedAtencion'],
    ['Oficinas', 'consultaCiudadXDpto', { status: 500 }, failed, 'RedAtencion'],
    ['Oficinas', 'consultaCiudadXDpto', cities(), none, 'Oficinas'],
    ['Oficinas', 'consultarPrestacionesXCiaXCiudad', { status: 500 }, failed, 'RedAtencion'],
    ['Oficinas', 'consultarPrestacionesXCiaXCiudad', emptyResponse, none, 'Oficinas'],
    ['Oficinas', 'consultarOficinaXCiaXCiudad', emptyResponse, failed, 'RedAtencion'],
    ['Oficinas', 'consultarOficinaXCiaXCiudad', { body: { Oficinas: {} } }, none, 'Oficinas'],
    ['CentrosMedicos', 'consultaCentroMedicoXCiudadXCia', { status: 500 }, failed, 'CentrosMedicos'],
  ] as const)('in "%s" shows a message if "%s" fails or finds nothing (%#)', async (name, query, answer, text, next) => {
    answers[query] = answer;
    const isShown = () => screen.queryByText(text) !== null;
    await open(name);
    // Goes only as far as the message needs: a failure of the departments shows on opening, one of
    // the cities after choosing a department, and one of the places only after searching.
    if (!isShown()) await choose('Departamento', 'BOGOTA');
    if (!isShown()) await search();
    expect(isShown()).toBe(true);
    await press('CERRAR');
    await advanceTimers(400);
    expect(routeInFront().name).toBe(next);
    // The city is still chosen, so the member can search again without filling in the form anew.
    if (query === 'consultaCentroMedicoXCiudadXCia') screen.getByText('BOGOTA D.C.');
  });

  test('loads the services again if the phone was offline before', async () => {
    await open('Oficinas');
    await choose('Departamento', 'BOGOTA');
    isOnline.mockResolvedValue(false);
    // Choosing the city again while offline leaves the form without services, so opening the field
    // later has to request them.
    await choose('Ciudad', 'BOGOTA D.C.');
    await press('CERRAR');
    isOnline.mockResolvedValue(true);
    await openField('Tipo');
    fireEvent.press(screen.getByRole('radio', { name: 'alfa' }));
    screen.getByText('alfa');
  });
});

describe('a place', () => {
  // Fills in the fields these tests need, and more can replace any of them, as openDetail does
  // with horarios.
  const found = (id: string, nombre: string, more: Partial<CarePlace> = {}): CarePlace => ({
    ...{ id, nombre, direccion: 'Calle 1', horarios: [] },
    ...more,
  });
  // The first heading belongs to the screen and not to a place, so it is dropped.
  const names = () => screen.getAllByRole('heading').map(({ props }) => props.children).slice(1);

  test('is listed by name, and its card opens its details', async () => {
    // Two places share the id 1 on purpose, since ids may repeat in a list.
    const listado = [found('1', 'Ábaco'), found('1', 'alfa'), found('2', 'Zeta')];
    renderScreen('ListadoCentrosMedicos', ListadoCentrosMedicos, { params: { listado } });
    expect(names()).toEqual(['Zeta', 'alfa', 'Ábaco']);
    fireEvent.press(screen.getAllByText('VER DETALLE')[1]!);
    // alfa is in the middle both as given and as sorted, so index 1 fits the pressed card and
    // listado alike.
    expect(routeInFront()).toEqual({ name: 'DetalleCentroMedico', params: listado[1] });
  });

  async function openDetail(name: 'DetalleOficina' | 'DetalleCentroMedico', answer: object) {
    // slice(7) removes "Detalle", so DetalleOficina gives the key
    // consultarPrestacionesXOficinaResponse. answer is spread last so that a row with { status:
    // 500 } replaces the 200.
    const offered = { status: 200, body: { [`consultarPrestacionesX${name.slice(7)}Response`]: answer }, ...answer };
    answers.consultaPrestacionesXOficina = offered;
    answers.consultaPrestacionesXCentroMedico = offered;
    const params = found('012', 'Norte', { horarios: ['mañana', 'tarde'] });
    if (name === 'DetalleOficina') renderScreen(name, DetalleOficina, { params, beneath: ['ListadoOficinas'] });
    else renderScreen(name, DetalleCentroMedico, { params, beneath: ['ListadoCentrosMedicos'] });
    await advanceTimers(0);
  }
  // Returns every text that follows the given one, so a test also notices rows that should not be
  // there. If the text is missing, indexOf gives -1 and all texts come back, which makes the
  // comparison fail.
  const textsAfter = (first: string) => {
    const texts = screen.getAllByText(/./).map(({ props }) => props.children);
    return texts.slice(texts.indexOf(first) + 1);
  };

  // One service has two sets of hours, one has none, and one has hours but no name. The last must
  // not appear, while Citas keeps its row without hours.
  const prestaciones = [
    { nombrePrestacion: 'Vacunas', horario1: '7 a 5', horario2: '8 a 12' },
    { nombrePrestacion: 'Citas', horario1: null },
    { nombrePrestacion: null, horario1: '7 a 5' },
  ].map((offered) => ({ prestacion: offered }));
  // An office shows both sets of hours of a service, on two lines, while a medical centre shows
  // only the first.
  test.each([
    ['DetalleOficina', 'Horario:', ['mañana\ntarde'], '7 a 5\n8 a 12'],
    ['DetalleCentroMedico', 'Horario centro médico:', ['mañana', 'Horario atención administrativa:', 'tarde'], '7 a 5'],
  ] as const)('shows its opening hours and services in "%s"', async (name, label, hours, ofService) => {
    await openDetail(name, { prestaciones });
    // The id must keep its leading zero: 012 may not be sent as 12.
    expect(paths).toEqual([expect.stringMatching(/\/012$/)]);
    expect(textsAfter(label)).toEqual([...hours, 'Servicios', 'Vacunas:', ofService, 'Citas:', 'VER MAPA']);
  });

  // An empty list raises a message only for offices. An entry without a prestacion, as in the last
  // row, is a failure and not an empty result.
  test.each([
    ['DetalleOficina', { prestaciones: [] }, /^No hay resultados d/],
    ['DetalleOficina', { status: 500 }, /inconvenientes/],
    ['DetalleCentroMedico', { prestaciones: [] }, undefined],
    ['DetalleCentroMedico', { prestaciones: [{}] }, /inconvenientes/],
  ] as const)('shows no services in "%s" if there are none or they fail to load (%#)', async (name, answer, text) => {
    await openDetail(name, answer);
    // The message is closed first, so that its own texts are not among those compared below.
    if (text) {
      screen.getByText(text);
      await press('CERRAR');
      await advanceTimers(400);
    }
    expect(textsAfter('Servicios')).toEqual(['VER MAPA']);
  });
});
