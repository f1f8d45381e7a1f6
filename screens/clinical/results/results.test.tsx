/*
 * Tests the results screens by rendering them and checking the texts, the route in front, the
 * requested URLs and the reported events. The entry screen gets its family from a spy, while the
 * lab and COVID screens run through their real service on a fake network. Each test starts at the
 * same moment with the same signed-in member, identity document CC 1, so expected dates and
 * persons can be fixed values. `advanceTimers` must follow an action that starts asynchronous
 * work, before its result is checked.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import type { Period } from '@/app/forms';
import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { fakeNetwork } from '@/core/requests/network.fixture';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as viewer from '@/platform/documentViewer';
import * as network from '@/platform/network';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { InicioResultadosMedicos } from './InicioResultadosMedicos';
import { Laboratorios } from './Laboratorios';
import { ListaBeneficiariosResultadosMedicos } from './ListaBeneficiariosResultadosMedicos';
import { ResultadosCovid19 } from './ResultadosCovid19';
import * as service from './resultsService';

/**
 * Holds the latest `onChange` of the replaced period filter, so a test can choose a period without
 * operating a calendar. Jest moves `jest.mock` above the imports and lets its factory use outside
 * variables whose names start with `mock`, so the prefix must stay.
 */
let mockFilter: (period?: Period) => void;
jest.mock('@/app/forms/PeriodFilter', () => ({
  PeriodFilter: ({ onChange }: { onChange: typeof mockFilter }) => {
    mockFilter = onChange;
    return null;
  },
}));

jest.spyOn(network, 'isOnline').mockResolvedValue(true);
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const view = jest.spyOn(viewer, 'viewDocument').mockResolvedValue();
const fetchFamily = jest.spyOn(familyGroup, 'fetchFamily');

/**
 * Builds a family member as the service returns it. Type `1` is the code that the screens turn
 * into CC, and `T` marks the holder.
 */
const person = (numDoc: string, parentesco: string, edad: number): familyGroup.FamilyMemberRecord => ({
  numDoc,
  tipDoc: '1',
  nombre: `Persona ${numDoc}`,
  parentesco,
  descParent: parentesco === 'T' ? 'TITULAR' : 'HIJO',
  edad,
  fecNacim: '',
  sexo: 'F',
  desEstado: 'ACTIVO',
});
/**
 * The form that the screens pass to each other, with the letters of the document type added.
 */
const asNamed = (member: familyGroup.FamilyMemberRecord) => ({ ...member, tipoDocumento: 'CC' });
const ana = asNamed(person('1', 'T', 40));

beforeEach(async () => {
  // Months count from 0, so this is 15 January 2027 at 10:00 local time. The two-year limit in the
  // lab tests depends on it.
  jest.useFakeTimers({ now: new Date(2027, 0, 15, 10) });
  // Clears the recorded calls but keeps the mocked results, so the spies set up above still answer
  // in each test.
  jest.clearAllMocks();
  await clearAllAsyncStorage();
  // Signs in the member with document CC 1, the person whom the access cases treat as themselves.
  await setMultiValuesFromAsyncStorage({
    access_token: 'Bearer 1',
    ticket_st: 'ST-1',
    tipoDocumento: 'CC',
    identificacion: '1',
  });
});

describe('access to results', () => {
  const contract = { idPlan: '1', numContrato: '9' };
  const eps = { ...contract, idProduct: '30', idRol: '6', nameStateContract: 'EXPEDIDO' };
  const premium = { ...contract, idProduct: '31', idRol: '2', nameStateContract: 'LIQUIDADO' };
  const ended = { ...contract, idProduct: '30', idRol: '12' };

  // Sets the contract and the family before rendering, because the screen starts loading as soon
  // as it mounts.
  async function open(contract: ContractRecord, family: familyGroup.FamilyMemberRecord[]) {
    ObserverContracts.selectedContract = contract;
    fetchFamily.mockResolvedValue(family);
    renderScreen('InicioResultadosMedicos', InicioResultadosMedicos);
    await advanceTimers(0);
  }

  const holder = person('1', 'T', 40);
  const child = person('2', 'HI', 17);
  // The last column has the numbers of the persons expected, in order; an empty one means access
  // denied. The first case puts both sides of the age limit together: the child of 17 stays and
  // the one of 18 is left out. It also shows that the order of the family is kept, since the child
  // comes first here.
  test.each([
    ['a holder also sees the results of a child of 17', eps, [child, holder, person('3', 'HI', 18), person('4', 'CO', 41)], ['2', '1']],
    ['a child with an unknown document type is left out', eps, [holder, { ...child, tipDoc: '99' }], ['1']],
    ['a beneficiary only sees their own results', premium, [person('5', 'T', 40), person('1', 'HI', 17), child], ['1']],
    ['a contract that ends tomorrow still gives access', { ...ended, fechaFinVigencia: '2027-01-16' }, [holder], ['1']],
    ['a contract that ended yesterday gives no access', { ...ended, fechaFinVigencia: '2027-01-14' }, [holder], []],
    ['a holder who only pays has no access', { ...premium, idRol: '1' }, [holder], []],
    ['a person with the same number and another document type is somebody else', eps, [{ ...holder, tipDoc: '8' }], []],
  ])('%s', async (_case, contract, family, numbers) => {
    // The date in Colombia decides whether a contract has ended.
    jest.setSystemTime(new Date('2027-01-15T10:00:00-05:00'));
    await open(contract, family);
    if (numbers.length === 0) {
      expect(screen.getByText(/no tiene permisos para ingresar/)).toBeTruthy();
      await press('ACEPTAR');
      // Gives the message time to close, as leaving for Home follows after that.
      await advanceTimers(400);
      return expect(routeInFront().name).toBe('Home');
    }
    await press('Laboratorios');
    const { name, params } = routeInFront() as { name: string; params: Record<string, unknown> };
    // A single person skips the list, so both the route and the shape of its parameters differ.
    const isAlone = numbers.length === 1;
    expect(name).toBe(isAlone ? 'Laboratorios' : 'ListaBeneficiariosResultadosMedicos');
    const opened = isAlone ? [params.beneficiario] : params.listaBeneficiarios;
    expect(opened).toEqual(numbers.map((numDoc) => expect.objectContaining({ numDoc, tipoDocumento: 'CC' })));
  });

  test('a late response for the previous contract is ignored', async () => {
    let answerFirst!: (family: familyGroup.FamilyMemberRecord[]) => void;
    ObserverContracts.selectedContract = eps;
    // This first request stays open until `answerFirst` is called, which lets the second contract
    // finish before it.
    fetchFamily.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
    renderScreen('InicioResultadosMedicos', InicioResultadosMedicos);
    await advanceTimers(0);
    fetchFamily.mockResolvedValue([holder]);
    await act(() => ObserverContracts.notify(premium));
    // The late family would give two persons under the first contract and so open the list.
    // Reaching the lab results directly proves that the single person of the second contract was
    // kept.
    answerFirst([holder, child]);
    await advanceTimers(0);
    await press('Laboratorios');
    expect(routeInFront().name).toBe('Laboratorios');
  });
});

test('the holder is the first person in the list', async () => {
  const child = asNamed(person('2', 'HI', 9));
  const open = (opcion: 'Laboratorios' | 'ResultadosCovid19') =>
    renderScreen('ListaBeneficiariosResultadosMedicos', ListaBeneficiariosResultadosMedicos, {
      params: { listaBeneficiarios: [child, ana], opcion },
    });
  open('ResultadosCovid19');
  expect(screen.getByText('COVID - 19')).toBeTruthy();
  // The first rendering must go, or the queries below could match its texts too.
  screen.unmount();

  open('Laboratorios');
  // The child was passed first, so this order comes from the screen.
  expect(screen.getAllByText(/^Persona/).map(({ props }) => props.children)).toEqual(['Persona 1', 'Persona 2']);
  fireEvent.press(screen.getByText('Persona 2'));
  await advanceTimers(0);
  expect(routeInFront()).toEqual({ name: 'Laboratorios', params: { beneficiario: child } });
});

describe('lab results', () => {
  // The number also forms `year_orden`, so the URL and file name of a download show which order
  // was requested.
  const order = (ordnumero: string, Fecha: string): service.LabOrderRecord => ({
    Fecha,
    modulo: '',
    nombremodulo: 'LABORATORIO',
    ordnumero,
    year_orden: `2027-${ordnumero}`,
    fecha_impresion: Fecha,
  });
  // Matches texts of exactly two digits, which is why the orders in these tests have two-digit
  // numbers.
  const shown = () => screen.queryAllByText(/^\d\d$/).map(({ props }) => props.children);

  async function open(...orders: service.LabOrderRecord[]) {
    // One fake serves both requests: a URL with `/orden/` gets the document, and others get the
    // list of orders.
    const sent = fakeNetwork(({ url }) => ({
      body: url.includes('/orden/') ? { data: [{ laboratoryResultDocument: 'AA' }] } : { Ordenes: orders },
    }));
    renderScreen('Laboratorios', Laboratorios, { params: { beneficiario: ana }, beneath: ['Home'] });
    await advanceTimers(0);
    return sent;
  }
  // Without arguments `start` is undefined, and so the period is cleared. The last day is
  // stretched to its end, so that the whole day belongs to the period.
  const filter = (...days: string[]) => {
    const [start, end] = days.map((day) => dayjs(day));
    act(() => mockFilter(start && { start, end: end!.endOf('day') }));
  };

  test('of the last two years are listed in pages, filtered by period and downloaded', async () => {
    // Order 10 is of 10 December, 11 of the 11th, and so on up to 19.
    const recent = Array.from({ length: 10 }, (_order, index) => order(`1${index}`, `2026-12-1${index}T18:00:00`));
    // Order 90 falls on the day exactly two years ago and 91 has no valid date, so both are left
    // out. Order 20, one day later, is kept; with the ten recent ones that makes 11 orders and a
    // second page.
    const sent = await open(order('90', '2025-01-15T18:00:00'), order('91', 'x'), order('20', '2025-01-16'), ...recent);
    expect(shown()).toEqual(['20', '10', '11', '12', '13', '14', '15', '16', '17', '18']);
    await press('Página 2');
    expect(shown()).toEqual(['19']);

    filter('2026-12-11', '2026-12-12');
    // The second page was open, so these two orders appear only if choosing a period returns to
    // the first page.
    expect(shown()).toEqual(['11', '12']);
    filter('2026-12-01', '2026-12-01');
    expect(screen.getByText('No hay resultados de laboratorio para el periodo seleccionado.')).toBeTruthy();
    filter();
    expect(shown()[0]).toBe('20');

    await press('Descargar, LABORATORIO, Orden No. 10, Fecha de orden 10/12/2026');
    // The order has an empty `modulo`, and the URL is expected to carry `LAB` in its place.
    expect(sent.at(-1)!.url).toMatch(/\/orden\/2027-10\/modulo\/LAB\/usuario\/consu$/);
    expect(view.mock.lastCall![0]).toMatch(/laboratorio-2027-10/);
    // One event for opening the screen and one for the finished download; filtering and paging add
    // none.
    expect(report.mock.calls).toEqual([[46], [47]]);
  });

  test('that are all older than two years show a message without a heading, and the member returns', async () => {
    await open(order('90', '2025-01-15T18:00:00'));
    expect(screen.getByText(/^No hay resultados en los últimos dos \(2\) años/)).toBeTruthy();
    // The single heading is that of the screen, so the message brought none. Hidden elements are
    // counted because an open message may hide the screen behind it from accessibility queries.
    expect(screen.getAllByRole('heading', { includeHiddenElements: true })).toHaveLength(1);
    pressBack();
    await advanceTimers(400);
    // Home lies beneath this screen, so going back returns there and the fallback route isn't
    // used.
    expect(routeInFront().name).toBe('Home');
  });
});

describe('COVID tests', () => {
  // This name hides Jest's global `test` within the block, so the cases below use `it`.
  const test = (identifier: string, year: number) => ({
    identifier,
    effective: `${year}-12-25T08:00:00`,
    issued: `${year}-12-26T08:00:00`,
  });

  // Takes the entire response, not just a body, so that a case can also answer with a bare status.
  async function open(answer: object) {
    const document = { body: { diagnosticReportPdf: 'AA' } };
    const sent = fakeNetwork(({ url }) => (url.includes('/get-result/') ? document : answer));
    // The screen is rendered under the route whose parameters it shares.
    renderScreen('Laboratorios', ResultadosCovid19, { params: { beneficiario: ana } });
    await advanceTimers(0);
    return sent;
  }
  const box = (name: string) => screen.getByRole('checkbox', { name });
  const choose = (...names: string[]) => names.forEach((name) => fireEvent.press(box(name)));

  it('are selected one by one or all at once, and downloaded as one document', async () => {
    const sent = await open({ body: { DiagnosticReport: [test('11', 2020), test('12', 2022)] } });
    expect(sent[0]).toMatchObject({ headers: { Authorization: 'Bearer 1', 'Content-Type': 'application/json' } });
    const names = screen.getAllByText(/^Prueba No/).map(({ props }) => props.children);
    // The response had 11 first, so the newer test on top shows the sorting.
    expect(names).toEqual(['Prueba No. 12', 'Prueba No. 11']);
    expect(screen.getByRole('button', { name: 'DESCARGAR' })).toBeDisabled();

    // Selecting all gives 12 and 11, and pressing 12 then removes it, which leaves 11 and clears
    // the tick for all.
    choose('Seleccionar todos', 'Prueba No. 12');
    expect(box('Seleccionar todos')).not.toBeChecked();
    // Pressing 12 again appends it. The selection is now 11, 12, the reverse of the screen, and
    // the URL below follows that order.
    choose('Prueba No. 12');
    expect(box('Seleccionar todos')).toBeChecked();
    await press('DESCARGAR');
    expect(sent.at(-1)!.url).toMatch(/\/get-result\/11,12$/);
    // The comma between the identifiers is percent-encoded in the address of the file.
    expect(view.mock.lastCall![0]).toMatch(/resultados-11%2C12/);
    expect(report.mock.calls).toEqual([[48], [49]]);
  });

  it('show a message if there are none, and the member returns', async () => {
    // A response without content counts as an empty list, not as an error.
    await open({ status: 204 });
    expect(screen.getByText('No hay resultados')).toBeTruthy();
    await press('CERRAR');
    await advanceTimers(400);
    // Nothing was placed beneath the screen this time, so leaving falls back to the entry screen.
    expect(routeInFront().name).toBe('InicioResultadosMedicos');
  });
});
